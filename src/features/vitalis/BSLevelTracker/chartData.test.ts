/*
 * Checks how the server's blood sugar entries become chart points, bars, table rows and axis
 * labels, in English and Bangla. The clock is frozen around each test, because which rows can be
 * opened and which month interval a week belongs to both depend on today.
 */
import type { BloodSugarReading } from '@/services/requests/bloodSugar';
import {
  getChartAxisProps,
  getChartDataForMonthView,
  getChartDataForWeekView,
  getChartDataForYearView,
  getScatterChartGraphData,
} from './chartData';

// Today is Friday, 5 January 2024. The month and year cases below are built around that date and
// fail with another one.
beforeEach(() => jest.useFakeTimers({ now: new Date('2024-01-05T09:30:00') }));
afterEach(() => jest.useRealTimers());

const reading = (recordedTime: string, rest: Partial<BloodSugarReading> = {}): BloodSugarReading => ({
  id: recordedTime,
  bloodSugarLevel: 5.6,
  recordedTime,
  takeMedicationTime: 'Before Lunch',
  takeMedicationTimeInBd: 'দুপুরের খাবারের আগে',
  ...rest,
});

// Label count is the highest level divided by three, rounded down, plus two: 7.2 gives 4 labels,
// ending at 9.0. An exact multiple still gets a line above it, so 9 gives 5 labels, ending at
// 12.0.
test.each([
  [[], ['0.0', '3.0']],
  [
    [7.2, null],
    ['0.0', '3.0', '6.0', '9.0'],
  ],
  [
    [5, 9],
    ['0.0', '3.0', '6.0', '9.0', '12.0'],
  ],
])('for levels %j the axis labels are %j', (levels, labels) => {
  expect(getChartAxisProps(levels).yAxisLabelTexts).toEqual(labels);
});

test('readings snap to quarter hours, and the later one wins a shared slot', () => {
  // Listed from latest to earliest, so the result depends on the sorting. 08:05 is minute 485, and
  // 485 / 15 = 32.3 rounds to slot 32, which 08:00 also has; 08:08 rounds up to slot 33, or 8.25
  // hours.
  const day = ['11:55 PM', '08:08 AM', '08:05 AM', '08:00 AM', '12:07 AM'].map((time) => reading(time));
  expect(getScatterChartGraphData(day).map((point) => [point.minutesOfDay / 60, point.reading.id])).toEqual([
    [0, '12:07 AM'],
    [8, '08:05 AM'],
    [8.25, '08:08 AM'],
    [24, '11:55 PM'],
  ]);
});

const sunday = { day: 'Sun', bloodSugarLevelMin: null, bloodSugarLevelMax: null };
const days = [{ date: '31/12/2023', summary: sunday, records: [reading('01:00 PM', { note: 'Tired' })] }];

test.each([
  [false, 'Sun', 'Sunday, 31 Dec 2023', '01:00 PM, Before Lunch'],
  [true, 'রবি', 'রবিবার, 31 ডিসে 2023', '01:00 PM, দুপুরের খাবারের আগে'],
])('the week view labels a day and opens its readings (Bangla: %s)', (isBangla, label, title, row) => {
  const [bar] = getChartDataForWeekView(days, isBangla);
  expect(bar).toMatchObject({ label, title, low: null, rows: [{ label: row, value: '5.6', hasNote: true }] });
  expect(bar?.rows[0]?.opens).toEqual({ view: 'Day', date: '2023-12-31', drilled: { id: '01:00 PM' } });
});

test('the month view lets only today and past days be opened', () => {
  const range = { bloodSugarLevelMin: 5, bloodSugarLevelMax: 7.2 };
  // Zeros stand for a day without readings and must come out as " - ", not "0 - 0".
  const none = { bloodSugarLevelMin: 0, bloodSugarLevelMax: 0 };
  const week = {
    weekNo: 'Week 3',
    monthlySummary: { weekStartDate: '31/12/2023', weekEndDate: '06/01/2024', ...range },
    data: [
      { date: '04/01/2024', ...none },
      { date: '05/01/2024', ...range },
      { date: '06/01/2024', ...none },
    ],
  };
  const [bar] = getChartDataForMonthView([week], false);
  expect(bar).toMatchObject({ title: 'Week 3, 31 Dec - 06 Jan 2024', from: '2023-12-31', to: '2024-01-06' });
  expect(bar?.rows.map(({ label, value, isEnabled }) => [label, value, isEnabled])).toEqual([
    ['Thursday', ' - ', true],
    ['Friday', '5 - 7.2', true],
    ['Saturday', ' - ', false],
  ]);
  expect(getChartDataForMonthView([week], true)[0]?.label).toBe('সপ্তাহ 3');
});

// The first of the two weeks falls on 5 December and opens the interval dated 5 December; a day
// later, 6 December already belongs to the one dated 5 January.
test('the year view opens the month interval, counted back from today, that contains the week', () => {
  const range = { bloodSugarLevelRangeMin: 5, bloodSugarLevelRangeMax: 12 };
  const month = {
    month: 'December',
    date: '01/12/2023',
    summary: range,
    records: [
      { week: 'Week 1', date: '05/12/2023', ...range },
      { week: 'Week 2', date: '06/12/2023', ...range },
    ],
  };
  const [bar] = getChartDataForYearView([month], false);
  expect(bar).toMatchObject({ label: 'D', title: 'December, 2023', low: 5, high: 12, to: '2023-12-31' });
  expect(bar?.rows.map(({ opens }) => opens.date)).toEqual(['2023-12-05', '2024-01-05']);
  expect(getChartDataForYearView([month], true)[0]?.label).toBe('ডি');
});
