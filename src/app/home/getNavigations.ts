/*
 * Turns the last segment of an app link into a screen and opens it. The segment is first converted
 * to a category name, then `placeOf` compares that name with single features, the feature table,
 * partner shops and offers, in that order. The user's flags choose between an introduction and the
 * screen for returning users, and offer pages load their data before they open. A name that
 * matches nothing is opened as a route itself.
 */
import { externalUrl } from '@/base/partnerPages';
import type { UserProfile } from '@/base/profile';
import {
  Categories,
  checkValidationDeepLink,
  type DeepLinkFlags,
  findOfferUrl,
  newOffers,
  transformName,
  visitedIcons,
} from '@/features/shared/EntryRules/deepLinks';
import { doctorPlace, lifeCardPlace, specialistPlace } from '@/features/shared/EntryRules/places';
import { openByName, type RouteName, type Tab } from '@/state/navigation';

type Place = [route: RouteName | Tab, params?: object];

const fromHome = { prevRoute: 'Home' };

/** Each feature's screen for returning users, and its introduction screen. */
const features = {
  [Categories.Calorie]: ['resultCalorie', 'CalorieSelectMember', 'CalorieOneTimeScreen'],
  [Categories.Cardiac]: ['resultCardiac', 'CardiacAssessmentSelectMember', 'CardiacSlpash'],
  [Categories.Diabetes]: ['resultDiabetes', 'SelectMember', 'DiabetesManagemenSplash'],
  [Categories.DailyHealth]: ['resultDailyHealth', 'DailyAssessment', 'DhaSplash'],
  [Categories.HealthMart]: ['resultHealthMart', 'HealthMart', 'HealthMartSplash'],
  [Categories.BloodSugar]: ['resultBloodSugar', 'BSLSelectProfile', 'BSLSplashScreen'],
} satisfies Record<string, [visit: keyof DeepLinkFlags, known: RouteName, first: RouteName]>;

const partners: Record<string, string> = {
  [Categories.MedEasy]: externalUrl.medEasy,
  [Categories.Arogga]: externalUrl.arogga,
  [Categories.Diagnostics]: externalUrl.diagnostics,
};

const offers: string[] = [
  Categories.HospitalizationCoverage,
  Categories.MedeasyNew,
  Categories.AccidentalCoverage,
  Categories.CriticalIllness,
  Categories.SmartTaxTech,
  Categories.HealthContentfromDoctors,
  Categories.BracHealth,
];

async function offerPlace(name: string, setBusy: (on: boolean) => void): Promise<Place> {
  const data = await newOffers(setBusy);
  const url = findOfferUrl(data, name);
  // Without a matching URL the page still opens with the full list, but no modal is requested.
  return ['NewOffers', url ? { data, showModal: true, url } : { data }];
}

/** The destination of a link name for this user; undefined for other names, which may be route names. */
async function placeOf(
  name: string,
  profile: UserProfile | null | undefined,
  setBusy: (on: boolean) => void,
): Promise<Place | undefined> {
  const flags = checkValidationDeepLink(profile);
  if (name === Categories.BMI) return [flags.resultBMI ? 'SelectProfile' : 'OneTimeScreen'];
  if (name === Categories.LeadGenForm) return ['GetMore', fromHome];
  if (name === Categories.LifeCard) return lifeCardPlace(profile);
  if (name === Categories.SpecialistDoctorConsultation) return specialistPlace(flags);
  if (name === Categories.FreeDoctorConsultation) return doctorPlace(flags);
  // Has to stay above the table lookup, because `DailyHealth` is in that table too and would
  // return there first. The `&&` limits the request to this one name.
  if (name === Categories.DailyHealth && (await visitedIcons(profile))) return ['Home'];
  // `hasOwn` ignores inherited keys, so a link named `constructor` is not taken for a feature.
  if (Object.hasOwn(features, name)) {
    const [visit, known, first] = features[name as keyof typeof features];
    // For `Cardiac` with `resultCardiac` false this gives `CardiacSlpash` with `prevRoute:
    // 'Home'`; with true it gives `CardiacAssessmentSelectMember`.
    return [flags[visit] ? known : first, fromHome];
  }
  if (Object.hasOwn(partners, name)) return ['HealthMart', { showModal: true, url: partners[name] }];
  if (name === Categories.NewOffer) return ['NewOffers', { data: await newOffers(setBusy) }];
  return offers.includes(name) ? offerPlace(name, setBusy) : undefined;
}

/** Opens what the last segment of an app link names: a feature, an offer or a route. */
export async function getNavigations(
  segment: string,
  profile: UserProfile | null | undefined,
  setBusy: (on: boolean) => void,
) {
  // `MedeasyOffer` skips `transformName` and goes straight to a category listed in `offers`, so it
  // ends in `offerPlace`.
  const name = segment === 'MedeasyOffer' ? Categories.MedeasyNew : transformName(segment);
  // `Notifications`, for example, has no place of its own, so the name becomes the route and
  // `params` stays undefined.
  const [route, params] = (await placeOf(name, profile, setBusy)) ?? [name];
  openByName(route, params);
}
