import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import type { ReminderTimeRow } from '@/services/databases/reminder';

dayjs.extend(customParseFormat);

const CLOCK = 'hh:mm A';

export type ReminderForm = {
  /** Hours. */
  interval?: number;
  /** "hh:mm A" or "", like `endTime`. */
  startTime: string;
  endTime: string;
  /** Whether reminders continue after the day's goal is met. */
  goesOn: boolean;
};
export type TimeField = 'startTime' | 'endTime';

export const clockOf = (time: Date) => dayjs(time).format(CLOCK);
export const todayAt = (clock: string) => dayjs(clock, CLOCK).toDate();

/** The stored reminder, or an empty form that starts now. */
export const formOf = (row: ReminderTimeRow | undefined, now: Date): ReminderForm =>
  row
    ? {
        interval: Number(row.interval),
        startTime: row.starttime,
        endTime: row.endtime,
        goesOn: row.reminderoffonfulfilled === 1,
      }
    : { startTime: clockOf(now), endTime: '', goesOn: true };

/**
 * Applies a picked time; returns undefined if the end would be before the start. A new start clears the end. A
 * `lenient` form keeps the end and leaves checking the order to `isTooShort`.
 */
export function withTime(form: ReminderForm, field: TimeField, time: Date, lenient = false): ReminderForm | undefined {
  const clock = clockOf(time);
  if (lenient) return { ...form, [field]: clock };
  if (field === 'startTime') return { ...form, startTime: clock, endTime: '' };
  return todayAt(clock) < todayAt(form.startTime) ? undefined : { ...form, endTime: clock };
}

export const isComplete = (form: ReminderForm): form is Required<ReminderForm> =>
  !!(form.interval && form.startTime && form.endTime);

/** Whether start and end are too close for a second reminder. */
export const isTooShort = ({ interval, startTime, endTime }: Required<ReminderForm>) =>
  dayjs(todayAt(endTime)).diff(todayAt(startTime), 'minute') < interval * 60;
