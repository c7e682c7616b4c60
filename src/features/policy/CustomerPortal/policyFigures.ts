import { withoutDigitCommas } from '@/base/digits';
import type { PolicyFinancialDetail, PolicyInfo } from '@/services/requests/customerPortal';
import type { TextKey } from '@/translations';
import {
  CheckHajjTakafulPolicy,
  checkPolicySurrended,
  checkStringORNumber,
  checkWorstPolicyStatus,
  formatMoney,
  numberOf,
} from './portalFormats';

/** An amount with its label. */
export type Figure = {
  label: TextKey<'customerportal'>;
  amount: string | number;
  /** Explains the amount. */
  tip?: TextKey<'customerportal'>;
  /** The service's own explanation, in place of `tip`. */
  notice?: string;
};

const shown = (rows: (Figure | false)[]) => rows.filter((row) => !!row);

/** A missing amount counts as 0. */
const money = (amount: unknown) => formatMoney(amount || 0);

const isHajjOrTakaful = (planName = '') => /HAJJ|TAKAFUL/.test(planName.toUpperCase());

/** These plans and policies get no loan, whatever limit the service calculates. */
const hasNoLimit = ({ planName, policyStatusFlag }: PolicyInfo) =>
  ['31', '32', '33'].includes(`${policyStatusFlag}`) || isHajjOrTakaful(planName);

const faceAmount = ({ coverageAmount, cvrAmount }: PolicyInfo) =>
  coverageAmount != null && checkStringORNumber(coverageAmount) === 'Higher' ? coverageAmount : money(cvrAmount);

/** The amounts paid, covered and borrowed. Without `finances` the loan figures are left out. */
export function ledger(policy: PolicyInfo, finances?: PolicyFinancialDetail): Figure[] {
  const { planName, lob, totalPaidPremium } = policy;
  const { disclaimer, aplAmount, loanAmount, availableLoanLimit } = finances ?? {};
  const mayDiffer = !isHajjOrTakaful(planName) && lob !== '40' && (lob !== '10' || !!numberOf(aplAmount));
  const knowsLoans = !!finances && !CheckHajjTakafulPolicy(planName) && !checkWorstPolicyStatus(disclaimer);
  return shown([
    {
      label: 'total_paid_premium',
      amount: money(totalPaidPremium),
      tip: mayDiffer ? 'disclaimer_total_paid_premium' : 'disclaimer_total_paid_premium_hajj_takaful',
    },
    { label: 'face_amount', amount: faceAmount(policy) },
    knowsLoans && lob !== '40' && { label: 'apl', amount: money(aplAmount), tip: 'disclaimer_automatic_premium_loan' },
    knowsLoans && {
      label: 'loan_outstanding_balance',
      amount: money(loanAmount),
      tip: 'disclaimer_loan_outstanding_balance',
    },
    knowsLoans &&
      availableLoanLimit != null && {
        label: 'available_loan_limit',
        amount: money(hasNoLimit(policy) ? 0 : availableLoanLimit),
      },
  ]);
}

/** Null and an empty text count as 0; a missing field is no number. */
const isNumber = (amount: string | number | null | undefined) =>
  !Number.isNaN(Number(typeof amount === 'string' ? withoutDigitCommas(amount) : amount));

/** The policy's values, down to the surrender value. The service calculates them all. */
export function policyValues({ lob, planName }: PolicyInfo, finances: PolicyFinancialDetail, language: string) {
  const { disclaimer, surrenderAmount, surrenderCharge, processingFee, aplAmount, loanAmount } = finances;
  if (checkWorstPolicyStatus(disclaimer) || checkPolicySurrended(disclaimer)) return [];

  const hasCashValue = lob === '10';
  const owesInterest = numberOf(aplAmount) > 0 || numberOf(loanAmount) > 0;
  const mayOwe = !CheckHajjTakafulPolicy(planName);
  return shown([
    {
      label: hasCashValue ? 'cash_value' : 'account_value',
      amount: money(finances.cashAmount),
      ...(hasCashValue && owesInterest
        ? { tip: 'disclaimer_cash_value' }
        : { notice: language === 'en' ? finances.accountValueNoticeEN : finances.accountValueNotice }),
    },
    { label: 'surrender_amount', amount: numberOf(surrenderAmount || 0) === 0 ? 'BDT 0' : money(surrenderAmount) },
    isNumber(surrenderCharge) && { label: 'surrender_charge', amount: money(surrenderCharge) },
    isNumber(processingFee) && { label: 'processing_fee', amount: money(processingFee) },
    mayOwe && lob !== '40' && { label: 'apl_amount', amount: money(aplAmount) },
    mayOwe && { label: 'loan_outstanding_balance_2', amount: money(loanAmount) },
    { label: 'net_surrender_amount', amount: money(finances.netSurrenderAmount) },
  ]);
}
