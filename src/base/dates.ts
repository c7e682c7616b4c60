import dayjs, { type Dayjs } from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';

dayjs.extend(customParseFormat);

/** The date format that forms and the calendar exchange. */
export const MONTH_FIRST = 'MM/DD/YYYY';
/** How a day is shown, and how the servers keep a date of birth. */
export const DAY_FIRST = 'DD/MM/YYYY';

/** Parses a date; returns nothing for an invalid one. */
export function dayOf(date: string | Date | null | undefined, pattern = MONTH_FIRST): Dayjs | undefined {
  if (!date) return undefined;
  const day = typeof date === 'string' ? dayjs(date, pattern, true) : dayjs(date);
  return day.isValid() ? day.startOf('day') : undefined;
}

/** Converts "03/15/1990" to "15/03/1990" and back; "" for an invalid date. */
export const monthFirstToDayFirst = (date?: string | null) => dayOf(date)?.format(DAY_FIRST) ?? '';
export const dayFirstToMonthFirst = (date?: string | null) => dayOf(date, DAY_FIRST)?.format(MONTH_FIRST) ?? '';

/** Takes "MM/DD/YYYY"; incomplete and future dates are invalid. */
export const isBirthDate = (date?: string | null) => !!dayOf(date)?.isBefore(dayjs());
