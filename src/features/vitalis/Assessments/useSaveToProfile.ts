import { responseOf } from '@/services/failure';
import { saveProfileData, updateMemberHeightWeight } from '@/services/requests/profile';
import { useAuth } from '@/state/AuthProvider';
import { useOneAtATime } from '@/state/hooks/useOneAtATime';
import { useLocalization } from '@/state/LocalizationProvider';
import { signedInUuid } from '@/state/session';
import { OrvantaToast } from '@/ui/feedback/OrvantaToast/OrvantaToast';
import { useNotSaved } from '@/ui/feedback/OrvantaToast/useNotSaved';

/** Whom an assessment is for: the user, or the family member with this id. */
export type AssessedPerson = { myself: boolean; associateId?: string | number | null };

/** By its names in the profile. */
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
 * Keeps an answer in the person's profile. After a failure nothing has changed, and nothing goes on. A birth date that the
 * server will never change gets a reason, so that the user can clear the box.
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
        OrvantaToast.show({ type: 'error', text1: translate('profile', 'update_dob_other_than_basic_user_error') });
      else tellNotSaved(failure);
    });
}
