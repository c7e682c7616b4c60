import { config } from '@/config';
import type { PolicyFinancialDetail, PolicyInfo } from '@/services/requests/customerPortal';
import { useLocalization } from '@/state/LocalizationProvider';
import { open } from '@/state/navigation';
import { RowLink } from '@/ui/buttons/RowLink';
import { ledger } from '../policyFigures';
import { FigureRows } from './FigureRows';

type Props = {
  paymentData?: PolicyInfo;
  financialDetails?: PolicyFinancialDetail;
  /** The insurer's system is down, so the amounts owed are unavailable. */
  showLifelineDownModal?: boolean;
};

/** The amounts paid and owed, with a link to the loan request. */
export function PaymentLeadger({ paymentData = {}, financialDetails = {}, showLifelineDownModal = false }: Props) {
  const { translate } = useLocalization();
  const figures = ledger(paymentData, showLifelineDownModal ? undefined : financialDetails);
  const apply = (
    <RowLink text={translate('customerportal', 'load_request_paymentInfo')} onPress={() => open('AccountDetails')} />
  );
  return (
    <FigureRows
      figures={figures}
      links={config.SHOW_FEATURE_FLAG === 'true' ? { available_loan_limit: apply } : undefined}
    />
  );
}
