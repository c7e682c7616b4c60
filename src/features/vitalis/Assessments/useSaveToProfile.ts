import { saveProfileData } from '../../../services/requests/profile';
import { useAuth } from '../../../state/AuthProvider';
import { useOneAtATime } from '../../../state/useOneAtATime';

/** Whom an assessment is for: the user, or the family member with this id. */
export type AssessedPerson = { myself: boolean; associateId?: string | number | null };

/** Keeps an answer in the person's profile. After a failure nothing has changed, and nothing goes on. */
export function useSaveToProfile({ myself, associateId }: AssessedPerson) {
  const { profile, setProfile } = useAuth();
  const oneAtATime = useOneAtATime();
  return (field: 'dateOfBirth' | 'gender', value: string, whenSaved: () => void) =>
    void oneAtATime(async () => {
      const body = myself ? { payload: value } : { id: associateId, [field]: value };
      const { status } = await saveProfileData(profile?.uuid ?? '', body, field, !myself);
      if (status !== 200) return;
      if (myself) setProfile({ ...profile, [field]: value });
      whenSaved();
    }).catch(() => console.log(`The ${field} was not saved to the profile.`));
}
