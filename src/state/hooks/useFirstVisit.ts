import { responseOf } from '@/services/failure';
import { saveUserctivity } from '@/services/requests/userActivity';
import { useAuth } from '../AuthProvider';
import { useIsStillOpen } from './useIsStillOpen';
import { useOneAtATime } from './useOneAtATime';

/**
 * Records a feature's first visit, then continues, also if the server already knows the visit. On any other error
 * the user stays and `onFailure` is called. A "nothing stored" response blocks the user only with `mustBeStored`.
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
