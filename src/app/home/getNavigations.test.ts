/*
 * Feeds link segments and user profiles to `getNavigations` and checks the route and parameters
 * that reach `openByName`. That function and the dashboard requests are mocked, while the rules
 * that pick a destination are the real ones. Each row therefore covers the path from the raw
 * segment, through name conversion and profile flags, to the final call.
 */
import { externalUrl } from '@/base/partnerPages';
import type { UserProfile } from '@/base/profile';
import { keyValueStore } from '@/platform/keyValueStore';
import { getNewOfferList, getVisitedIcons } from '@/services/requests/homeDashboard';
import { openByName } from '@/state/navigation';
import { getNavigations } from './getNavigations';

jest.mock('@/state/navigation', () => ({ openByName: jest.fn() }));
jest.mock('@/services/requests/homeDashboard');

const news = [{ name: 'Medeasy', link: { url: 'https://offers.example.test/medeasy' } }];
const fromHome = { prevRoute: 'Home' };
/**
 * With no arguments the activity list is empty, which stands for a user who has not opened any
 * feature yet.
 */
const visited = (...categories: string[]): UserProfile => ({
  membershipType: 'Basic',
  policyNumber: '10000001',
  userActivityDetails: categories.map((categoryName) => ({ categoryName, subCategories: 'Disclaimer', visited: true })),
});
const raised: UserProfile = { ...visited(), elevatedMembership: { elevatedMembership: 'PREMIUM' } };

beforeEach(async () => {
  jest.mocked(openByName).mockClear();
  jest.mocked(getNewOfferList).mockResolvedValue({ status: 200, data: { newOffers: news } } as never);
  // A failed request is the default; the last test replaces it with a completed assessment.
  jest.mocked(getVisitedIcons).mockRejectedValue(new Error('offline'));
  await keyValueStore.set('LifeCard@Intro', 'true');
});

test.each<[string, UserProfile, string, object?]>([
  ['BMI', visited('BMI Calculator'), 'SelectProfile'],
  ['BMI', visited(), 'OneTimeScreen'],
  ['Cardiac', visited(), 'CardiacSlpash', fromHome],
  ['FreeDoctorConsultation', raised, 'FreeDoctorSplash', fromHome],
  ['FreeDoctorConsultation', visited('Free Doctor Consultation'), 'FreeDoctorUpgradeSplash', fromHome],
  ['SpecialistDoctorConsultation', visited(), 'SpecialistDoctorConsultation'],
  ['SpecialistDoctorConsultation', raised, 'SpecialistConsultationSplash'],
  ['LifeCard', { ...visited(), policyNumber: null }, 'MembershipUpgradeLifeCard', fromHome],
  ['LifeCard', visited(), 'SelectHospital', fromHome],
  ['DailyHealth', visited(), 'DhaSplash', fromHome],
  ['LeadGenForm', visited(), 'GetMore', fromHome],
  ['Arogga', visited(), 'HealthMart', { showModal: true, url: externalUrl.arogga }],
  ['MedeasyOffer', visited(), 'NewOffers', { data: news, showModal: true, url: news[0]?.link.url }],
  ['BracHealth', visited(), 'NewOffers', { data: news }],
  ['Notifications', visited(), 'Notifications'],
])('the link %s opens the right page (%#)', async (segment, profile, ...[route, params]) => {
  await getNavigations(segment, profile, () => {});
  // Rows without a fourth element leave `params` undefined, which matches the explicit undefined
  // that `getNavigations` passes on.
  expect(openByName).toHaveBeenCalledWith(route, params);
});

test("a link to today's health assessment shows the home tab once it is done", async () => {
  jest
    .mocked(getVisitedIcons)
    .mockResolvedValue({ status: 200, data: { data: { dailyAssessmentCompleted: true } } } as never);
  await getNavigations('DailyHealth', { ...visited(), uuid: 'U1' }, () => {});
  // The finished assessment is checked before the feature table, so neither `DailyAssessment` nor
  // `DhaSplash` is opened.
  expect(openByName).toHaveBeenCalledWith('Home', undefined);
});
