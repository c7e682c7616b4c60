import { answerOf } from '../services/failure';
import { saveUserctivity } from '../services/requests/userActivity';
import { useAuth } from './AuthProvider';
import { useIsStillOpen } from './useIsStillOpen';
import { useOneAtATime } from './useOneAtATime';

/**
 * Records the first visit of a feature and then goes on. A visit that the server knows already is none to stop at; after
 * any other failure the user stays, and the caller is told false. An answer that nothing was stored stops the user only where it `mustBeStored`.
 */
export function useFirstVisit(activityCategory: string, activitySubCategory = 'Disclaimer', mustBeStored = true) {
  const { profile, updateActivityStatus } = useAuth();
  const oneAtATime = useOneAtATime();
  const isStillOpen = useIsStillOpen();

  async function record() {
    try {
      const visit = { uuid: profile?.uuid, activityCategory, activitySubCategory };
      if ((await saveUserctivity(visit)).data?.status !== 'success') return !mustBeStored;
      updateActivityStatus(activityCategory, activitySubCategory);
      return true;
    } catch (failure) {
      return answerOf(failure)?.data?.message === 'Activity already visited.';
    }
  }

  return async (goOn: () => void) => {
    let isKnown = false;
    await oneAtATime(async () => {
      isKnown = await record();
    });
    if (isKnown && isStillOpen()) goOn(); // the loader is off by now: the next page may want it
    return isKnown;
  };
}
