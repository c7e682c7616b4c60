import type { UserProfile } from '@/base/profile';
import { keyValueStore } from '@/platform/keyValueStore';
import { serviceRoute } from './serviceRoute';

const doctor = 'Free Doctor Consultation via chat, call and video call';
const specialist = 'Specialist Consultation via appointment booking';
const member = (membershipType: UserProfile['membershipType'], ...visits: string[]): UserProfile => ({
  membershipType,
  policyNumber: '10000001',
  userActivityDetails: visits.map((categoryName) => ({ categoryName, subCategories: 'Disclaimer', visited: true })),
});
const raised = { ...member('Basic'), elevatedMembership: { elevatedMembership: 'Premium' } };

test.each<[string, UserProfile, string | undefined]>([
  [doctor, member('Premium'), 'FreeDoctorSplash'],
  [doctor, member('Premium', 'Free Doctor Consultation'), 'AccessTreatment'],
  [doctor, raised, 'FreeDoctorUpgradeSplash'],
  [specialist, member('Premium'), 'SpecialistConsultationSplash'],
  [specialist, member('Standard', 'Specialist Consultation'), 'SpecialistDoctorConsultation'],
  ['Life Card', member('Basic'), 'SelectHospital'],
  ['Life Card', { ...member('Premium'), policyNumber: undefined }, 'MembershipUpgradeLifeCard'],
  ['life card', member('Premium'), undefined],
])('routes the service %s by tier and past visits (%#)', async (name, profile, route) => {
  await keyValueStore.set('LifeCard@Intro', 'true');
  expect(await serviceRoute(name, profile)).toBe(route);
});
