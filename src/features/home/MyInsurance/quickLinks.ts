import type { UserProfile } from '@/base/profile';
import { config } from '@/config';
import { dashboardIcons } from '@/features/shared/Shortcuts/dashboardIcons';
import type { useLocalization } from '@/state/LocalizationProvider';
import type { PictureProps } from '@/ui/photos/Picture';

/** A line break in the title is only for layout. */
export type QuickLinkItem = { id: number; title: string; image: PictureProps['source']; url: string };

/** The insurer's pages for those who see no policies here. */
export function getShortcutIcons(
  translate: ReturnType<typeof useLocalization>['translate'],
  profile: UserProfile | null | undefined,
): QuickLinkItem[] {
  const links = [
    {
      id: 1,
      title: translate('myinsurance', 'shortcut_icon_1'),
      image: dashboardIcons.MyPolicy,
      url: config.MY_POLICY_PAGE,
    },
    {
      id: 2,
      title: translate('myinsurance', 'shortcut_icon_2'),
      image: dashboardIcons.PayPremium,
      url: config.PAY_PREMIUM_PAGE,
    },
    {
      id: 3,
      title: translate('myinsurance', 'shortcut_icon_3'),
      image: require('@/features/policy/CustomerPortal/pictures/debitAuthIcon.svg'),
      url: config.EFT_PAGE,
    },
    {
      id: 4,
      title: translate('myinsurance', 'shortcut_icon_4'),
      image: dashboardIcons.claimsIcon,
      url: config.CLAIMS_PAGE,
    },
  ];
  return profile?.policyHolderFlag === 'NON_POLICY' ? links : links.slice(1);
}
