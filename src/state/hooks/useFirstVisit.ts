import { responseOf } from '@/services/failure';
import { saveUserctivity } from '@/services/requests/userActivity';
import { useAuth } from '../AuthProvider';
import { useIsStillOpen } from './useIsStillOpen';
import { useOneAtATime } from './useOneAtATime';

/**
 * Records the first visit of a feature and then goes on. A visit that the server knows already is none to stop at; after
 * any other failure the user stays, and `onFailure` is called. An answer that nothing was stored stops the user only where it `mustBeStored`.
 */
export function useFirstVisit(activityCategory: string, activitySubCategory = 'Disclaimer', mustBeStored = true) {
  const { profile, updateActivityStatus } = useAuth();
  const oneAtATime = useOneAtATime();
  const isStillOpen = useIsStillOpen();

  async function record(onFailure?: (failure?: unknown) => void) {
    try {
      const visit = { uuid: profile?.uuid, activityCategory, activitySubCategory };
      const isStored = (await saveUserctivity(visit)).data.status === 'success';
      if (isStored) updateActivityStatus(activityCategory, activitySubCategory);
      if (isStored || !mustBeStored) return true;
      onFailure?.();
    } catch (failure) {
      if (responseOf(failure)?.data?.message === 'Activity already visited.') return true;
      onFailure?.(failure);
    }
    return false;
  }

  return async (goOn: () => void, onFailure?: (failure?: unknown) => void) => {
    let isKnown = false;
    await oneAtATime(async () => {
      isKnown = await record(onFailure);
    });
    if (isKnown && isStillOpen()) goOn(); // the loader is off by now: the next page may want it
    return isKnown;
  };
}
