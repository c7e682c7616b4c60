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
 * Keeps what lies between two days, both included, and was paid in a chosen way. The days are "MM/DD/YYYY"; one that is
 * not typed to its end bounds nothing. A payment without a date lies in no range.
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
