import { useEffect, useRef } from 'react';

/** For after an `await`: a response to a page that was left must open nothing and change no shared record. */
export function useIsStillOpen() {
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  return () => isOpen.current;
}
