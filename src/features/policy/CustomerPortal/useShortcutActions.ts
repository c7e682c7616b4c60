import { logs } from '@/base/log';
import { useDocument } from '@/features/shared/Documents/useDocument';
import { share } from '@/platform/share';
import { getDataforReferAFriend, getLastEReceipt } from '@/services/requests/customerPortal';
import { useAnalytics } from '@/state/AnalyticsProvider';
import { useOneAtATime } from '@/state/hooks/useOneAtATime';
import { useLocalization } from '@/state/LocalizationProvider';
import { open } from '@/state/navigation';
import { useTnpsPopup } from '@/state/TnpsPopupProvider';
import type { PolicyShortcut } from './shortcuts';

type Statements = { bonusStatement?: string | null; annualStatement?: string | null };
type Doors = { pay: (page?: string) => void; showAgent: (shortcut: PolicyShortcut) => void };

/** Carries out a pressed shortcut for the policy. */
export function useShortcutActions(policyNumber: string, statements: Statements, { pay, showAgent }: Doors) {
  const { translate } = useLocalization();
  const { linkClick } = useAnalytics();
  const { showTnpsPopup } = useTnpsPopup();
  const run = useOneAtATime();
  const save = useDocument();

  const onReferAFriend = () =>
    run(async (isStillOpen) => {
      const { data: answer } = await getDataforReferAFriend(policyNumber);
      if (!isStillOpen()) return;
      const message = `${translate('customerportal', 'mycircle_referafriendbody')} ${answer.data ?? ''}`.trimEnd();
      await share({ title: translate('customerportal', 'refer_a_friend_title'), message });
    }).catch(logs('Nothing was shared.'));

  const actions: Record<string, (shortcut: PolicyShortcut) => unknown> = {
    'Pay Now': ({ url }) => pay(url),
    'Refer A Friend': () => policyNumber && onReferAFriend(),
    'Last E-Receipt': () =>
      policyNumber &&
      save(() => getLastEReceipt(policyNumber), `Last_E-Receipt-${policyNumber}`, { failed: 'Something went worng !' }),
    'Bonus Statement': () => open('BonusStatement', { data: statements.bonusStatement, id: policyNumber }),
    'Annual Statement': () => open('AnnualStatement', { data: statements.annualStatement, id: policyNumber }),
  };

  return function handleWebView(shortcut: PolicyShortcut) {
    const { title, navigateTo } = shortcut;
    linkClick(navigateTo?.name);
    actions[title]?.(shortcut);
    if (navigateTo?.name === 'MyAgent') return showAgent(shortcut);
    if (!navigateTo) return;
    showTnpsPopup(true);
    open(navigateTo.name, navigateTo.data);
  };
}
