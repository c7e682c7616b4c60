import { config } from '@/config';
import type { PolicyInfo } from '@/services/requests/customerPortal';
import type { useLocalization } from '@/state/LocalizationProvider';
import type { RouteName } from '@/state/navigation';
import type { TextKey } from '@/translations';
import type { PictureProps } from '@/ui/photos/Picture';
import { portalIcons } from './portalIcons';

/** A shortcut tile of a policy. */
export type PolicyShortcut = {
  id: number;
  /** Always English, unlike `name`: the rules match on it. */
  title: string;
  name: string;
  image: PictureProps['source'];
  /** A screen that works on the policy, or the sheet of the agent. */
  navigateTo?: { name: RouteName | 'MyAgent'; data: PolicyInfo };
  /** A page that opens inside the app. */
  url?: string;
  value?: 'Refer';
  isNew?: boolean;
};

type Entry = Omit<PolicyShortcut, 'name' | 'navigateTo'> & {
  label: TextKey<'customerportal'>;
  route?: RouteName | 'MyAgent';
};

const table: Entry[] = [
  { id: 1, title: 'My Agent', label: 'shortcut_icon_1', image: portalIcons.MyAgentIcon, route: 'MyAgent' },
  {
    id: 2,
    title: 'Premium Certificate',
    label: 'shortcut_icon_2',
    image: portalIcons.PremiumCertificateIcon,
    route: 'PremiumCertificate',
  },
  { id: 3, title: 'Annual Statement', label: 'shortcut_icon_9', image: portalIcons.AnnualStatement, isNew: true },
  {
    id: 11,
    title: 'Service Request Tracker',
    label: 'shortcut_icon_11',
    image: portalIcons.ServiceRequestTracker,
    route: 'ServiceTrackerSummery',
    isNew: true,
  },
  {
    id: 4,
    title: 'Coverage Details',
    label: 'shortcut_icon_10',
    image: portalIcons.coverage_details,
    route: 'CoverageDetails',
    isNew: true,
  },
  {
    id: 5,
    title: 'Online Submission',
    label: 'shortcut_icon_7',
    image: portalIcons.OnlineSubmission,
    route: 'OnlineSubmissionPortal',
  },
  { id: 6, title: 'Pay Now', label: 'shortcut_icon_3', image: portalIcons.PayNowIcon, url: config.PAY_NOW_LINK },
  { id: 7, title: 'Last E-Receipt', label: 'shortcut_icon_4', image: portalIcons.LastEReceiptIcon },
  { id: 8, title: 'Bonus Statement', label: 'shortcut_icon_5', image: portalIcons.BonasStatementIcon },
  {
    id: 9,
    title: 'Others Certificate',
    label: 'shortcut_icon_6',
    image: portalIcons.OthersCertificateIcon,
    route: 'OthersCertificate',
  },
  { id: 10, title: 'Refer A Friend', label: 'shortcut_icon_8', image: portalIcons.ReferAFriend, value: 'Refer' },
];

/** All shortcuts, for the screens of this policy. */
export const getShortcutIcons = (
  policy: PolicyInfo,
  translate: ReturnType<typeof useLocalization>['translate'],
): PolicyShortcut[] =>
  table.map(({ label, route, ...entry }) => ({
    ...entry,
    name: translate('customerportal', label),
    ...(route && { navigateTo: { name: route, data: policy } }),
  }));

/** Undefined while loading, null when the policy has none. */
type Known = { bonusStatement?: string | null; annualStatement?: string | null; statusFlag?: string | null };

/** Drops the shortcuts that this policy lacks. Those still loading are `isPending`, so that no tile shifts under a finger. */
export function shownShortcuts(shortcuts: PolicyShortcut[], { bonusStatement, annualStatement, statusFlag }: Known) {
  const rules = new Map<string, boolean | undefined>([
    ['Bonus Statement', bonusStatement === undefined ? undefined : bonusStatement !== null],
    ['Annual Statement', annualStatement === undefined ? undefined : annualStatement !== null],
    ['Coverage Details', statusFlag === undefined ? undefined : ['20', '23', '32'].includes(statusFlag ?? '')],
    ['Service Request Tracker', config.SHOW_FEATURE_FLAG === 'true'],
  ]);
  return shortcuts
    .filter(({ title }) => rules.get(title) !== false)
    .map((shortcut) => ({
      ...shortcut,
      isPending: rules.has(shortcut.title) && rules.get(shortcut.title) === undefined,
    }));
}
