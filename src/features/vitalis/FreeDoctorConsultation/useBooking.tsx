import { useState } from 'react';
import { bookAppointmentEndpoint, domains } from '@/base/partnerPages';
import { useLocalization } from '@/state/LocalizationProvider';
import { OrvantaToast } from '@/ui/feedback/OrvantaToast/OrvantaToast';
import { ModalWithWebview } from '@/ui/sheets/ModalWithWebview/ModalWithWebview';

type Host = {
  /** The cross was pressed. */
  onClose?: () => void;
  /** Whether a toast then says that the partner has forgotten what was entered. */
  isToastShown?: boolean;
  /** Runs in the partner's page. */
  customScript?: string;
};

/** The health partner's page for an appointment with a specialist, over the screen. */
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
