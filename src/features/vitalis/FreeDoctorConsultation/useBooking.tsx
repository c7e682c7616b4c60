import { useState } from 'react';
import { bookAppointmentEndpoint, domains } from '@/base/partnerPages';
import { useLocalization } from '@/state/LocalizationProvider';
import { OrvantaToast } from '@/ui/feedback/OrvantaToast/OrvantaToast';
import { ModalWithWebview } from '@/ui/sheets/ModalWithWebview/ModalWithWebview';

type Host = {
  /** Called when the close button is tapped. */
  onClose?: () => void;
  /** Whether closing shows a toast saying that the entered data is lost. */
  isToastShown?: boolean;
  /** Injected into the partner's page. */
  customScript?: string;
};

/** Opens the health partner's specialist booking page over the current screen. */
export function useBooking({ onClose, isToastShown = true, customScript }: Host = {}) {
  const { translate } = useLocalization();
  const [isVisible, setIsVisible] = useState(false);
  const hide = () => setIsVisible(false);

  function close() {
    hide();
    onClose?.();
    const text1 = translate('freedoctorconsultation', 'toast_message');
    if (isToastShown) setTimeout(() => OrvantaToast.show({ type: 'info', text1 }), 100);
  }
  return {
    book: () => setIsVisible(true),
    bookingSheet: (
      <ModalWithWebview
        isVisible={isVisible}
        hyperlink={bookAppointmentEndpoint}
        additionalOrigins={domains}
        customScript={customScript}
        cacheRemoved
        containerStyle={{ maxHeight: '95%' }}
        onPressClose={close}
        onPressBackdrop={hide}
      />
    ),
  };
}
