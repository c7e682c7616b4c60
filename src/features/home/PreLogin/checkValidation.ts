import { type UserProfile, visited } from '@/base/profile';

/** Like the dashboard's function of the same name; used by the Islamic features and the older screens. */
export const checkValidation = (profile: UserProfile | null | undefined) => ({
  resultCardiac: visited(profile, 'Cardiac Assessment'),
  resultDoctor: visited(profile, 'Free Doctor Consultation'),
  resultNamazTiming: visited(profile, 'Namaz Timing'),
  resultDailyAssessment: visited(profile, 'Daily Health Assessment'),
  resultHealthMart: visited(profile, 'Health Mart'),
  /** Checks the purchased tier; an upgraded one does not count here. */
  checkMemberShipType: profile?.membershipType?.toLowerCase() === 'premium',
});
