/*
 * Turns a home shortcut and a member's profile into what the home tab shows and where the shortcut
 * leads. `getRes` looks up a rule by the lower-case title, gives it the member built by
 * `memberOf`, and lays the rule's result over the default content. Some destinations are known at
 * once; others are functions that work out the route when called. The last part filters the
 * shortcuts and finds the activity click that belongs to a resolved title.
 */
import { onlinePaymentPage } from '@/base/partnerPages';
import { determineEffectiveMembershipType, type UserProfile } from '@/base/profile';
import { config } from '@/config';
import { dashboardIcons } from '@/features/shared/Shortcuts/dashboardIcons';
import { getNotifications } from '@/services/requests/homeDashboard';
import type { ActivityClick } from '@/services/requests/userActivity';
import type { RouteName } from '@/state/navigation';
import type { PictureProps } from '@/ui/photos/Picture';
import { checkValidation } from './checkValidation';
import { BASIC, PREMIUM } from './constants';
import type { ShortcutIcon } from './membershipIcons';
import { assessmentPlace, lifeCardRoute, type Place } from './places';

/** An action for which the user first picks a policy. */
export type PolicyAction =
  | 'OnlineSubmission'
  | 'PremiumCertificate'
  | 'ServiceRequestTracker'
  | 'OthersCertificate'
  | 'BonusStatement'
  | 'LastEReceipt';

/** A shortcut with at most one of `navigate`, `url` and `kestrel`. */
export type ResolvedShortcut = {
  /**
   * May contain a line break set by a rule, such as "Health\nMart", so it no longer equals the
   * title in the shortcut table.
   */
  title: string;
  titleInBd: string;
  image: PictureProps['source'];
  /**
   * True only when the shortcut's tag is exactly "NEW".
   */
  isNew: boolean;
  /** A route name, or a function that resolves the route. */
  navigate?: RouteName | (() => Promise<Place>);
  /**
   * Kept beside `navigate` for plain route names; a function returns its parameters together with
   * the route.
   */
  params?: object;
  /** Opens in the in-app web view. */
  url?: string;
  kestrel?: PolicyAction;
};

export type Member = ReturnType<typeof memberOf>;
/**
 * Returns only what differs from the shortcut's default content, so a rule may leave out the
 * titles.
 */
type Rule = (member: Member) => Partial<ResolvedShortcut>;

/**
 * `tier` takes an elevated membership into account, unlike `checkMemberShipType` from the spread.
 * It is in lower case to match the tier constants, and may be undefined.
 */
export const memberOf = (profile: UserProfile | null | undefined) => ({
  profile,
  tier: determineEffectiveMembershipType(profile)?.toLowerCase(),
  ...checkValidation(profile),
});

/**
 * The free consultation's entry route. "AccessTreatment" means that the member has used it before: the disclaimer is
 * shown first.
 */
export function doctorRoute({ tier, resultDoctor }: Pick<Member, 'tier' | 'resultDoctor'>): RouteName {
  // The tier is tested before the visit, so a member who used the service as Premium and is no
  // longer Premium gets the upgrade screen.
  if (tier !== PREMIUM) return 'FreeDoctorUpgradeSplash';
  return resultDoctor ? 'AccessTreatment' : 'FreeDoctorSplash';
}

export function specialistRoute({ tier, resultSpecialistDoctor }: Member): RouteName {
  // For Basic members an earlier visit makes no difference; it only decides for the other tiers.
  if (tier === BASIC) return 'SpecialistDoctorConsultation';
  return resultSpecialistDoctor ? 'AccessTreatment' : 'SpecialistConsultationSplash';
}

/**
 * Called in two stages: the kind of consultation is fixed when the table is built, and the member
 * is supplied when a shortcut is resolved.
 */
const freeConsultation =
  (nextRoute: 'audio' | 'video' | 'chat'): Rule =>
  (member) => ({
    navigate: doctorRoute(member),
    params: { nextRoute, prevRoute: 'dashboard', endConsultationRoute: 'dashboard' },
  });

/**
 * These shortcuts have no route of their own: the action is returned, and a policy must be picked
 * before it can continue.
 */
const forPolicy =
  (kestrel: PolicyAction): Rule =>
  () => ({ kestrel });

/**
 * The request is sent only when the shortcut's `navigate` function is called, not while shortcuts
 * are being resolved. A failed request is not caught here, so the caller receives the rejection.
 */
export async function resumeAssessment({ profile, resultDailyAssessment }: Member): Promise<Place> {
  const { data } = await getNotifications(profile?.uuid ?? '');
  // Takes the first matching card. If there is none, undefined is passed on and `assessmentPlace`
  // must deal with it.
  const card = data.notifications.find((entry) => entry.category === 'daily health assessment');
  return assessmentPlace(!!resultDailyAssessment, card);
}

