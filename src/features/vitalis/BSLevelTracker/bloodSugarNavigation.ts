import type { UserProfile } from '@/base/profile';
import { bloodSugarTrackerSummary } from '@/services/requests/bloodSugar';
import { type Member, myself } from '@/state/hooks/useFamilyMembers';
import { asTracked } from './person';

type Profile = UserProfile | null | undefined;

const summaryOf = (profile: Profile) => bloodSugarTrackerSummary.read(profile?.bloodSugarTracker);

/** Whose readings were looked at last; nobody when that member has been deleted since. */
export function findPastVisitedMember(members: Member[] = [], profile: Profile): Member | undefined {
  const last = summaryOf(profile).latestVisitedProfile;
  if (!last || !('associateId' in last)) return undefined;
  if (last.isFamilyMember && members.length) return members.map(asTracked).find(({ id }) => id === last.associateId);
  return myself(profile);
}

/** Nobody has a reading yet. An unknown number of readings is not none. */
export function getNoBloodSugarRecordsStatus(profile: Profile) {
  const summary = summaryOf(profile);
  return summary.recordCountForOnlyFamily === 0 && summary.recordCountForOnlyMyself === 0;
}

/** The tracker opens on the person whose readings were looked at last, or first asks for whom it is. */
export function bloodSugarNavigation(profile: Profile, members?: Member[]) {
  const selectedProfile = findPastVisitedMember(members, profile);
  return selectedProfile && !getNoBloodSugarRecordsStatus(profile)
    ? ({ screenName: 'BSLTracking', navigationData: { prevRoute: 'dashboard', selectedProfile } } as const)
    : ({ screenName: 'BSLSelectProfile', navigationData: { prevRoute: 'dashboard' } } as const);
}
