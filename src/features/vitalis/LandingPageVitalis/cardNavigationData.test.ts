/*
 * Checks which target each card key produces for a given member. Profiles are built by small
 * helpers, and `targetOf` runs the same lookup and call as a card press would. The life card also
 * depends on a stored flag and the daily assessment on a mocked request, so those tests set up
 * that state first.
 */
import { onlinePaymentPage } from '@/base/partnerPages';
import type { UserProfile } from '@/base/profile';
import { keyValueStore } from '@/platform/keyValueStore';
import { getNotifications } from '@/services/requests/homeDashboard';
import { cardNavigationData } from './cardNavigationData';

jest.mock('@/services/requests/homeDashboard');

/**
 * Has a policy number by default, which the life card needs to reach the hospital list; a row in
 * the table overrides it with null.
 */
const member = (membershipType: UserProfile['membershipType'], ...visits: string[]): UserProfile => ({
  uuid: 'U1',
  membershipType,
  policyNumber: '10000001',
  userActivityDetails: visits.map((categoryName) => ({ categoryName, subCategories: 'Disclaimer', visited: true })),
});
/**
 * Adds an elevated tier on top of the base one, to show which of the two decides.
 */
const raised = (profile: UserProfile, elevatedMembership: string): UserProfile => ({
  ...profile,
  elevatedMembership: { elevatedMembership },
});
/**
 * Gives a promise for a known key and plain undefined for an unknown one; `await` accepts both.
 */
const targetOf = (key: string, profile: UserProfile | undefined) =>
  cardNavigationData(profile)
    .find((entry) => entry.key === key)
    ?.getNavigation();

const doctor = 'Free Doctor Consultation';
const specialist = 'Specialist Consultation';
const back = { prevRoute: 'dashboard', tabName: 'Vitalis' };

// Each row holds the card key, the profile, the expected route and optional route data. The
// elevated tier wins in both directions and ignores case: Standard raised to "PREMIUM" gets
// treatment, Premium with "Standard" gets the upgrade screen. Visit names do respect case, as the
// last two rows show. Omitted data arrives as undefined, which `toEqual` treats as equal to a
// missing property.
test.each<[string, UserProfile | undefined, string, object?]>([
  ['free_audio_consultation', member('Standard', doctor), 'FreeDoctorUpgradeSplash', { nextRoute: 'audio' }],
  ['free_video_consultation', member('Premium'), 'FreeDoctorSplash', { nextRoute: 'video' }],
  ['free_chat_consultation', member('Premium', doctor), 'AccessTreatment', { nextRoute: 'chat' }],
  ['free_chat_consultation', raised(member('Standard', doctor), 'PREMIUM'), 'AccessTreatment', { nextRoute: 'chat' }],
  [
    'free_chat_consultation',
    raised(member('Premium', doctor), 'Standard'),
    'FreeDoctorUpgradeSplash',
    { nextRoute: 'chat' },
  ],
  ['free_chat_consultation', undefined, 'FreeDoctorUpgradeSplash', { nextRoute: 'chat' }],
  ['specialist_consultation', member('Basic', specialist), 'SpecialistDoctorConsultation'],
  ['specialist_consultation', member('Standard'), 'SpecialistConsultationSplash'],
  ['specialist_consultation', member('Premium', specialist), 'AccessTreatment'],
  ['life_card', member('Basic'), 'SelectHospital'],
  ['life_card', { ...member('Premium'), policyNumber: null }, 'MembershipUpgradeLifeCard'],
  ['bmi_calculator', member('Basic'), 'OneTimeScreen'],
  ['bmi_calculator', member('Basic', 'BMI Calculator'), 'SelectProfile'],
  ['calorie_calculator', member('Basic'), 'CalorieOneTimeScreen', back],
  ['health_mart', member('Basic', 'Health Mart'), 'HealthMart'],
  ['cardiac_assessment', member('Basic', 'Cardiac Assessment'), 'CardiacAssesment', back],
  ['medicine_reminder', member('Basic'), 'medicineReminderSplash', back],
  ['diabetes_management', member('Basic', 'Diabetes Risk Assessment'), 'DiabetesManagementList', back],
  ['diabetes_management', member('Basic', 'diabetes risk assessment'), 'DiabetesManagemenSplash', back],
])('routes the card %s by tier and past visits (%#)', async (key, profile, name, ...[data]) => {
  // Marks the life card's intro as seen; otherwise the life card rows could end at the splash
  // screen.
  await keyValueStore.set('LifeCard@Intro', 'true');
  expect(await targetOf(key, profile)).toEqual({ name, data });
});

test("the life card's intro is shown once per device", async () => {
  // Removing the flag undoes what the table's rows stored, so this test does not depend on the
  // order of the tests.
  await keyValueStore.remove('LifeCard@Intro');
  expect(await targetOf('life_card', member('Standard'))).toEqual({ name: 'LifeCardSplash' });
});

// No profile is needed for the web page. "toString" exists on every plain object, so it proves
// that inherited names are not taken for cards.
test('the cost calculator is a web page for everyone; an unknown card leads nowhere', async () => {
  expect(await targetOf('medicine_cost_calculator', undefined)).toEqual({ url: onlinePaymentPage });
  expect(await targetOf('toString', member('Premium'))).toBeUndefined();
});

// A saved stage of 40% with one answer is expected to reopen at 60% with that answer kept.
test("today's assessment resumes where it was left; nothing opens if its state is unavailable", async () => {
  const card = {
    category: 'daily health assessment',
    progressInfo: { stage: '40%' },
    dailyAssessmentAnsweredList: [1],
  };
  jest.mocked(getNotifications).mockResolvedValueOnce({ data: { notifications: [card] } } as never);
  const data = { progressStage: '60%', savedAnswers: [1] };
  expect(await targetOf('daily_health_assessment', member('Basic'))).toEqual({ name: 'DhaSplash', data });
  // The rejection must reach the caller rather than become a default route, which would lose the
  // saved progress from view.
  jest.mocked(getNotifications).mockRejectedValueOnce(new Error('offline'));
  await expect(targetOf('daily_health_assessment', member('Basic'))).rejects.toThrow();
});
