import { dayOf } from '@/base/dates';
import type { RiderCoverageEntry } from '@/services/requests/customerPortal';
import { formatMoney } from './portalFormats';
import { portalIcons } from './portalIcons';

const icons: Record<string, number> = {
  'accidental coverage': portalIcons.AccidentalCoverage,
  'critical illness coverage': portalIcons.CriticalIllnessCoverage,
  'hospital coverage': portalIcons.Hospital,
  'waiver of premium': portalIcons.WaiverofPremium,
};

export const getIcon = (type: string) => icons[type.toLowerCase()] ?? portalIcons.lifeCoverage;

const incomes = [
  'Monthly income benefit due to permanent & total disability (Adult Applicant)',
  'Monthly income benefit due to death (Adult Applicant)',
];

/** Some benefits are simply included or not, whatever amount the service sends. */
export const ifShowCoverageAmount = (description = '') =>
  !description.toLowerCase().includes('waiver of premium') && !incomes.some((income) => description.includes(income));

export const coverageText = ({ detailedDescription, coverageAmount }: RiderCoverageEntry) =>
  ifShowCoverageAmount(detailedDescription) ? formatMoney(coverageAmount, true) : 'Yes';

/** When a rider ends, if that is before the policy matures. */
export function expiryText({ expiryDate }: RiderCoverageEntry, maturityDate: string | undefined) {
  const day = dayOf(expiryDate, 'YYYY-MM-DD');
  const maturity = dayOf(maturityDate, 'DD MMM YYYY');
  return day && maturity && day.isBefore(maturity) ? `Exp : ${day.format('DD MMM, YYYY')} ` : undefined;
}
