import { getBloodSugarDataById, saveLastVisitedProfile } from '../../../services/requests/bloodSugar';
import { useAuth } from '../../../state/AuthProvider';
import type { Member } from '../../../state/useFamilyMembers';
import { isFamilyMember } from './person';

/** What the profile knows of the tracker: how many readings there are, and whose were looked at last. */
export function useTrackerSummary() {
  const { profile, setProfile } = useAuth();

  /** After every change. */
  async function refresh() {
    const { data } = await getBloodSugarDataById(profile?.id);
    if (data) setProfile({ ...profile, bloodSugarTracker: data });
  }
  /** The tracker will open on this person from now on. */
  async function noteVisit(person: Member | undefined) {
    const associateId = isFamilyMember(person) ? `${person?.id}` : undefined;
    await saveLastVisitedProfile({ uuid: profile?.uuid, associateId });
  }
  return { refresh, noteVisit };
}
