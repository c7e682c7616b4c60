import dayjs from 'dayjs';
import { withoutDigitCommas } from '@/base/digits';
import { config } from '@/config';
import type { PremiumInfograph } from '@/services/requests/customerPortal';
import type { AgentInfo, PolicySummary } from '@/services/requests/policies';

/** Shown in place of an amount that the service did not send. */
export const NO_AMOUNT = '–';

/** Parses the leading number of a string: "1,250 taka" gives 1250. */
export const numberOf = (amount: unknown) =>
  typeof amount === 'string'
    ? Number.parseFloat(withoutDigitCommas(amount))
    : typeof amount === 'number'
      ? amount
      : Number.NaN;

const grouped = (digits: string) => digits.replace(/\B(?=(\d{3})+(?!\d))/g, ',');

/** "BDT 1,250.00", or "৳ 1,250.00" with a `sign`. A minus follows the amount. */
export function formatMoney(amount: unknown, sign?: unknown) {
  const taka = numberOf(amount);
  if (!Number.isFinite(taka)) return NO_AMOUNT;
  const [whole = '', ...cents] = Math.abs(taka).toFixed(2).split('.');
  return `${sign == null ? 'BDT' : '৳'} ${[grouped(whole), ...cents].join('.')}${taka < 0 ? '-' : ''}`;
}

/** "৳1,250", to the nearest taka. */
export function wholeTaka(amount: PolicySummary['amountValue'] | undefined) {
  const taka = numberOf(amount);
  if (!Number.isFinite(taka)) return NO_AMOUNT;
  return `৳${grouped(String(Math.round(Math.abs(taka))))}${taka < 0 ? '-' : ''}`;
}

/** What a policy's card says of the next premium, from the four parts that the service joins by "_". */
export function duePremium(statusDescription: string | null | undefined) {
  const [lead, amount = '', label, date] = statusDescription?.split('_') ?? [];
  if (!statusDescription?.includes('Due Date') || !date) return undefined;
  const taka = Math.abs(numberOf(amount.replace('৳', '')));
  return { lead, amount: wholeTaka(taka), label, date: date.replaceAll('-', ' ') };
}

type Day = dayjs.ConfigType;

/** "05 Jan,2024" */
export const formatDate = (date: Day) => dayjs(date).format('DD MMM,YYYY');
/** "05 Jan-2024" */
export const overViewFormatDate = (date: Day) => dayjs(date).format('DD MMM-YYYY');

/** "5 Jan-2024", with the month's name in the phone's language. An invalid date is returned unchanged. */
export function EftDateFormate(date: string | number | undefined) {
  const day = new Date(date ?? '');
  if (Number.isNaN(day.getTime())) return `${date ?? ''}`;
  return `${day.getDate()} ${day.toLocaleString(undefined, { month: 'short' })}-${day.getFullYear()}`;
}

export const AgentStatusCheck = (status: AgentInfo['status'] | undefined) => (status === 'A' ? 'Active' : undefined);

/** Case-sensitive: "HAJJ" does not match. */
export const CheckHajjTakafulPolicy = (planName: string | undefined) => /Hajj|Takaful/.test(planName ?? '');

/** Whether the service refers the customer to the hotline instead of sending figures. */
export const checkWorstPolicyStatus = (disclaimer: string | undefined) =>
  disclaimer?.includes(`call ${config.HOTLINE}`) ?? false;

export const checkPolicySurrended = (disclaimer: string | undefined) =>
  disclaimer?.includes('already surrendered') ?? false;

/** "Higher" for a value of digits only, else the value itself. */
export const checkStringORNumber = <Value>(value: Value) => (/^\d+$/.test(String(value)) ? 'Higher' : value);

/** The share of the premiums that are paid, in percent with two decimals. */
export function TotalPremiumPaidParcentage({ paidPremium, totalPaidPremium }: PremiumInfograph) {
  const share = Math.trunc(numberOf(paidPremium)) / Math.trunc(numberOf(totalPaidPremium));
  return (Number.isFinite(share) ? share * 100 : 0).toFixed(2);
}

export const LengthBasedBackground = ({ text }: { text: string }) => (text.length <= 10 ? '50%' : '100%');

/** The agent's card needs half the screen; other sheets have their own height. */
export const shorcutModalHeightCheck = (title: string) => (title === 'My Agent' ? '50%' : undefined);

/** The initials of a full name. */
export function namingConvertArray(name: string) {
  const [first = '', second] = name.split(' ');
  return { firstname: first.charAt(0), lastname: second?.charAt(0) };
}
