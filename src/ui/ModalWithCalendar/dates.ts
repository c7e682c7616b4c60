import dayjs, { type Dayjs } from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';

dayjs.extend(customParseFormat);

/** How forms and the calendar exchange a day. */
export const MONTH_FIRST = 'MM/DD/YYYY';
export const DAY_FIRST = 'DD/MM/YYYY';

/** An existing day, or nothing. */
export function dayOf(date: string | Date | null | undefined, pattern = MONTH_FIRST): Dayjs | undefined {
  if (!date) return undefined;
  const day = typeof date === 'string' ? dayjs(date, pattern, true) : dayjs(date);
  return day.isValid() ? day.startOf('day') : undefined;
}
