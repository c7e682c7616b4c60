import { domains } from '@/base/partnerPages';
import { useTnpsPopup } from '@/state/TnpsPopupProvider';
import { useWebPage } from '@/ui/sheets/ModalWithWebview/useWebPage';

/** A page of the insurer over a policy screen: hand `sheet` to `ModalWithWebview`. No rating is asked for over it. */
export function useInsurerPage() {
  const { show, hide, sheet } = useWebPage();
  const { showTnpsPopup } = useTnpsPopup();
  function close() {
    hide();
    showTnpsPopup(true);
  }
  return {
    show(address: string) {
      show(address);
      showTnpsPopup(false);
    },
    sheet: {
      ...sheet,
      executeJavascript: false,
      additionalOrigins: domains,
      containerStyle: { maxHeight: '94%' },
      onPressClose: close,
      onPressBackdrop: close,
    } as const,
  };
}
