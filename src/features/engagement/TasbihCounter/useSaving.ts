import { useOneAtATime } from '@/state/hooks/useOneAtATime';
import { useNotSaved } from '@/ui/feedback/OrvantaToast/useNotSaved';

/** Sends a change to the counters, and continues once the server has accepted it. */
export function useSaving() {
  const tellNotSaved = useNotSaved();
  const oneAtATime = useOneAtATime();
  return (request: () => Promise<{ status: number }>, goOn: (isStillOpen: boolean) => void, onFail = tellNotSaved) =>
    oneAtATime(async (isStillOpen) => {
      if ((await request()).status === 200) goOn(isStillOpen());
      else onFail();
    }).catch(onFail);
}
