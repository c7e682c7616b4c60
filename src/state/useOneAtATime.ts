import { useRef } from 'react';
import { useLoader } from './LoaderProvider';

/** Runs work under the loader, which goes off whatever comes of it. What is started meanwhile does not run. */
export function useOneAtATime() {
  const { setLoading } = useLoader();
  const isBusy = useRef(false);
  return async (work: () => Promise<unknown>) => {
    if (isBusy.current) return;
    isBusy.current = true;
    setLoading(true);
    try {
      await work();
    } finally {
      isBusy.current = false;
      setLoading(false);
    }
  };
}
