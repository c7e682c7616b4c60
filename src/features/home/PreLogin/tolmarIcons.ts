import type { UserProfile } from '../../../base/profile';
import type { RouteName } from '../../../state/navigation';
import { getRes, type ResolvedShortcut } from '../DashBoard/getRes';
import { membershipIcons, type ShortcutIcon } from '../DashBoard/membershipIcons';
import { upgradeIcons } from '../DashBoard/upgradeIcons';

// The lists of earlier home tabs: each entry already leads where it leads this member. No page shows them now.

type Profile = UserProfile | null | undefined;

const resolved =
  (icons: ShortcutIcon[] = []) =>
  (profile: Profile) =>
    icons.map((icon) => getRes(icon, profile));

export const TolmarBasicIcons = resolved(membershipIcons.Basic);
export const TolmarStandardIcons = resolved(membershipIcons.Standard);
export const TolmarPremiumIcons = resolved(membershipIcons.Premium);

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
