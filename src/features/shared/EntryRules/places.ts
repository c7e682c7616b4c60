import { externalUrl } from '@/base/partnerPages';
import type { UserProfile } from '@/base/profile';
import { keyValueStore } from '@/platform/keyValueStore';
import type { DashboardNotificationCard } from '@/services/requests/homeDashboard';
import { getQuestionaire } from '@/services/requests/onboarding';
import type { RouteName } from '@/state/navigation';
import { checkValidationDeepLink, type DeepLinkFlags } from './deepLinks';

// Feature entry points shared by deep links, promotions, shortcuts and cards.

export type Place = [route: RouteName, params?: object];

const fromHome = { prevRoute: 'Home' };

export function doctorPlace({ isPremiumUser, resultFreeDoctorConsultation }: DeepLinkFlags): Place {
  if (!isPremiumUser) return ['FreeDoctorUpgradeSplash', fromHome];
  return [resultFreeDoctorConsultation ? 'FreeDoctorConsultation' : 'FreeDoctorSplash', fromHome];
}

export function specialistPlace({ isBasicUser, resultSpecialistConsultation }: DeepLinkFlags): Place {
  if (isBasicUser) return ['SpecialistDoctorConsultation'];
  if (!resultSpecialistConsultation) return ['SpecialistConsultationSplash'];
  return ['AccessTreatment', { showModal: true, url: externalUrl.specialistDoctorConsultant }];
}

/** The life card requires a policy; its intro is shown once per device. */
export async function lifeCardRoute(profile: UserProfile | null | undefined): Promise<RouteName> {
  if (profile?.policyNumber == null) return 'MembershipUpgradeLifeCard';
  return (await keyValueStore.get('LifeCard@Intro')) ? 'SelectHospital' : 'LifeCardSplash';
}

export const lifeCardPlace = async (profile: UserProfile | null | undefined): Promise<Place> => [
  await lifeCardRoute(profile),
  fromHome,
];

/** A promotion's destination: a feature's entry point for this member, or any route by name. */
export async function promotionPlace(
  contentPath: string,
  profile: UserProfile | null | undefined,
): Promise<[route: string, params?: object]> {
  const flags = checkValidationDeepLink(profile);
  if (contentPath === 'FreeDoctorConsultation') return doctorPlace(flags);
  if (contentPath === 'SpecialistDoctorConsultation') return specialistPlace(flags);
  if (['MembershipUpgradeLifeCard', 'SelectHospital', 'LifeCardSplash'].includes(contentPath))
    return lifeCardPlace(profile);
  return [contentPath];
}

/** The route to today's health assessment, resumed from the progress on the card. */
export function assessmentPlace(isVisited: boolean, card?: DashboardNotificationCard): Place {
  const stage = Number.parseFloat(String(card?.progressInfo?.stage ?? 0)) || 0;
  const resume = { progressStage: `${100 - stage}%`, savedAnswers: card?.dailyAssessmentAnsweredList ?? [] };
  return [isVisited ? 'DailyAssessment' : 'DhaSplash', resume];
}

/** Fetches the onboarding questions and returns their route; the card says which ones are answered. */
export async function questionsPlace(card?: DashboardNotificationCard): Promise<Place> {
  const isIntroduced = (await keyValueStore.get('OnboardQuest@Intro')) !== null;
  const { data } = await getQuestionaire();
  const journey = {
    answeredQuestions: card?.questionsAnswered,
    questions: data.questions ?? [],
    resumeJourney: card?.progressInfo?.numberOfQuestionAnswered ?? 0,
  };
  return [isIntroduced ? 'OnboardQuest' : 'SplashOnboardQuest', journey];
}
