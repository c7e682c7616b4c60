import { getBloodSugarDataById, saveLastVisitedProfile } from '@/services/requests/bloodSugar';
import { useAuth } from '@/state/AuthProvider';
import { isFamilyMember, type TrackedPerson } from './person';

/** What the profile knows of the tracker: how many readings there are, and whose were looked at last. */
export function useTrackerSummary() {
  const { profile, setProfile } = useAuth();

  /** After every change. When it fails, the change holds all the same. */
  async function refresh() {
    const answer = await getBloodSugarDataById(profile?.id).catch(() => undefined);
    if (answer?.data) setProfile((current) => current && { ...current, bloodSugarTracker: answer.data });
  }
  /** The tracker will open on this person from now on. */
  const noteVisit = (person: TrackedPerson) =>
    saveLastVisitedProfile({
      uuid: profile?.uuid,
      associateId: isFamilyMember(person) ? `${person.id}` : undefined,
    }).catch(() => console.log('The tracker will not open on this person.'));
  return { refresh, noteVisit };
}
