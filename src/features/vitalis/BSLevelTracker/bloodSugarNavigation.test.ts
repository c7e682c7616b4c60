import type { BloodSugarTrackerSummary } from '@/services/requests/bloodSugar';
import { bloodSugarNavigation } from './bloodSugarNavigation';

const user = { id: 3, uuid: 'U', firstName: 'Rahim' };
const members = [
  { ...user, relationship: 'Myself' },
  { id: 101, firstName: 'Ayesha', relationship: 'Spouse' },
];
const seen = (associateId: number | null) => ({ associateId, isFamilyMember: associateId !== null });

test.each<[string, BloodSugarTrackerSummary | undefined, typeof members, string | undefined]>([
  ['there is no tracker summary', undefined, members, undefined],
  ['nobody has been viewed', { latestVisitedProfile: null }, members, undefined],
  ['nobody has readings', { latestVisitedProfile: seen(null), ...counts(0, 0) }, members, undefined],
  ['the user was viewed last', { latestVisitedProfile: seen(null), ...counts(0, 3) }, members, 'Rahim'],
  ['a family member was viewed last', { latestVisitedProfile: seen(101), ...counts(0, 3) }, members, 'Ayesha'],
  ['the member viewed last was removed', { latestVisitedProfile: seen(102), ...counts(0, 3) }, members, undefined],
  ['the family members have not loaded yet', { latestVisitedProfile: seen(101), ...counts(0, 3) }, [], 'Rahim'],
])('picks the entry screen and person when %s', (_case, bloodSugarTracker, family, name) => {
  const { screenName, navigationData } = bloodSugarNavigation({ ...user, bloodSugarTracker }, family);
  expect(screenName).toBe(name ? 'BSLTracking' : 'BSLSelectProfile');
  expect('selectedProfile' in navigationData ? navigationData.selectedProfile?.firstName : undefined).toBe(name);
});

function counts(recordCountForOnlyMyself: number, recordCountForOnlyFamily: number) {
  return { recordCountForOnlyMyself, recordCountForOnlyFamily };
}
