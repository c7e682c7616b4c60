import { config } from '@/config';
import { dashboardIcons } from '@/features/shared/Shortcuts/dashboardIcons';
import type { useLocalization } from '@/state/LocalizationProvider';
import type { RouteName } from '@/state/navigation';
import type { PictureProps } from '@/ui/photos/Picture';

type Translate = ReturnType<typeof useLocalization>['translate'];

/** A card leads to a page that opens inside the app, or to a screen. */
export type InsuranceCardItem = {
  id: number;
  title: string;
  description: string;
  btnText: string;
  rightIcon: PictureProps['source'];
  url?: string;
  navigateTo?: { name: RouteName };
};

/** What the insurer offers besides the policies. */
export function riderData(translate: Translate) {
  const solutions: InsuranceCardItem = {
    id: 1,
    title: translate('myinsurance', 'orvanta_solutions_header'),
    description: translate('myinsurance', 'orvanta_solutions_description'),
    btnText: translate('myinsurance', 'discover_solutions_title'),
    rightIcon: dashboardIcons.OrvantaSolutions,
    url: config.SOLUTIONS_PAGE,
  };
  const upgrade = (tier: string): InsuranceCardItem => ({
    id: 2,
    title: translate('myinsurance', tier === 'Basic' ? 'book_consultation_title' : 'be_a_policyholder'),
    description: translate('myinsurance', 'book_consultation_description'),
    btnText: translate('myinsurance', 'upgrade_membership_button'),
    rightIcon: dashboardIcons.Protection,
    navigateTo: { name: 'GetMore' },
  });
  const inquiry: InsuranceCardItem = {
    id: 3,
    title: translate('myinsurance', 'policy_inquiry_title'),
    description: translate('myinsurance', 'policy_inquiry_description'),
    btnText: translate('myinsurance', 'contact_us_button'),
    rightIcon: require('@/features/policy/CustomerPortal/pictures/agentIcon.svg'),
    url: config.CONTACT_PAGE,
  };
  return {
    premiumOptions: [solutions],
    getRiderPlans: (tier: string) =>
      tier === 'Basic' ? [upgrade(tier), inquiry] : [solutions, upgrade(tier), inquiry],
  };
}
