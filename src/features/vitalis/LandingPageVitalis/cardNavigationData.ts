/*
 * Decides where a card leads, from its key and the member's tier and past visits.
 * `cardNavigationData` derives the member once and pairs each rule with a function that runs it on
 * demand. The result is either a route name with data or a URL, and the caller does the actual
 * opening. A second, smaller table gives the activity click for some of the same keys.
 */
import { onlinePaymentPage } from '@/base/partnerPages';
import type { UserProfile } from '@/base/profile';
import {
  doctorRoute,
  type Member,
  memberOf,
  resumeAssessment,
  specialistRoute,
} from '@/features/shared/EntryRules/getRes';
import { lifeCardRoute, type Place } from '@/features/shared/EntryRules/places';
import { clickOn } from '@/features/vitalis/MyHealth/tools';
import type { ActivityClick } from '@/services/requests/userActivity';
import type { RouteName } from '@/state/navigation';

/** A route, or a URL for the in-app web view. */
type CardNavigationTarget = { name?: RouteName; data?: object; url?: string };
/**
 * A rule may answer at once or after reading storage or the network.
 */
type Rule = (member: Member) => CardNavigationTarget | Promise<CardNavigationTarget>;

/**
 * Tells the opened screen where to return to.
 */
const back = { prevRoute: 'dashboard', tabName: 'Vitalis' };

/**
 * The tier and past visits choose the screen; the kind of consultation only travels along as data.
 */
const consultation =
  (nextRoute: 'audio' | 'video' | 'chat'): Rule =>
  (member) => ({ name: doctorRoute(member), data: { nextRoute } });

/** Opens the feature if the member has visited it, otherwise its intro screen. */
const tool =
  (visit: keyof Member, known: RouteName, first: RouteName, data?: object): Rule =>
  (member) => ({ name: member[visit] ? known : first, data });

/**
 * For features without an intro: the member is ignored.
 */
const always =
  (name: RouteName, data?: object): Rule =>
  () => ({ name, data });

/**
 * Converts the shared rules' tuple into the object form used here.
 */
const target = ([name, data]: Place) => ({ name, data });

/** Keyed by the server's card key. */
const rules: Record<string, Rule> = {
  free_audio_consultation: consultation('audio'),
  free_video_consultation: consultation('video'),
  free_chat_consultation: consultation('chat'),
  specialist_consultation: (member) => ({ name: specialistRoute(member) }),
  // Asynchronous because the life card's intro depends on a flag stored on the device.
  life_card: async ({ profile }) => ({ name: await lifeCardRoute(profile) }),
  daily_health_assessment: async (member) => target(await resumeAssessment(member)),
  bmi_calculator: tool('resultBMI', 'SelectProfile', 'OneTimeScreen'),
  calorie_calculator: tool('resultCalorie', 'CalorieSelectMember', 'CalorieOneTimeScreen', back),
  health_mart: tool('resultHealthMart', 'HealthMart', 'HealthMartSplash'),
  order_history: always('OrderHistory'),
  cardiac_assessment: tool('resultCardiac', 'CardiacAssesment', 'CardiacSlpash', back),
  medicine_reminder: tool('resultMedicinReminder', 'medicineReminder', 'medicineReminderSplash', back),
  diabetes_management: tool('resultDiabetesDoctor', 'DiabetesManagementList', 'DiabetesManagemenSplash', back),
  water_reminder_tracker: always('WaterReminderTracker', back),
  prescription_history: always('PrescriptionHistory', back),
  medicine_cost_calculator: () => ({ url: onlinePaymentPage }),
};

/** Where each card leads this member. */
export function cardNavigationData(profile: UserProfile | null | undefined) {
  const member = memberOf(profile);
  // The `async` wrapper gives every rule the same promise interface and turns a thrown error into
  // a rejection. Nothing runs until the call, so listing the cards causes no storage reads or
  // requests.
  return Object.entries(rules).map(([key, rule]) => ({ key, getNavigation: async () => rule(member) }));
}

/**
 * Keys must match those in `rules`. The lookup accepts own keys only, so "toString" gives
 * undefined, not an inherited function.
 */
const clicks: Record<string, ActivityClick | undefined> = {
  free_video_consultation: { id: 1, feature: 'free_video_consultation', service: 'health' },
  bmi_calculator: clickOn('bmi'),
  cardiac_assessment: clickOn('cardiac'),
  diabetes_management: clickOn('diabetes'),
};

/** The activity click to log; only a few cards are tracked. */
export const clickOfCard = (key: string) => (Object.hasOwn(clicks, key) ? clicks[key] : undefined);
