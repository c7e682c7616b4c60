import { useState } from 'react';

/** A page that opens over the screen: `show` it, and hand `sheet` to `ModalWithWebview`. */
export function useWebPage() {
  const [page, setPage] = useState({ hyperlink: '', isVisible: false });
  const hide = () => setPage((shown) => ({ ...shown, isVisible: false }));
  return {
    /** Does nothing without a URL. */
    show(address: string | undefined) {
      if (address) setPage({ hyperlink: address, isVisible: true });
    },
    hide,
    sheet: {
      ...page,
      cacheRemoved: true,
      containerStyle: { maxHeight: '95%' },
      onPressClose: hide,
      onPressBackdrop: hide,
    } as const,
  };
}
