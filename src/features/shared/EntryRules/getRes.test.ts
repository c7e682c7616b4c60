/*
 * Checks where each home shortcut leads for members with different tiers, visits and policies. The
 * cases take real entries from the shortcut tables, pass them through `getRes` and reduce the
 * result to a single target. Further tests cover resuming the health assessment, with a mocked
 * notification request, and the filter of the home tab.
 */
import type { UserProfile } from '@/base/profile';
import { keyValueStore } from '@/platform/keyValueStore';
import { getNotifications } from '@/services/requests/homeDashboard';
import { getRes, shownShortcuts } from './getRes';
import { membershipIcons, type ShortcutIcon } from './membershipIcons';

jest.mock('@/services/requests/homeDashboard');

/**
 * Each extra argument becomes a completed visit, so the names must match the category names
 * exactly, including upper and lower case.
 */
const member = (membershipType: UserProfile['membershipType'], ...visits: string[]): UserProfile => ({
  uuid: 'U1',
  membershipType,
  policyNumber: '10000001',
  userActivityDetails: visits.map((categoryName) => ({ categoryName, subCategories: 'Disclaimer', visited: true })),
});
/**
 * Keeps the purchased tier and adds an elevated one, to show that the elevated tier decides.
 */
const raised = (profile: UserProfile): UserProfile => ({
  ...profile,
  elevatedMembership: { elevatedMembership: 'PREMIUM' },
});

const all = Object.values(membershipIcons).flat();
/**
 * Spreading a failed search adds nothing, so an unknown title still gives an object with that
 * title. The "Something else" case depends on this.
 */
const shortcut = (title: string) => ({ ...all.find((icon) => icon.title === title), title }) as ShortcutIcon;

/** The shortcut's resolved route, or else its URL or policy action. */
async function targetOf(title: string, profile: UserProfile) {
  const { navigate, url, kestrel } = getRes(shortcut(title), profile);
  // A function is called and only the route name of its result is kept. Otherwise the first value
  // present is the target.
  return typeof navigate === 'function' ? (await navigate())[0] : (navigate ?? url ?? kestrel);
}

// Several rows show that the tier is tested before the visit: a Standard member who has used the
// free consultation still gets the upgrade screen, and a Basic member with a specialist visit
// skips "AccessTreatment". The "health mart" row shows that a visit in the wrong letter case does
// not count.
test.each<[string, UserProfile, string | undefined]>([
  ['Free Video Consultation', member('Standard', 'Free Doctor Consultation'), 'FreeDoctorUpgradeSplash'],
  ['Free Video Consultation', member('Premium'), 'FreeDoctorSplash'],
  ['Free Video Consultation', raised(member('Standard', 'Free Doctor Consultation')), 'AccessTreatment'],
  ['Specialist Consultation', member('Basic', 'Specialist Consultation'), 'SpecialistDoctorConsultation'],
  ['Specialist Consultation', member('Standard'), 'SpecialistConsultationSplash'],
  ['Specialist Consultation', member('Standard', 'Specialist Consultation'), 'AccessTreatment'],
  ['Diabetes Management', member('Basic'), 'DiabetesManagemenSplash'],
  ['Diabetes Management', member('Basic', 'Diabetes Risk Assessment'), 'DiabetesManagementList'],
  ['Health Mart', member('Basic', 'health mart'), 'HealthMartSplash'],
  ['Health Mart', member('Basic', 'Health Mart'), 'HealthMart'],
  ['Life Card', member('Basic'), 'SelectHospital'],
  ['Life Card', { ...member('Basic'), policyNumber: null }, 'MembershipUpgradeLifeCard'],
  ['Orvanta Solutions', member('Basic'), 'ProductDashboard'],
  ['Premium Certificate', member('Basic'), 'PremiumCertificate'],
  ['Something else', member('Basic'), undefined],
])('the shortcut %s leads member %j to %s', async (title, profile, target) => {
  await keyValueStore.set('LifeCard@Intro', 'true');
  expect(await targetOf(title, profile)).toBe(target);
});

// The expected stage is what remains of 100%: 25 gives 75%, "40%" gives 60%, and no progress gives
// 100%. Numbers and percentage strings are both accepted.
test.each([
  [{ stage: 25 }, '75%'],
  [{ stage: '40%' }, '60%'],
  [undefined, '100%'],
])('the health assessment resumes where it was left: %j', async (progressInfo, progressStage) => {
  // The category must be in lower case, because `resumeAssessment` compares it exactly.
  const card = { category: 'daily health assessment', progressInfo, dailyAssessmentAnsweredList: ['a', 'b'] };
  jest.mocked(getNotifications).mockResolvedValue({ data: { notifications: [card] } } as never);
  const { navigate } = getRes(shortcut('Daily Health Assessment'), member('Basic', 'Daily Health Assessment'));
  const place = await (navigate as () => Promise<unknown>)();
  expect(place).toEqual(['DailyAssessment', { progressStage, savedAnswers: ['a', 'b'] }]);
});

test.each([
  ['kestrelBasic', false, false, 6],
  ['kestrelPremium', true, true, 13],
])('%s shows only the shortcuts that apply to the member', (table, hasDailyHealthAssessment, isCorporate, count) => {
  // The counts depend on the shortcut tables, so adding or removing an entry there changes them. A
  // missing table becomes an empty list and fails the count.
  expect(shownShortcuts(membershipIcons[table] ?? [], { hasDailyHealthAssessment, isCorporate })).toHaveLength(count);
});
