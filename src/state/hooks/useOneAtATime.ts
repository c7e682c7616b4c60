import { useRef } from 'react';
import { whileBusy } from '@/base/whileBusy';
import { useSetLoading } from '../LoaderProvider';
import { useIsStillOpen } from './useIsStillOpen';

/**
 * Runs work with the loader on, and hides it on success or failure. Calls made meanwhile are ignored.
 * The user can leave meanwhile: the work checks `isStillOpen` before it navigates or changes shared state.
 */
export function useOneAtATime() {
  const setLoading = useSetLoading();
  const isStillOpen = useIsStillOpen();
  const isBusy = useRef(false);
  function setBusy(on: boolean) {
    isBusy.current = on;
    setLoading(on);
  }
  return async (work: (isStillOpen: () => boolean) => Promise<unknown>) => {
    if (!isBusy.current) await whileBusy(setBusy, () => work(isStillOpen));
  };
}
