/*
 * Turns the server's entries into points or bars for the current view, and places the matching
 * card inside the chart. A press is remembered here, while the drilled entry comes from the caller
 * and counts only until something is pressed. Opening a finer view and removing a reading are both
 * handed to the caller.
 */
import { useState } from 'react';
import type { CalendarView } from '@/features/shared/CalendarNavigator/calendar';
import type { BloodSugarReading } from '@/services/requests/bloodSugar';
import { useOwnTexts } from '@/state/hooks/useOwnTexts';
import { useLocalization } from '@/state/LocalizationProvider';
import {
  type BarRow,
  type Drilled,
  getChartDataForMonthView,
  getChartDataForWeekView,
  getChartDataForYearView,
  getScatterChartGraphData,
  hasReadings,
} from '../chartData';
import { BarChart } from './BarChart';
import { DayViewToolTip } from './DayViewToolTip';
import { ScatteredChart } from './ScatteredChart';
import { TableViewToolTip } from './TableViewToolTip';

type Props = {
  view: CalendarView;
  /** The server's entries for this view; undefined while loading. */
  entries?: unknown[];
  /** The entry that the user drilled down to: its card starts open. */
  drilled?: Drilled;
  onOpen: (target: BarRow['opens']) => void;
  onRemove: (id: string | number) => void;
};

const barsOf = { Week: getChartDataForWeekView, Month: getChartDataForMonthView, Year: getChartDataForYearView };
const emptyTexts = { en: 'No records in this period', bd: 'এই সময়ের কোনও রেকর্ড নেই' };

/** Points for a day, bars for longer ranges. Tapping one opens its card. */
export function ReadingsChart({ view, entries, drilled, onOpen, onRemove }: Props) {
  const isBangla = useLocalization().language === 'bd';
  const noRecords = useOwnTexts(emptyTexts);
  // The press is stored with the entries it was made on. When another array arrives, the old
  // position no longer counts and the drilled entry applies again.
  const [pressed, setPressed] = useState<{ among?: unknown[]; position: number }>();

  const chart = (drilledPosition: number) => ({
    title: 'mmol/L',
    selected: pressed && pressed.among === entries ? pressed.position : drilledPosition,
    onSelect: (position: number) => setPressed({ among: entries, position }),
    emptyText: entries && noRecords,
  });

  if (view === 'Day') {
    const points = getScatterChartGraphData((entries ?? []) as BloodSugarReading[]);
    // Without the check for undefined, a reading without an id would match when nothing is
    // drilled. No match gives -1, so nothing is selected and no card shows.
    const props = chart(points.findIndex(({ reading }) => reading.id !== undefined && reading.id === drilled?.id));
    const reading = points[props.selected]?.reading;
    return (
      <ScatteredChart {...props} data={points}>
        {reading && <DayViewToolTip data={reading} onRemove={onRemove} />}
      </ScatteredChart>
    );
  }
  // The cast is needed because `view` may pick any of three functions, each taking a different
  // entry type.
  const bars = barsOf[view]((entries ?? []) as never[], isBangla);
  // In the year view no bar starts open, even if a date was drilled.
  const day = view === 'Year' ? '' : (drilled?.date ?? '');
  // "YYYY-MM-DD" strings sort like dates, so plain comparison works: "2024-01-05" lies within
  // "2023-12-31" to "2024-01-06". Bars without readings are passed over, as they have no tap
  // target to attach a card to.
  const props = chart(bars.findIndex((bar) => !!day && hasReadings(bar) && bar.from <= day && day <= bar.to));
  const bar = bars[props.selected];
  return (
    <BarChart {...props} data={bars}>
      {bar && <TableViewToolTip viewType={view} data={bar} onClickRow={({ opens }) => onOpen(opens)} />}
    </BarChart>
  );
}
