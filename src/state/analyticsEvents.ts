/*
 * Builds the payloads for page views and link clicks, and flat string maps of context data;
 * nothing here sends them. A route is looked up in the page-name table for the user's tier, and
 * `pageName` puts the common prefix in front. Page views exist only for listed routes, whereas
 * clicks and context data fall back to the raw route name. The page, user and library constants
 * are set once at module load and shared by the builders, so a finished event's `userInfo` is the
 * same object each time.
 */
import { version } from 'react';
import { device } from '@/platform/device';

/** Some page names include the member's tier. Unlisted routes are not tracked. */
const analyticsPageNames = (tier: string): Record<string, string> => ({
  Profile: 'dummy Profile',
  AppLaunch: 'welcome:applaunchscreen',
  SelectLanguage: 'welcome:selectlanguage',
  IntroSlider: 'welcome:home',
  HomeDashBoard: 'Homescreen',
  Home: `welcome:${tier}`,
  FreeDoctorUpgradeSplash: `${tier}:free doctor consultation`,
  Vitalis: `vitalis:${tier}`,
  FreeDoctorConsultation: `${tier}:free doctor consultation`,
  DoctorSelectMember: 'premium:fdc:select profile',
  SymptomsList: 'premium:fdc:select symptoms',
  SymptomsDays: 'premium:fdc:symptoms duration',
  DoctorChat: 'premium:doctor chat',
  SplashOnboardQuest: 'welcome aboard',
  OnboardQuest: `${tier}:select gender/provide location/life event/family recreation/most recent medical treatment`,
  FreeDoctorSplash: 'vitalis:free doctor splash screen',
  DoctorVideoCall: `vitalis:${tier}:video call`,
  DoctorAddMember: `vitalis:${tier}:add member`,
  registrationPolicyCheck: 'registration:orvanta policy check',
  registrationEnterMobileNumber: 'registration np:enter mobile number',
  registrationOTP: 'login:otp',
  mainRegistrationOTP: 'registration:enter otp',
  registrationPersonalPolicy: 'registration ip:enter policy number',
  registrationCompanyPolicy: 'registration corp:enter policy number',
  registrationAccountPrompt: 'registration:create account',
  registrationEnterEmail: 'registration:enter email',
  registrationCreatePassword: 'registration:create password',
  registrationEnterUsername: 'registration:enter name',
  registrationSuccess: 'registration:success',
  HealthMartSplash: 'health mart',
  HealthMart: 'vitalis:health mart',
  LandingPageVitalis: 'vitalis',
  SelectProfile: 'my health:select profile',
  OneTimeScreen: 'my health:bmi calculator',
  MyHealth: 'my health',
  BmiResults: 'my health:bmi results',
  CardiacJourney: 'my health:cardiac assessment',
  CardiacAssessmentResult: 'my health:cardiac assessment:result',
  DiabetesManagementSplash: 'my health:diabetic assessment',
  SelectMember: 'my health:select member',
  AssesmentResult: 'my health:diabetic assessment:result',
  BSLSplashScreen: 'my health:blood sugar tracker',
  BSLTracking: 'my health:blood sugar tracker:result',
  SpecialistConsultationSplash: 'specialist doctor consultation',
  SpecialistDoctorConsultation: 'vitalis:specialist doctor consultation',
  LeadGenForm: 'lead gen:personal details',
  LeadGenFeedBack: 'lead gen:successfully submitted details',
  GetMore: 'upgrade membership',
  'My Insurance': 'my insurance',
  MembershipPlans: 'lead gen:select service plan',
  LeadUpgradeMembership: 'upgrade membership',
  loginScreen: 'login:enter email/policy',
  enterPassword: 'login:enter password',
  enterCorporatePolicy: 'login:enter corporate policy',
  biometricPrompt: 'login:set biometric',
  enterDob: 'login:enter personal details',
  verifyAccount: 'login:enter otp',
  MembershipUpgradeLifeCard: 'life card:membership upgrade splash',
  LifeCardSplash: 'lifecard:home',
  ShowLifeCard: 'lifecard:show card',
  SelectHospital: 'lifecard:confirm card details',
  DiscountDetails: 'lifecard:discount details',
  FinalLifeScreen: 'lifecard:discount details verified',
  EnterInvoiceNumber: 'lifecard:enter invoice number',
  UpgradeMembershipFeedback: 'upgrade membership:request submitted',
  HealthOnboard: 'onboarding',
});

/**
 * Event group, then event name, then its count: `counter('event48')` gives `{ event1to100: {
 * event48: { value: 1 } } }`.
 */
export type Counters = Record<string, Record<string, { value: number }>>;
const counter = (event: string): Counters => ({ event1to100: { [event]: { value: 1 } } });
/**
 * Keyed by the route key that `keyOf` returns, not by the page name. These objects go into the
 * events as they are, so changing one in an event would change later page views too.
 */
const analyticsEventCounters: Record<string, Counters> = {
  registrationSuccess: counter('event48'),
  Home: counter('event1'),
  LeadGenForm: counter('event18'),
  LeadGenFeedBack: counter('event19'),
};

/**
 * A plain lookup would also find members inherited from `Object.prototype`, so a route called
 * "constructor" would pass as listed.
 */
const own = <Value>(table: Record<string, Value>, key: string) => (Object.hasOwn(table, key) ? table[key] : undefined);

