import { dayOf } from '@/base/dates';
import type { PolicyTransaction } from '@/services/requests/customerPortal';

/** One payment method or type; label and value are the same text. */
export type FilterOption = { label: string; value: string };

/** Each value that a field takes, in the order of its first appearance. */
export function handleUniqueList(list: PolicyTransaction[] | undefined, key: 'paymentMethod' | 'paymentType') {
  const values = new Set(list?.map((row) => row[key] ?? ''));
  return list && [...values].filter(Boolean).map((value): FilterOption => ({ label: value, value }));
}

const isAmong = (options: FilterOption[], value: string | undefined) =>
  !options.length || options.some((option) => option.value === value);

/**
 * Keeps the payments in the date range (inclusive) that match the selected options. Dates are "MM/DD/YYYY"; an
 * incomplete one is ignored. A payment without a date is in no range.
 */
export function filterTransactions(
  transactions: PolicyTransaction[] | undefined,
  fromDate?: string,
  toDate?: string,
  methods: FilterOption[] = [],
  types: FilterOption[] = [],
) {
  const [from, to] = [dayOf(fromDate), dayOf(toDate)];
  return transactions?.filter(({ filterDate, paymentMethod, paymentType }) => {
    const day = dayOf(filterDate, 'DD-MM-YYYY');
    const isInRange = day ? !(from && day.isBefore(from)) && !(to && day.isAfter(to)) : !from && !to;
    return isInRange && isAmong(methods, paymentMethod) && isAmong(types, paymentType);
  });
}
