import { type UserProfile, visited } from '@/base/profile';
import { PREMIUM } from './constants';

/** The first visits that decide between a feature and its introduction. */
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
  /** Of the bought tier; a raised one does not count here. */
  checkMemberShipType: profile?.membershipType?.toLowerCase() === PREMIUM,
});
