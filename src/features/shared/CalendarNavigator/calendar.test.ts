/*
 * Checks the date arithmetic behind the calendar: labels, month intervals, limits and steps. The
 * functions under test read today's date themselves, so each test first freezes the clock through
 * `at`. Real timers return after each test. The expected dates sit on the edges of intervals,
 * where an error of one day would show.
 */
import { type CalendarView, getFormattedText, getLimits, getMonthIntervals, stepFrom } from './calendar';

const at = (moment: string) => jest.useFakeTimers({ now: new Date(moment) });
afterEach(() => jest.useRealTimers());

// On 3 January the newest month interval ends at 3 December, and that end belongs to the older
// interval. So 4 December still reads "December - January, 2024", while 3 December reads "November
// - December, 2023".
test.each<[string, CalendarView, string, string]>([
  ['2024-01-03', 'Day', '2024-01-03', '03 January, 2024'],
  ['2024-01-03', 'Week', '2024-01-03', '31 December - 06 January, 2024'],
  ['2024-01-03', 'Month', '2024-01-03', 'December - January, 2024'],
  ['2024-01-03', 'Month', '2023-12-04', 'December - January, 2024'],
  ['2024-01-03', 'Month', '2023-12-03', 'November - December, 2023'],
  ['2024-01-03', 'Year', '2024-01-03', '2023 - 2024'],
])('on %s, formats the %s containing %s as %s', (today, view, date, text) => {
  at(`${today}T09:30:00`);
  expect(getFormattedText(view, date)).toBe(text);
});

test('month intervals have no gaps when they start on a day that shorter months lack', () => {
  // February 2024 has 29 days, so "31 February" overflows to 2 March, and later intervals start on
  // day 2. The late hour checks that the time of day does not affect the count.
  at('2024-03-31T23:30:00');
  const intervals = getMonthIntervals();
  expect(intervals).toHaveLength(13);
  expect(intervals.slice(0, 3)).toMatchObject([
    { start: '2024-03-31', end: '2024-03-02' },
    { start: '2024-03-02', end: '2024-02-02' },
    { start: '2024-02-02', end: '2024-01-02' },
  ]);
});

// 3 August 2023 is exactly 365 days back, because 29 February 2024 lies between. The oldest of the
// 52 weeks is 6 to 12 August 2023.
test.each<[CalendarView, string, boolean, boolean]>([
  // Friday, 2 August 2024
  ['Day', '2024-08-02', true, false],
  ['Day', '2024-08-01', false, false],
  ['Day', '2023-08-04', false, false],
  ['Day', '2023-08-03', false, true],
  ['Week', '2024-07-28', true, false],
  ['Week', '2024-08-03', true, false],
  ['Week', '2024-07-27', false, false],
  ['Week', '2023-08-13', false, false],
  ['Week', '2023-08-12', false, true],
  ['Month', '2024-07-03', true, false],
  ['Month', '2024-07-02', false, false],
  ['Month', '2023-08-02', false, true],
])('detects the limits of the %s containing %s: newest %s, oldest %s', (view, date, isNewest, isOldest) => {
  at('2024-08-02T00:00:01');
  expect(getLimits(view, date)).toEqual({ isNewest, isOldest });
});

test('previous and next follow the calendar and go back one year at most', () => {
  at('2025-03-31T10:00:00');
  // A plain month step stops at the last day of February; it does not overflow as the interval
  // ends do.
  expect(stepFrom('2025-03-31', 'Month', 'prev')).toBe('2025-02-28');
  expect(stepFrom('2025-03-31', 'Week', 'prev')).toBe('2025-03-24');
  expect(stepFrom('2024-04-01', 'Day', 'prev')).toBe('2024-03-31');
  // One more day back would be 366 days ago, beyond the limit of 365, so the result is today.
  expect(stepFrom('2024-03-31', 'Day', 'prev')).toBe('2025-03-31');
});
