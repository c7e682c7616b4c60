import type { UserProfile } from '@/base/profile';
import { config } from '@/config';
import { shortcutTo, type Translate } from '@/features/home/DashBoard/advanceShortcuts';
import { upgradeIcons } from '@/features/home/DashBoard/upgradeIcons';
import { getRes, type ResolvedShortcut } from '@/features/shared/EntryRules/getRes';
import { listed, membershipIcons, type ShortcutIcon } from '@/features/shared/EntryRules/membershipIcons';
import { questionsPlace } from '@/features/shared/EntryRules/places';
import { getNavigations } from '@/features/vitalis/MyHealth/tools';
import type { RouteName } from '@/state/navigation';
import { helpfulResources } from './helpfulResources';

// The lists of earlier home tabs, with each entry's target resolved for the tier. No screen shows them now.

type Profile = UserProfile | null | undefined;

const resolved =
  (icons: ShortcutIcon[] = []) =>
  (profile: Profile) =>
    icons.map((icon) => getRes(icon, profile));

export const TolmarBasicIcons = resolved(membershipIcons.Basic);
export const TolmarStandardIcons = resolved(membershipIcons.Standard);
export const TolmarPremiumIcons = resolved(membershipIcons.Premium);

/** Eight each. */
export const shortcuts = resolved(membershipIcons.kestrelBasic);
export const policyHolderShortcuts = resolved(membershipIcons.Standard?.slice(0, 8));
export const PremiumHolderShortcuts = TolmarPremiumIcons;

const upgradePages: Record<string, RouteName> = {
  'Life Card': 'MembershipUpgradeLifeCard',
  'Specialist Consultation': 'SpecialistDoctorConsultation',
};
const forUpgrade = (icons: ShortcutIcon[]) => (profile: Profile) =>
  icons.map(
    (icon): ResolvedShortcut => ({
      ...getRes(icon, profile),
      params: undefined,
      navigate: upgradePages[icon.title] ?? 'FreeDoctorUpgradeSplash',
    }),
  );

export const premiumMemberUpgradeIconsBasic = forUpgrade(upgradeIcons.Basic);
export const premiumMemberUpgradeIconsStandard = forUpgrade(upgradeIcons.Standard);

const health = resolved(listed('Basic', ['Daily Health Assessment', 'Free Video Consultation', 'Health Mart']));

export const TolmarAdvanceShortcuts = (translate: Translate, profile: Profile): ResolvedShortcut[] => [
  shortcutTo(translate('prelogin', 'aboutUs'), 'OrvantaLogo', 'AboutOrvanta'),
  shortcutTo(translate('prelogin', 'diabetes_management_title'), 'DiabetesManagement', 'DiabetesManagementList'),
  ...health(profile),
  shortcutTo(
    'Cardiac Assessment',
    'CardiacAssessment',
    ...getNavigations('cardiac', profile, [], { prevRoute: 'Home' }),
  ),
  shortcutTo('Switch Profile', 'CustomerOnboardingNotification', 'SwitchProfile'),
  shortcutTo('Onboarding', 'CustomerOnboardingNotification', questionsPlace),
];

export const HelpfulResourceData = helpfulResources(config.INSURER_URL);
