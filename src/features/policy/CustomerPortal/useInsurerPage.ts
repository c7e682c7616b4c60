import { domains } from '@/base/partnerPages';
import { useTnpsPopup } from '@/state/TnpsPopupProvider';
import { useWebPage } from '@/ui/sheets/ModalWithWebview/useWebPage';

/** Opens an insurer's web page over a policy screen and suppresses the rating prompt. Pass `sheet` to `ModalWithWebview`. */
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
