/*
 * Lets the user reach a day by paging through months or by going from year to month to day.
 * `month` is the shared state: the arrows and both larger grids set it, and the day grid, the
 * title and the limits of the arrows are derived from it. `view` decides which grid is drawn, with
 * a chosen year leading to the months and a chosen month to the days. Choosing a day changes
 * nothing here and just calls `onChoose`, so the parent stores the day and closes the calendar.
 */
import dayjs, { type Dayjs } from 'dayjs';
import type { LucideIcon } from 'lucide-react-native';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { useRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { DAY_FIRST } from '@/base/dates';
import { COLORS } from '@/base/theme/palette';
import { fontFamily } from '@/base/theme/theme';
import { dateInBangla } from '@/state/hooks/useDateTimeTol';
import { useLocalization } from '@/state/LocalizationProvider';
import { FontedText } from '@/ui/text/FontedText';
import { useWords } from '@/ui/text/words';
import { type Cell, CellGrid, ROW_HEIGHT } from './CellGrid';

type Props = { start: Dayjs; selected?: Dayjs; minimum?: Dayjs; maximum?: Dayjs; onChoose: (day: Dayjs) => void };

const YEARS_PER_ROW = 4;

/** Shows one month. Tapping its name opens the year and month grids, since birth dates are many years back. */
export function Calendar({ start, selected, minimum, maximum, onChoose }: Props) {
  const { language } = useLocalization();
  const words = useWords();
  // Stays on the first of the month; the weekday offset and the day list below count from it.
  // `start` is read on mount alone, so a later change of it does not move an open calendar.
  const [month, setMonth] = useState(start.startOf('month'));
  const yearList = useRef<ScrollView>(null);
  const [view, setView] = useState<'days' | 'months' | 'years'>('days');

  // The Bangla helper takes the date as day-first text, not as a Dayjs object.
  const named = (date: Dayjs, pattern: string) =>
    language === 'bd' ? dateInBangla(date.format(DAY_FIRST), pattern) : date.format(pattern);
  // A missing limit is replaced by the date itself, which is neither before nor after itself, so
  // that side stays open. The unit matters: with a maximum of 15 June, June passes as a month
  // while 16 June fails as a day.
  const isOutside = (date: Dayjs, unit: 'day' | 'month') =>
    date.isBefore(minimum ?? date, unit) || date.isAfter(maximum ?? date, unit);

  // Empty places before the first, with Sunday as 0. June 2024 starts on a Saturday, so six places
  // stay free.
  const free: undefined[] = Array.from({ length: month.day() });
  const days = Array.from({ length: month.daysInMonth() }, (_, index): Cell => {
    const day = month.add(index, 'day');
    return {
      text: day.date(),
      label: named(day, 'DD MMMM, YYYY'),
      isChosen: !!selected?.isSame(day, 'day'),
      isDisabled: isOutside(day, 'day'),
      onPress: () => onChoose(day),
    };
  });
  const months = Array.from({ length: 12 }, (_, index): Cell => {
    const date = month.month(index);
    return {
      text: named(date, 'MMMM'),
      isChosen: index === month.month(),
      isDisabled: isOutside(date, 'month'),
      onPress: () => {
        setMonth(date);
        setView('days');
      },
    };
  });
  // Without limits the list runs from 120 years back to 20 years ahead.
  const firstYear = minimum?.year() ?? dayjs().year() - 120;
  // Keeps at least one year in the list when the upper end would fall before the first year.
  const lastYear = Math.max(firstYear, maximum?.year() ?? dayjs().year() + 20);
  const years = Array.from({ length: lastYear - firstYear + 1 }, (_, index): Cell => {
    const year = firstYear + index;
    return {
      text: year,
      isChosen: year === month.year(),
      isDisabled: false,
      onPress: () => {
        // The month is kept, so it may now lie outside the limits: going from November 1990 to
        // 2024 with a maximum in June 2024 gives November 2024. The month grid that follows
        // disables such months.
        setMonth(month.year(year));
        setView('months');
      },
    };
  });
  // Used to scroll the current year into view with two rows above it. If the list starts at 1904,
  // 1990 is in row 21 and the offset is 19 * 46 = 874. The scroll waits for the content's size,
  // since the list cannot move before it is laid out.
  const rowOfYear = Math.floor((month.year() - firstYear) / YEARS_PER_ROW);

  const turn = (label: string, Icon: LucideIcon, by: number) => {
    // Tests the neighbouring month as a whole, so an arrow still works when just part of that
    // month is allowed.
    const isDisabled = isOutside(month.add(by, 'month'), 'month');
    return (
      <Pressable
        role="button"
        aria-label={label}
        disabled={isDisabled}
        onPress={() => setMonth(month.add(by, 'month'))}
        style={({ pressed }) => [styles.turn, pressed && styles.pressed]}
      >
        <Icon size={24} color={isDisabled ? COLORS.gray : COLORS.blue2} />
      </Pressable>
    );
  };

  return (
    <View style={styles.calendar}>
      <View style={styles.head}>
        {view === 'days' && turn(words.previousMonth, ChevronLeft, -1)}
        <Pressable
          role="button"
          aria-expanded={view !== 'days'}
          onPress={() => setView(view === 'days' ? 'years' : 'days')}
          style={({ pressed }) => [styles.title, pressed && styles.pressed]}
        >
          <FontedText text={named(month, 'MMMM YYYY')} style={styles.month} />
          <ChevronDown size={20} color={COLORS.blue2} style={view !== 'days' && styles.turned} />
        </Pressable>
        {view === 'days' && turn(words.nextMonth, ChevronRight, 1)}
      </View>
      {view === 'days' && (
        <>
          <View aria-hidden style={styles.weekdays}>
            {Array.from({ length: 7 }, (_, index) => {
              // Picks the days of the week that holds the first, Sunday to Saturday, in the same
              // order as the grid's columns. Some may belong to the month before, but just their
              // names are used.
              const name = named(month.day(index), 'ddd');
              return <FontedText key={name} text={name} numberOfLines={1} style={styles.weekday} />;
            })}
          </View>
          <CellGrid cells={[...free, ...days]} perRow={7} />
        </>
      )}
      {view === 'months' && <CellGrid cells={months} perRow={3} />}
      {view === 'years' && (
        <ScrollView
          nestedScrollEnabled
          ref={yearList}
          onContentSizeChange={() => yearList.current?.scrollTo({ y: (rowOfYear - 2) * ROW_HEIGHT, animated: false })}
          style={styles.years}
        >
          <CellGrid cells={years} perRow={YEARS_PER_ROW} />
        </ScrollView>
      )}
    </View>
  );
}

/**
 * The minimum height adds up the head (48), the weekdays (24), six rows and the vertical padding
 * (8 + 16), so the calendar keeps its height between months of four, five or six rows. The year
 * list may fill the space of the weekdays and the six rows.
 */
const styles = StyleSheet.create({
  calendar: { paddingHorizontal: 16, paddingTop: 8, paddingBottom: 16, minHeight: 48 + 24 + 6 * ROW_HEIGHT + 24 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', minHeight: 48 },
  turn: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1, minHeight: 48, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
  month: { fontFamily: fontFamily.NotoSans.Bold, fontSize: 16, lineHeight: 24 },
  turned: { transform: [{ rotate: '180deg' }] },
  pressed: { opacity: 0.5 },
  weekdays: { flexDirection: 'row' },
  weekday: {
    flex: 1,
    textAlign: 'center',
    fontFamily: fontFamily.NotoSans.Regular,
    fontSize: 12,
    lineHeight: 24,
    color: COLORS.darkgray2,
  },
  years: { maxHeight: 24 + 6 * ROW_HEIGHT },
});
