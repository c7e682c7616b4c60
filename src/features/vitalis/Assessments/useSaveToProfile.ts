import { responseOf } from '@/services/failure';
import { saveProfileData, updateMemberHeightWeight } from '@/services/requests/profile';
import { useAuth } from '@/state/AuthProvider';
import { useOneAtATime } from '@/state/hooks/useOneAtATime';
import { useLocalization } from '@/state/LocalizationProvider';
import { signedInUuid } from '@/state/session';
import { showErrorToast } from '@/ui/feedback/OrvantaToast/OrvantaToast';
import { useNotSaved } from '@/ui/feedback/OrvantaToast/useNotSaved';

/** Whom an assessment is for: the user, or the family member with this id. */
export type AssessedPerson = { myself: boolean; associateId?: string | number | null };

/** Uses the profile's field names. */
type Answer = { dateOfBirth: string } | { gender: string } | { height: string; weight: string };

function send(uuid: string, answer: Answer, { myself, associateId }: AssessedPerson) {
  const named = myself ? answer : { id: associateId, ...answer };
  if ('height' in answer) return updateMemberHeightWeight(uuid, named, !myself);
  const [[field, payload] = ['']] = Object.entries(answer);
  return saveProfileData(uuid, myself ? { payload } : named, field, !myself);
}

const kept = (answer: Answer) =>
  'height' in answer ? { height: Number(answer.height), weight: Number(answer.weight) } : answer;

/**
 * Saves an answer to the person's profile. A failure changes nothing and stays on the step. If the server does not
 * allow changing the birth date, the message says so, and the user can clear the checkbox.
 */
export function useSaveToProfile(person: AssessedPerson) {
  const { profile, setProfile } = useAuth();
  const { translate } = useLocalization();
  const oneAtATime = useOneAtATime();
  const tellNotSaved = useNotSaved();
  const isBasic = profile?.membershipType?.toLowerCase() === 'basic';

  return (answer: Answer, whenSaved: () => void) =>
    void oneAtATime(async (isStillOpen) => {
      const { status } = await send(profile?.uuid || (await signedInUuid()), answer, person);
      if (status !== 200) return tellNotSaved();
      if (person.myself) setProfile((current) => current && { ...current, ...kept(answer) });
      if (isStillOpen()) whenSaved();
    }).catch((failure) => {
      if (person.myself && !isBasic && 'dateOfBirth' in answer && responseOf(failure)?.status === 400)
        showErrorToast(translate('profile', 'update_dob_other_than_basic_user_error'));
      else tellNotSaved(failure);
    });
}
