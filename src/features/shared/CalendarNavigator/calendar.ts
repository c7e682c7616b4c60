import dayjs, { type ConfigType, type ManipulateType } from 'dayjs';
import { MONTH_FIRST } from '@/base/dates';

export const calendarOptions = [
  { label: 'Day', option: 'label_day', value: 'daily' },
  { label: 'Week', option: 'label_week', value: 'weekly' },
  { label: 'Month', option: 'label_month', value: 'monthly' },
  { label: 'Year', option: 'label_year', value: 'yearly' },
] as const;

/** The time span that the chart shows. */
export type CalendarView = (typeof calendarOptions)[number]['label'];

const formatter = (pattern: string) => (date: ConfigType) => dayjs(date).format(pattern);

/** Dates are stored as "YYYY-MM-DD", so they sort as strings. */
export const toYMDFormat = formatter('YYYY-MM-DD');
const toDayFormat = formatter('DD MMMM, YYYY');
const toDayMonthFormat = formatter('D MMMM');
const toMonthFormat = formatter('MMMM');
const toMonthYearFormat = formatter('MMMM, YYYY');
const toYearFormat = formatter('YYYY');

const addDate = (date: ConfigType, unit: ManipulateType, amount = 1) => dayjs(date).add(amount, unit);
const subtractDate = (date: ConfigType, unit: ManipulateType, amount = 1) => addDate(date, unit, -amount);

export const getToday = () => toYMDFormat(dayjs());
/** In the format of the record form's date field. */
export const getTodayDate = () => dayjs().format(MONTH_FIRST);

/** Intervals run backwards from today: `start` is the later date, `end` the earlier one. */
type Interval = { start: string; end: string; displayText: string };

/** Sunday to Saturday. */
function weekOf(date: ConfigType): Interval {
  const [end, start] = [dayjs(date).startOf('week'), dayjs(date).endOf('week')];
  const displayText = `${toDayMonthFormat(end)} - ${toDayFormat(start)}`;
  return { start: toYMDFormat(start), end: toYMDFormat(end), displayText };
}

const getWeekIntervals = () => Array.from({ length: 52 }, (_, back) => weekOf(subtractDate(dayjs(), 'week', back)));

/**
 * One-month intervals from today back to a year ago. Each `end` is the next older interval's `start`, and belongs to
 * that interval.
 */
export function getMonthIntervals() {
  const yearAgo = subtractDate(dayjs(), 'year');
  const intervals: Interval[] = [];
  for (let start = dayjs(); !start.isBefore(yearAgo, 'day'); ) {
    // A day that the earlier month lacks overflows into the following month.
    const end = subtractDate(start.date(1), 'month').date(start.date());
    const displayText = `${toMonthFormat(end)} - ${toMonthYearFormat(start)}`;
    intervals.push({ start: toYMDFormat(start), end: toYMDFormat(end), displayText });
    start = end;
  }
  return intervals;
}

const WITH_END = 0;
const WITHOUT_END = 1;

/** The interval that contains the date, or the nearest one if none does. */
function checkInIntervalsRange(intervals: Interval[], date: string, rule: typeof WITH_END | typeof WITHOUT_END) {
  const found = intervals.findIndex(({ end }) => (rule === WITH_END ? end <= date : end < date));
  const index = found < 0 ? intervals.length - 1 : found;
  return { index, interval: intervals[index] };
}

export const monthIntervalOf = (date: string) => checkInIntervalsRange(getMonthIntervals(), date, WITHOUT_END);

/** How many steps back from today's range a date is, and the maximum number of steps. */
const steps: Record<CalendarView, (date: string) => [back: number, most: number]> = {
  Day: (date) => [dayjs().startOf('day').diff(date, 'day'), 365],
  Week: (date) => [checkInIntervalsRange(getWeekIntervals(), date, WITH_END).index, 51],
  Month: (date) => [monthIntervalOf(date).index, 12],
  Year: () => [0, 0],
};

export function getLimits(view: CalendarView, date: string) {
  const [back, most] = steps[view](date);
  return { isNewest: back <= 0, isOldest: back >= most };
}

/** The label of the date range; English in both languages. */
export function getFormattedText(view: CalendarView, date: string) {
  if (view === 'Month') return monthIntervalOf(date).interval?.displayText ?? '';
  if (view === 'Year') return `${toYearFormat(subtractDate(dayjs(), 'year'))} - ${toYearFormat(date)}`;
  return view === 'Day' ? toDayFormat(date) : weekOf(date).displayText;
}

export type Direction = 'prev' | 'next';

/** Only one year of readings is shown: a step beyond it returns to today. */
export function stepFrom(date: string, view: CalendarView, direction: Direction) {
  const unit = view === 'Week' ? 'week' : view === 'Month' ? 'month' : 'day';
  const next = direction === 'next' ? addDate(date, unit) : subtractDate(date, unit);
  return dayjs().startOf('day').diff(next, 'day') > 365 ? getToday() : toYMDFormat(next);
}
