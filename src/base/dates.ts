import dayjs, { type Dayjs } from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';

dayjs.extend(customParseFormat);

/** How forms and the calendar exchange a day. */
export const MONTH_FIRST = 'MM/DD/YYYY';
/** How a day is shown, and how the servers keep a date of birth. */
export const DAY_FIRST = 'DD/MM/YYYY';

/** An existing day, or nothing. */
export function dayOf(date: string | Date | null | undefined, pattern = MONTH_FIRST): Dayjs | undefined {
  if (!date) return undefined;
  const day = typeof date === 'string' ? dayjs(date, pattern, true) : dayjs(date);
  return day.isValid() ? day.startOf('day') : undefined;
}

/** "15/03/1990" for "03/15/1990", and the other way round; "" for what is no day. */
export const monthFirstToDayFirst = (date?: string | null) => dayOf(date)?.format(DAY_FIRST) ?? '';
export const dayFirstToMonthFirst = (date?: string | null) => dayOf(date, DAY_FIRST)?.format(MONTH_FIRST) ?? '';

/** For "MM/DD/YYYY": a half typed date is none, and nobody is born after today. */
export const isBirthDate = (date?: string | null) => !!dayOf(date)?.isBefore(dayjs());