/**
 * With the tier "gold", `Home` becomes "tolmar:welcome:gold", and an unlisted `Foo` becomes
 * "tolmar:Foo".
 */
export const pageName = (route: string, tier: string) => `tolmar:${own(analyticsPageNames(tier), route) ?? route}`;

/**
 * Keeps the major and minor number only: "1.2.3" becomes "React: 1.2".
 */
const libraryVersion = `React: ${version.split('.', 2).join('.')}`;

const pageInfo = {
  region: 'Asia',
  country: 'Zerodavoze',
  category: 'marketing',
  language: 'en-us',
  audience: 'consumers',
  libraryVersion,
  platform: device.os,
};
const userInfo = { status: 'authenticated' };

/** The OTP screen has a different page name during registration. */
const registrationEntries = [
  'registrationEnterMobileNumber',
  'registrationCompanyPolicy',
  'registrationPersonalPolicy',
];
/**
 * The neighbour is the route before when naming the current page, and the route after when naming
 * the previous one. So the OTP page gets its registration name both on arrival from an entry page
 * and on return to one: coming from `registrationEnterMobileNumber` it is
 * "tolmar:registration:enter otp", from `loginScreen` "tolmar:login:otp".
 */
const keyOf = (route: string, neighbour: string) =>
  route === 'registrationOTP' && registrationEntries.includes(neighbour) ? 'mainRegistrationOTP' : route;

/**
 * Returns undefined for a route that is not tracked, so callers must check before they use the
 * event.
 */
export function pageViewEvent(route: string, previousRoute: string, tier: string) {
  const key = keyOf(route, previousRoute);
  // Asks the table itself, because `pageName` falls back to the route and would give a name for
  // unlisted routes as well. The previous route is not checked: an unlisted one is still reported,
  // by its raw name.
  if (!own(analyticsPageNames(tier), key)) return undefined;
  const name = pageName(key, tier);
  return {
    eventType: 'web.webPageDetails.pageViews',
    web: { webPageDetails: { name, pageViews: { value: 1 } } },
    _orvantaglobal: {
      pageInfo: { ...pageInfo, pageName: name, previousPage: pageName(keyOf(previousRoute, key), tier) },
      userInfo,
    },
    _experience: { analytics: own(analyticsEventCounters, key) ?? {} },
  };
}

/** Two neighbouring routes, as the navigation reports them. */
export type Step = { route: string; previousRoute: string };
/**
 * An empty `ctaName` asks for a derived one. The fields of `extra` land in `pageInfo`.
 */
type Click = { name: string; ctaName: string; type: string; counters: Counters; extra: object };

/** What every click on a page has in common. */
export const linkClickPage = (step: Step, tier: string) => ({
  eventType: 'web.webInteraction.linkClicks',
  web: { webInteraction: { type: 'other', linkClicks: { value: 1 } } },
  _orvantaglobal: {
    pageInfo: {
      ...pageInfo,
      pageName: pageName(step.route, tier),
      previousPage: pageName(step.previousRoute, tier),
      eventName: 'buttonclick',
    },
    userInfo,
  },
  _experience: { analytics: {} },
});

/**
 * Without a `ctaName`, a click named "Buy Now" on `Home` with the tier "gold" gets
 * "tolmar:welcome:gold:buy now"; `webInteraction.name` keeps its capitals. `extra` is spread last,
 * so it can override any page field, including `ctaName`.
 */
export function linkClickEvent(step: Step, tier: string, { name, ctaName, type, counters, extra }: Click) {
  const page = linkClickPage(step, tier);
  const info = page._orvantaglobal.pageInfo;
  // Spreading `page` is shallow, so each nested object that changes is rebuilt from its old
  // fields; otherwise the `linkClicks` count and the page names would be lost. The click's `type`
  // replaces the default "other".
  return {
    ...page,
    web: { webInteraction: { ...page.web.webInteraction, name, type } },
    _orvantaglobal: {
      pageInfo: { ...info, ctaName: ctaName || `${info.pageName}:${name.toLowerCase()}`, ...extra },
      userInfo,
    },
    _experience: { analytics: { ...counters } },
  };
}

/**
 * Without a step the result has no keys at all, so spreading it over other data overwrites
 * nothing.
 */
export const routeContextData = (step: Step | undefined, tier: string): Record<string, string> =>
  step
    ? {
        'orvanta.pagename': pageName(step.route, tier),
        'orvanta.content.previouspage': pageName(step.previousRoute, tier),
      }
    : {};

/**
 * The route data must be spread last to replace the two page entries above it; without a step
 * those entries stay, so both keys are present either way. The locale is read on each call, unlike
 * the fixed language in `pageInfo`.
 */
export const contextData = (step: Step | undefined, tier: string): Record<string, string> => ({
  'orvanta.language': Intl.DateTimeFormat().resolvedOptions().locale,
  'orvanta.libraryversion': libraryVersion,
  'orvanta.platform': device.os,
  'orvanta.category': pageInfo.category,
  'orvanta.audience': pageInfo.audience,
  'orvanta.region': pageInfo.region,
  'orvanta.country': pageInfo.country,
  'orvanta.user.status': userInfo.status,
  'orvanta.pagename': '',
  'orvanta.content.previouspage': '',
  ...routeContextData(step, tier),
});
