import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import { DAY_FIRST, dayOf } from '@/base/dates';
import { listKey } from '@/base/listKey';
import { type CalendarView, monthIntervalOf, toYMDFormat } from '@/features/shared/CalendarNavigator/calendar';
import type {
  BloodSugarDaySummary,
  BloodSugarMonthSummary,
  BloodSugarReading,
  BloodSugarWeekSummary,
} from '@/services/requests/bloodSugar';
import { useDateTimeTol as inBangla } from '@/state/hooks/useDateTimeTol';

dayjs.extend(customParseFormat);

/** The drill-down target: a reading by id, or a day by date. */
export type Drilled = { id?: BloodSugarReading['id']; date?: string };

/** One row of a bar's table. Tapping it drills down to the next finer view. */
export type BarRow = {
  key: string;
  label: string;
  value: string;
  hasNote: boolean;
  /** Future days cannot be opened. */
  isEnabled: boolean;
  opens: { view: CalendarView; date: string; drilled: Drilled };
};

export type Bar = {
  /** Shown under the bar. */
  label: string;
  /** The bar's date range as text. */
  title: string;
  low?: number | null;
  high?: number | null;
  /** Its first and last day; both "YYYY-MM-DD". */
  from: string;
  to: string;
  rows: BarRow[];
};

type Level = number | null | undefined;
type Listed = { date: string; note?: string | null };

const ymdOf = (date: string) => dayOf(date, DAY_FIRST)?.format('YYYY-MM-DD') ?? '';
const rowsOf = <Row>({ records, data }: { records?: Row[]; data?: Row[] }) => records ?? data ?? [];

/** The server may also send 0 for a day without readings. */
const range = (low: Level, high: Level) => `${low || ''} - ${high || ''}`;

const joined = (separator: string, ...parts: (string | false)[]) => parts.filter(Boolean).join(separator);

export const timingOf = (reading: BloodSugarReading, isBangla: boolean) =>
  joined(', ', reading.recordedTime, (isBangla && reading.takeMedicationTimeInBd) || reading.takeMedicationTime);

/** Date and week formatters for the user's language. */
const written = (isBangla: boolean) => ({
  date: (date: string, pattern: string) =>
    isBangla ? inBangla(date, pattern) : (dayOf(date, DAY_FIRST)?.format(pattern) ?? ''),
  week: (name: string) => (isBangla ? inBangla(name, 'week') : name),
});

const common = ({ date, note }: Listed) => ({
  key: date,
  hasNote: !!note,
  isEnabled: dayOf(date, DAY_FIRST)?.isAfter(dayjs()) === false,
});

// The bars of each view, with the table that tapping a bar opens.

export const getChartDataForWeekView = (days: BloodSugarDaySummary[], isBangla: boolean): Bar[] =>
  days.map((entry) => ({
    label: isBangla ? inBangla(entry.summary.day, 'ddd', 'ddd') : entry.summary.day,
    title: written(isBangla).date(entry.date, 'dddd, DD MMM YYYY'),
    low: entry.summary.bloodSugarLevelMin,
    high: entry.summary.bloodSugarLevelMax,
    from: ymdOf(entry.date),
    to: ymdOf(entry.date),
    rows: rowsOf(entry).map((reading, index) => ({
      key: listKey(reading.id, index),
      label: timingOf(reading, isBangla),
      value: `${reading.bloodSugarLevel}`,
      hasNote: !!reading.note,
      isEnabled: !!ymdOf(entry.date),
      opens: { view: 'Day', date: ymdOf(entry.date), drilled: { id: reading.id } },
    })),
  }));

export function getChartDataForMonthView(weeks: BloodSugarWeekSummary[], isBangla: boolean): Bar[] {
  const { date, week } = written(isBangla);
  return weeks.map((entry) => {
    const { weekStartDate, weekEndDate, bloodSugarLevelMin, bloodSugarLevelMax } = entry.monthlySummary;
    return {
      label: week(entry.weekNo),
      title: joined(
        ', ',
        week(entry.weekNo),
        joined(' - ', date(weekStartDate, 'DD MMM'), date(weekEndDate, 'DD MMM YYYY')),
      ),
      low: bloodSugarLevelMin,
      high: bloodSugarLevelMax,
      from: ymdOf(weekStartDate),
      to: ymdOf(weekEndDate),
      rows: rowsOf(entry).map((row) => ({
        ...common(row),
        label: date(row.date, 'dddd'),
        value: range(row.bloodSugarLevelMin, row.bloodSugarLevelMax),
        opens: { view: 'Week', date: ymdOf(row.date), drilled: { date: ymdOf(row.date) } },
      })),
    };
  });
}

export function getChartDataForYearView(months: BloodSugarMonthSummary[], isBangla: boolean): Bar[] {
  const { date, week } = written(isBangla);
  return months.map((entry) => {
    const month = dayOf(entry.date, DAY_FIRST) ?? dayjs();
    return {
      label: isBangla ? inBangla(entry.month, 'MM', 'MMMM') : entry.month.slice(0, 1),
      title: date(entry.date, 'MMMM, YYYY'),
      low: entry.summary.bloodSugarLevelRangeMin,
      high: entry.summary.bloodSugarLevelRangeMax,
      from: toYMDFormat(month.startOf('month')),
      to: toYMDFormat(month.endOf('month')),
      rows: rowsOf(entry).map((row) => ({
        ...common(row),
        label: week(row.week),
        value: range(row.bloodSugarLevelRangeMin, row.bloodSugarLevelRangeMax),
        opens: {
          view: 'Month',
          date: monthIntervalOf(ymdOf(row.date)).interval?.start ?? '',
          drilled: { date: ymdOf(row.date) },
        },
      })),
    };
  });
}

export const hasReadings = ({ low, high }: Bar) => low != null && !!high;

/** A bar's bottom and top. A single level renders as a sliver, 5% of its value high. */
export const spanOf = (low: number, high: number) => ({ bottom: low, top: low === high ? high * 1.05 : high });

/** The day axis extends one hour past midnight. */
export const DAY_MINUTES = 25 * 60;
const SLOT_MINUTES = 15;

export type Point = { minutesOfDay: number; reading: BloodSugarReading };

/** Points snap to quarter hours. Of two readings in one slot, the later is shown. */
export function getScatterChartGraphData(readings: BloodSugarReading[]): Point[] {
  const slots = readings
    .map((reading) => {
      const time = dayjs(reading.recordedTime, 'hh:mm A');
      return { reading, minutes: time.hour() * 60 + time.minute() };
    })
    .filter(({ minutes }) => !Number.isNaN(minutes))
    .sort((one, other) => one.minutes - other.minutes)
    .map(({ reading, minutes }) => [Math.round(minutes / SLOT_MINUTES), reading] as const);
  return [...new Map(slots)].map(([slot, reading]) => ({ minutesOfDay: slot * SLOT_MINUTES, reading }));
}

const STEP = 3;

export const getYAxisLabelsText = (start: number, highest: number, step: number) =>
  Array.from({ length: Math.floor((highest - start) / step) + 2 }, (_, index) => (start + index * step).toFixed(1));

/** The axis ends at the next multiple of three above the highest level. */
export function getChartAxisProps(levels: Level[]) {
  const yAxisLabelTexts = getYAxisLabelsText(0, Math.max(0, ...levels.map((level) => level ?? 0)), STEP);
  const noOfSections = yAxisLabelTexts.length - 1;
  return { yAxisLabelTexts, noOfSections, maxValue: noOfSections * STEP };
}
