import { DAY_FIRST, dayOf } from '@/base/dates';

/** The error for a "DD/MM/YYYY" date; undefined if it is valid or empty. */
export function dateError(date: string | undefined, mustLieAhead = false) {
  if (!date) return undefined;
  const day = dayOf(date, DAY_FIRST);
  if (!day) return 'Invalid date format.';
  // The day starts at midnight, so today already counts as past.
  return mustLieAhead && day.valueOf() <= Date.now() ? 'End date must be tomorrow or in the future.' : undefined;
}
