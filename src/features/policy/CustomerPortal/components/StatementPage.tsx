import { useDocument } from '@/features/shared/Documents/useDocument';
import { getAnnualStatement, getBonusStatement } from '@/services/requests/customerPortal';
import { useLocalization } from '@/state/LocalizationProvider';
import { PeriodPage } from './PeriodPage';

const statements = {
  bonus: {
    title: 'Choose a year and view your bonus statement',
    period: '2024 (Latest)',
    fileName: 'Bonus_Statement',
    savesPaper: true,
    ask: getBonusStatement,
  },
  annual: {
    title: 'Choose a year and view your annual statement',
    period: '2024-2025 (Latest)',
    fileName: 'Annual_Statement',
    savesPaper: false,
    ask: getAnnualStatement,
  },
};

type Props = {
  kind: keyof typeof statements;
  policyNumber?: string;
  /** The statement as bare base64; without it the screen requests it. */
  document?: string | null;
  onPressBack: () => void;
};

/** The latest statement of a policy. */
export function StatementPage({ kind, policyNumber, document, onPressBack }: Props) {
  const { translate } = useLocalization();
  const save = useDocument();
  const { title, period, fileName, savesPaper, ask } = statements[kind];
  const find = async () => (document ? { data: { status: true, data: document } } : ask(policyNumber ?? ''));
  return (
    <PeriodPage
      title={title}
      onPressBack={onPressBack}
      periods={[period]}
      savesPaper={savesPaper}
      downloadText={translate('customerportal', 'view_certificate_button')}
      onPressDownload={() => void save(find, `${fileName}-${policyNumber}`)}
      isDisabled={!policyNumber}
    />
  );
}
