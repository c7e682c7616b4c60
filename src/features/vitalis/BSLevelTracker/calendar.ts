import dayjs, { type Dayjs } from 'dayjs';

export const calendarOptions = [
  { label: 'Day', option: 'label_day', value: 'daily' },
  { label: 'Week', option: 'label_week', value: 'weekly' },
  { label: 'Month', option: 'label_month', value: 'monthly' },
  { label: 'Year', option: 'label_year', value: 'yearly' },
] as const;

/** What the chart shows at once. */
export type CalendarView = (typeof calendarOptions)[number]['label'];

/** Days are kept as "YYYY-MM-DD", which sorts. */
export const toYMDFormat = (date: Dayjs) => date.format('YYYY-MM-DD');
export const getToday = () => toYMDFormat(dayjs());

/** A month back from today, and so on for a year. `start` is its last day; `end`, the day before its first, belongs to the next one. */
export function getMonthIntervals() {
  const yearAgo = dayjs().subtract(1, 'year');
  const intervals: { start: string; end: string; displayText: string }[] = [];
  for (let start = dayjs(); !start.isBefore(yearAgo, 'day'); ) {
    // A day that the earlier month lacks runs over into the month after it.
    const end = start.date(1).subtract(1, 'month').date(start.date());
    const displayText = `${end.format('MMMM')} - ${start.format('MMMM, YYYY')}`;
    intervals.push({ start: toYMDFormat(start), end: toYMDFormat(end), displayText });
    start = end;
  }
  return intervals;
}

export function monthIntervalOf(date: string) {
  const intervals = getMonthIntervals();
  const found = intervals.findIndex(({ end }) => end < date);
  const index = found < 0 ? intervals.length - 1 : found;
  return { index, interval: intervals[index] };
}

/** How many steps before today's window a date lies, and how many there are. Weeks begin on Sunday. */
const steps: Record<CalendarView, (date: string) => [back: number, most: number]> = {
  Day: (date) => [dayjs().startOf('day').diff(date, 'day'), 365],
  Week: (date) => [dayjs().startOf('week').diff(dayjs(date).startOf('week'), 'week'), 51],
  Month: (date) => [monthIntervalOf(date).index, 12],
  Year: () => [0, 0],
};

export function getLimits(view: CalendarView, date: string) {
  const [back, most] = steps[view](date);
  return { isNewest: back <= 0, isOldest: back >= most };
}

/** The window's days in words; English in both languages. */
export function getFormattedText(view: CalendarView, date: string) {
  const day = dayjs(date);
  if (view === 'Month') return monthIntervalOf(date).interval?.displayText ?? '';
  if (view === 'Year') return `${dayjs().year() - 1} - ${day.year()}`;
  if (view === 'Day') return day.format('DD MMMM, YYYY');
  return `${day.startOf('week').format('D MMMM')} - ${day.endOf('week').format('DD MMMM, YYYY')}`;
}

export type Direction = 'prev' | 'next';

/** Readings are shown for a year: beyond it the way leads to today. */
export function stepFrom(date: string, view: CalendarView, direction: Direction) {
  const unit = view === 'Week' ? 'week' : view === 'Month' ? 'month' : 'day';
  const next = dayjs(date).add(direction === 'next' ? 1 : -1, unit);
  return dayjs().startOf('day').diff(next, 'day') > 365 ? getToday() : toYMDFormat(next);
}
