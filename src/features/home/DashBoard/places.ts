import { externalUrl } from '../../../base/partnerPages';
import type { UserProfile } from '../../../base/profile';
import { keyValueStore } from '../../../platform/keyValueStore';
import type { DashboardNotificationCard } from '../../../services/requests/homeDashboard';
import type { RouteName } from '../../../state/navigation';
import type { DeepLinkFlags } from './deepLinks';

// Where features are entered from links, promotions, shortcuts and cards alike.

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

/** Without a policy there is no life card; its introduction is shown once on each phone. */
export async function lifeCardRoute(profile: UserProfile | null | undefined): Promise<RouteName> {
  if (!profile?.policyNumber) return 'MembershipUpgradeLifeCard';
  return (await keyValueStore.get('LifeCard@Intro')) ? 'SelectHospital' : 'LifeCardSplash';
}

export const lifeCardPlace = async (profile: UserProfile | null | undefined): Promise<Place> => [
  await lifeCardRoute(profile),
  fromHome,
];

/** Today's health assessment, from where the card tells that it was left. */
export function assessmentPlace(isVisited: boolean, card?: DashboardNotificationCard): Place {
  const stage = Number.parseFloat(String(card?.progressInfo?.stage ?? 0)) || 0;
  const resume = { progressStage: `${100 - stage}%`, savedAnswers: card?.dailyAssessmentAnsweredList ?? [] };
  return [isVisited ? 'DailyAssessment' : 'DhaSplash', resume];
}
