import { logs } from '@/base/log';
import { getBloodSugarDataById, saveLastVisitedProfile } from '@/services/requests/bloodSugar';
import { useAuth } from '@/state/AuthProvider';
import { isFamilyMember, type TrackedPerson } from './person';

/** The tracker summary in the profile: the number of readings, and whose were viewed last. */
export function useTrackerSummary() {
  const { profile, setProfile } = useAuth();

  /** Call after every change. A failed refresh is ignored, as the change is already saved. */
  async function refresh() {
    const answer = await getBloodSugarDataById(profile?.id).catch(() => undefined);
    if (answer?.data) setProfile((current) => current && { ...current, bloodSugarTracker: answer.data });
  }
  /** The tracker will open on this person from now on. */
  const noteVisit = (person: TrackedPerson) =>
    saveLastVisitedProfile({
      uuid: profile?.uuid,
      associateId: isFamilyMember(person) ? `${person.id}` : undefined,
    }).catch(logs('The tracker will not open on this person.'));
  return { refresh, noteVisit };
}
