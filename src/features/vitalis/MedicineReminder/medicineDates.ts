import { DAY_FIRST, dayOf } from '@/base/dates';

/** What is wrong with an entered date, "DD/MM/YYYY"; nothing while there is none. */
export function dateError(date: string | undefined, mustLieAhead = false) {
  if (!date) return undefined;
  const day = dayOf(date, DAY_FIRST);
  if (!day) return 'Invalid date format.';
  // A day begins at midnight: today lies behind already.
  return mustLieAhead && day.valueOf() <= Date.now() ? 'End date must be tomorrow or in the future.' : undefined;
}
