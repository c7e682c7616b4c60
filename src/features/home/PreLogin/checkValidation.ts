import { type UserProfile, visited } from '@/base/profile';

/** As the dashboard's function of the same name, for the Islamic features and the older pages. */
export const checkValidation = (profile: UserProfile | null | undefined) => ({
  resultCardiac: visited(profile, 'Cardiac Assessment'),
  resultDoctor: visited(profile, 'Free Doctor Consultation'),
  resultNamazTiming: visited(profile, 'Namaz Timing'),
  resultDailyAssessment: visited(profile, 'Daily Health Assessment'),
  resultHealthMart: visited(profile, 'Health Mart'),
  /** Of the bought tier; a raised one does not count here. */
  checkMemberShipType: profile?.membershipType?.toLowerCase() === 'premium',
});
