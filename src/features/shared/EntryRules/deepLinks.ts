/*
 * Supplies what is needed to decide where a deep link leads: the allowed names, flags computed
 * from the profile, and two server lookups. Names and flags are computed synchronously, without
 * requests. The lookups turn a failed request into an empty list or false, so callers need no
 * error handling for it.
 */
import { determineEffectiveMembershipType, type UserProfile, visited } from '@/base/profile';
import { getNewOfferList, getVisitedIcons, type WhatsNewItem } from '@/services/requests/homeDashboard';
import { BASIC, PREMIUM, STANDARD } from './constants';

/** Values allowed as the last segment of a deep link, besides route names. */
export const Categories = {
  BMI: 'BMI',
  Calorie: 'Calorie',
  Cardiac: 'Cardiac',
  Diabetes: 'Diabetes',
  BloodSugar: 'BloodSugar',
  DailyHealth: 'DailyHealth',
  HealthMart: 'HealthMart',
  LifeCard: 'LifeCard',
  MedEasy: 'MedEasy',
  Arogga: 'Arogga',
  Diagnostics: 'Diagnostics',
  NewOffer: 'NewOffer',
  HospitalizationCoverage: 'Hospitalization Coverage',
  MedeasyNew: 'Medeasy',
  AccidentalCoverage: 'Accidental Coverage',
  CriticalIllness: 'Critical Illness',
  SmartTaxTech: 'Smart TaxTech',
  HealthContentfromDoctors: 'Health Content from Doctors',
  BracHealth: 'Brac Health',
  SpecialistDoctorConsultation: 'SpecialistDoctorConsultation',
  FreeDoctorConsultation: 'FreeDoctorConsultation',
  LeadGenForm: 'LeadGenForm',
} as const;

/** Offer names contain spaces; links cannot. */
export const nameMapping = {
  HospitalizationCoverage: 'Hospitalization Coverage',
  MedeasyOffer: 'Medeasy Offer',
  BracHealth: 'Brac Health',
  AccidentalCoverage: 'Accidental Coverage',
  CriticalIllness: 'Critical Illness',
  SmartTaxTech: 'Smart TaxTech',
  HealthContentfromDoctors: 'Health Content from Doctors',
} as const;

/**
 * Only the table's own keys are translated: "MedeasyOffer" becomes "Medeasy Offer", while "BMI"
 * comes back as it is. A plain index would also find inherited members such as "constructor" and
 * return a function instead of a string.
 */
export const transformName = (segment: string): string =>
  Object.hasOwn(nameMapping, segment) ? nameMapping[segment as keyof typeof nameMapping] : segment;

export type DeepLinkFlags = ReturnType<typeof checkValidationDeepLink>;

export function checkValidationDeepLink(profile: UserProfile | null | undefined) {
  // `||` rather than `??`, so an empty tier counts as basic too, as does a missing profile. A tier
  // outside the three known names leaves all three tier flags false.
  const tier = determineEffectiveMembershipType(profile)?.toLowerCase() || BASIC;
  return {
    isPremiumUser: tier === PREMIUM,
    isStandardUser: tier === STANDARD,
    isBasicUser: tier === BASIC,
    resultCardiac: visited(profile, 'Cardiac Assessment'),
    resultBloodSugar: visited(profile, 'Blood Sugar Level Tracker'),
    resultDiabetes: visited(profile, 'Diabetes Risk Assessment'),
    resultBMI: visited(profile, 'BMI Calculator'),
    resultCalorie: visited(profile, 'Calorie Calculator'),
    resultDailyHealth: visited(profile, 'Daily Health Assessment'),
    resultHealthMart: visited(profile, 'Health Mart'),
    resultFreeDoctorConsultation: visited(profile, 'Free Doctor Consultation'),
    resultSpecialistConsultation: visited(profile, 'Specialist Consultation'),
    /** Without a policy there is no life card: the upgrade screen opens instead. */
    resultLifeCard: !profile?.policyNumber,
  };
}

/** The URL of the first offer with this name. */
export const findOfferUrl = (offers: WhatsNewItem[], name: string) =>
  offers.find((offer) => offer.name === name)?.link.url;

/** The what's-new list; empty if the request fails. */
export async function newOffers(setBusy: (busy: boolean) => void): Promise<WhatsNewItem[]> {
  // Set before the request and cleared in `finally`, so the busy state also ends when the request
  // fails.
  setBusy(true);
  try {
    const { status, data } = await getNewOfferList();
    return status === 200 ? data.newOffers : [];
  } catch {
    return [];
  } finally {
    setBusy(false);
  }
}

/** Whether today's health assessment is done; false if unknown. */
export async function visitedIcons(profile: UserProfile | null | undefined): Promise<boolean> {
  // Without a user id there is nothing to ask for, so no request is sent.
  if (!profile?.uuid) return false;
  try {
    const { status, data } = await getVisitedIcons(profile.uuid);
    // The status is tested first, so the body is read only for a 200 response. An error thrown
    // while reading it also ends up as false.
    return status === 200 && data.data.dailyAssessmentCompleted;
  } catch {
    return false;
  }
}
