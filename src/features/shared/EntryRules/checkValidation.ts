import { type UserProfile, visited } from '@/base/profile';
import { PREMIUM } from './constants';

/** Flags for visited features, which decide between a feature and its intro screen. */
export const checkValidation = (profile: UserProfile | null | undefined) => ({
  resultCardiac: visited(profile, 'Cardiac Assessment'),
  resultDoctor: visited(profile, 'Free Doctor Consultation'),
  resultSpecialistDoctor: visited(profile, 'Specialist Consultation'),
  resultDailyAssessment: visited(profile, 'Daily Health Assessment'),
  resultHealthMart: visited(profile, 'Health Mart'),
  resultDiabetesDoctor: visited(profile, 'Diabetes Risk Assessment'),
  resultBMI: visited(profile, 'BMI Calculator'),
  resultCalorie: visited(profile, 'Calorie Calculator'),
  resultMedicinReminder: visited(profile, 'Medicine Reminder'),
  /** Uses the purchased tier and ignores an elevated one. */
  checkMemberShipType: profile?.membershipType?.toLowerCase() === PREMIUM,
});
