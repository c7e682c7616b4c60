import { type ReactNode, useEffect } from 'react';

/** In a browser, sheets render outside the app's root element, and a keyboard is used as much as a pointer. */
export function TouchArea({ onTouch, children }: { onTouch: () => void; children: ReactNode }) {
  useEffect(() => {
    const kinds = ['pointerdown', 'keydown'];
    for (const kind of kinds) window.addEventListener(kind, onTouch, true);
    return () => {
      for (const kind of kinds) window.removeEventListener(kind, onTouch, true);
    };
  }, [onTouch]);
  return children;
}
