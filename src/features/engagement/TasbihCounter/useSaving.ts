import { useOneAtATime } from '@/state/hooks/useOneAtATime';
import { useNotSaved } from '@/ui/feedback/OrvantaToast/useNotSaved';

/** Sends a change of the counters, and goes on once the server has taken it. */
export function useSaving() {
  const tellNotSaved = useNotSaved();
  const oneAtATime = useOneAtATime();
  return (request: () => Promise<{ status: number }>, goOn: (isStillOpen: boolean) => void) =>
    oneAtATime(async (isStillOpen) => {
      if ((await request()).status === 200) goOn(isStillOpen());
      else tellNotSaved();
    }).catch(tellNotSaved);
}
