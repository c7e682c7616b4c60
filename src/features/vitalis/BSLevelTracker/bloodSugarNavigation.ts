import type { UserProfile } from '@/base/profile';
import { bloodSugarTrackerSummary } from '@/services/requests/bloodSugar';
import { type Member, myself } from '@/state/hooks/useFamilyMembers';
import { asTracked } from './person';

type Profile = UserProfile | null | undefined;

const summaryOf = (profile: Profile) => bloodSugarTrackerSummary.read(profile?.bloodSugarTracker);

/** The person whose readings were viewed last; undefined if that member has since been deleted. */
export function findPastVisitedMember(members: Member[] = [], profile: Profile): Member | undefined {
  const last = summaryOf(profile).latestVisitedProfile;
  if (!last || !('associateId' in last)) return undefined;
  if (last.isFamilyMember && members.length) return members.map(asTracked).find(({ id }) => id === last.associateId);
  return myself(profile);
}

/** True if nobody has a reading yet. An unknown count is not treated as zero. */
export function getNoBloodSugarRecordsStatus(profile: Profile) {
  const summary = summaryOf(profile);
  return summary.recordCountForOnlyFamily === 0 && summary.recordCountForOnlyMyself === 0;
}

/** The tracker opens on the person viewed last, or else on the member picker. */
export function bloodSugarNavigation(profile: Profile, members?: Member[]) {
  const selectedProfile = findPastVisitedMember(members, profile);
  return selectedProfile && !getNoBloodSugarRecordsStatus(profile)
    ? ({ screenName: 'BSLTracking', navigationData: { prevRoute: 'dashboard', selectedProfile } } as const)
    : ({ screenName: 'BSLSelectProfile', navigationData: { prevRoute: 'dashboard' } } as const);
}
