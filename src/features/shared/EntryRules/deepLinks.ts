import { determineEffectiveMembershipType, type UserProfile, visited } from '@/base/profile';
import { getNewOfferList, getVisitedIcons, type WhatsNewItem } from '@/services/requests/homeDashboard';
import { BASIC, PREMIUM, STANDARD } from './constants';

/** What an app link's last segment may name, besides a route. */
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

/** Links carry no blanks, the names of offers do. */
export const nameMapping = {
  HospitalizationCoverage: 'Hospitalization Coverage',
  MedeasyOffer: 'Medeasy Offer',
  BracHealth: 'Brac Health',
  AccidentalCoverage: 'Accidental Coverage',
  CriticalIllness: 'Critical Illness',
  SmartTaxTech: 'Smart TaxTech',
  HealthContentfromDoctors: 'Health Content from Doctors',
} as const;

export const transformName = (segment: string): string =>
  Object.hasOwn(nameMapping, segment) ? nameMapping[segment as keyof typeof nameMapping] : segment;

export type DeepLinkFlags = ReturnType<typeof checkValidationDeepLink>;

export function checkValidationDeepLink(profile: UserProfile | null | undefined) {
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
    /** Without a policy there is no life card: the upgrade page opens in its place. */
    resultLifeCard: !profile?.policyNumber,
  };
}

/** The page of the first offer of this name. */
export const findOfferUrl = (offers: WhatsNewItem[], name: string) =>
  offers.find((offer) => offer.name === name)?.link.url;

/** The what's-new list, empty when it cannot be read. */
export async function newOffers(setBusy: (busy: boolean) => void): Promise<WhatsNewItem[]> {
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

/** Whether today's health assessment is done; an unknown one is not. */
export async function visitedIcons(profile: UserProfile | null | undefined): Promise<boolean> {
  if (!profile?.uuid) return false;
  try {
    const { status, data } = await getVisitedIcons(profile.uuid);
    return status === 200 && data.data.dailyAssessmentCompleted;
  } catch {
    return false;
  }
}