/** Keyed by the lower-case English title. */
const rules: Record<string, Rule> = {
  'free audio consultation': freeConsultation('audio'),
  'free video consultation': freeConsultation('video'),
  'free chat consultation': freeConsultation('chat'),
  'life card': ({ profile }) => ({
    title: 'Life\nCard',
    titleInBd: 'লাইফ\nকার্ড',
    // Wrapped in a function because `lifeCardRoute` is asynchronous, while `getRes` must return at
    // once.
    navigate: async () => [await lifeCardRoute(profile)],
  }),
  'best deals': () => ({ title: 'Best Deals', titleInBd: 'সেরা ডিল', navigate: async () => ['BestDeals'] }),
  'specialist consultation': (member) => ({ navigate: specialistRoute(member) }),
  'all assessments': () => ({ navigate: 'MyHealth' }),
  'my policy': () => ({ title: 'My\nPolicy', titleInBd: 'আমার\nপলিসি', url: config.MY_POLICY_PAGE }),
  claims: () => ({ title: 'Claims', titleInBd: 'ক্লেইম\nপ্রক্রিয়া', url: config.CLAIMS_PAGE }),
  'pay premium': () => ({
    title: 'Pay\nPremium',
    titleInBd: 'প্রিমিয়াম\nপরিশোধ করুন',
    url: config.PAY_PREMIUM_PAGE,
  }),
  'diabetes management': ({ resultDiabetesDoctor }) => ({
    title: 'Diabetes\nManagement',
    navigate: resultDiabetesDoctor ? 'DiabetesManagementList' : 'DiabetesManagemenSplash',
    params: { prevRoute: 'dashboard', tabName: 'dashboard' },
  }),
  'my offers': () => ({ navigate: 'MyOffer' }),
  'daily health assessment': (member) => ({ navigate: () => resumeAssessment(member) }),
  'health mart': ({ resultHealthMart }) => ({
    title: 'Health\nMart',
    titleInBd: 'হেল্থ\nমার্ট',
    navigate: resultHealthMart ? 'HealthMart' : 'HealthMartSplash',
  }),
  'orvanta solutions': () =>
    config.SHOW_FEATURE_FLAG === 'true'
      ? { navigate: 'ProductDashboard' }
      : { url: `${config.INSURER_URL}/solutions/` },
  'pay now': () => ({ url: onlinePaymentPage }),
  'online submission': forPolicy('OnlineSubmission'),
  'premium certificate': forPolicy('PremiumCertificate'),
  'service request tracker': forPolicy('ServiceRequestTracker'),
  'others certificate': forPolicy('OthersCertificate'),
  'bonus statement': forPolicy('BonusStatement'),
  'last e-receipt': forPolicy('LastEReceipt'),
};

/** Resolves a shortcut's content and destination for this member. */
export function getRes(
  { title, titleInBd, image, tag }: ShortcutIcon,
  profile: UserProfile | null | undefined,
): ResolvedShortcut {
  const name = title.toLowerCase();
  // The own-key check keeps a title such as "Constructor" from finding an inherited member instead
  // of a rule.
  const rule = Object.hasOwn(rules, name) ? rules[name] : undefined;
  // The rule's result is spread last, so its values replace the defaults: "Health Mart" becomes
  // "Health\nMart" and gains a route. Without a rule the spread adds nothing, and the shortcut has
  // content but no destination.
  return { title, titleInBd, image: dashboardIcons[image], isNew: tag === 'NEW', ...rule?.(memberOf(profile)) };
}

/** The home tab hides shortcuts that do not apply to the member. */
export const shownShortcuts = (
  shortcuts: ShortcutIcon[],
  { hasDailyHealthAssessment, isCorporate }: { hasDailyHealthAssessment: boolean; isCorporate: boolean },
) =>
  shortcuts.filter(
    ({ title }) =>
      (title !== 'Daily Health Assessment' || hasDailyHealthAssessment) && (title !== 'Claims' || isCorporate),
  );

/**
 * Shared by two shortcuts, so both payment entries are logged as the same click.
 */
const paid: ActivityClick = { id: 6, feature: 'pay_premium', service: 'policy_service' };
/**
 * Keys are resolved titles in lower case with a space for the line break: "Pay\nPremium" is looked
 * up as "pay premium". Only the first line break is replaced, so a tracked title can have just
 * one. Changing a title in `rules` therefore means changing its key here; untracked titles give
 * undefined.
 */
const clicks: Record<string, ActivityClick> = {
  'free video consultation': { id: 2, feature: 'free_video_consultation', service: 'health' },
  'pay premium': paid,
  'pay now': paid,
};

/** The activity click to log; only a few shortcuts are tracked. */
export const clickOf = ({ title }: ResolvedShortcut) => clicks[title.replace('\n', ' ').toLowerCase()];
