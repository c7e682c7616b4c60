import { useRef } from 'react';
import { whileBusy } from '@/base/whileBusy';
import { useSetLoading } from '../LoaderProvider';
import { useIsStillOpen } from './useIsStillOpen';

/**
 * Runs work under the loader, which goes off whatever comes of it. What is started meanwhile does not run.
 * The user can leave the page meanwhile: the work asks `isStillOpen` before it navigates or changes a shared record.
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
