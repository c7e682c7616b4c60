/*
 * Draws the heading of the fasting timetable and one row for each day passed in. Both use the same
 * row, day and time styles, which keeps their columns aligned: the day gets two of four shares of
 * the width, each time one. Wording and number format follow the current language, while the day
 * number, the date text and the test for today come from the timetable module.
 */
import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontFamily } from '@/base/theme/theme';
import type { FastingDay } from '@/services/requests/ramadan';
import { useLocalization } from '@/state/LocalizationProvider';
import { FontedText } from '@/ui/text/FontedText';
import { dateText, dayNumber, isToday } from '../timetable';

/**
 * Compares with undefined instead of testing for truth, so an instant of 0 would still be
 * formatted. A missing time becomes a dash; others appear in the device's time zone, such as "4:45
 * AM".
 */
const clock = (instant?: number) => (instant === undefined ? '–' : dayjs(instant).format('h:mm A'));

export function TableHeader() {
  const { translate } = useLocalization();
  return (
    <View style={[styles.row, styles.header]}>
      <FontedText text={translate('ramadan', 'table_title_day')} style={[styles.day, styles.bold]} />
      <FontedText text={translate('ramadan', 'table_title_sehri')} style={[styles.time, styles.bold]} />
      <FontedText text={translate('ramadan', 'table_title_iftar')} style={[styles.time, styles.bold]} />
    </View>
  );
}

/**
 * With an order, its number precedes the translated word for Ramadan. Without one, or with 0, the
 * word stands alone.
 */
export function FastingDayRow({ day }: { day: FastingDay }) {
  const { translate, language } = useLocalization();
  const ramadan = translate('ramadan', 'ramadan');
  // Decides both the row's background and the pill above the day.
  const isNow = isToday(day);
  return (
    <View style={[styles.row, isNow && styles.today]}>
      <View style={styles.day}>
        {isNow && (
          <View style={styles.pill}>
            <FontedText text={translate('ramadan', 'today')} color={COLORS.white} style={styles.pillText} />
          </View>
        )}
        <FontedText text={day.order ? `${dayNumber(day.order, language)} ${ramadan}` : ramadan} style={styles.bold} />
        <FontedText text={dateText(day, language)} color={COLORS.darkgray2} style={styles.date} />
      </View>
      <FontedText text={clock(day.event.sehriTime)} style={styles.time} />
      <FontedText text={clock(day.event.iftarTime)} style={styles.time} />
    </View>
  );
}

const { NotoSans } = fontFamily;
/**
 * The header and today styles follow row in the style arrays, so their background replaces the
 * white one; reversing the order would hide the highlight.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: COLORS.gray,
    backgroundColor: COLORS.white,
  },
  header: { backgroundColor: COLORS.lightgray },
  today: { backgroundColor: COLORS.selected },
  day: { flex: 2, alignItems: 'flex-start' },
  time: { flex: 1, textAlign: 'center', ...textStyles.regular },
  bold: textStyles.bold,
  date: textStyles.caption,
  pill: {
    marginBottom: 4,
    paddingVertical: 2,
    paddingHorizontal: 10,
    borderRadius: 12,
    backgroundColor: COLORS.purple,
  },
  pillText: { fontFamily: NotoSans.Bold, fontSize: 12, lineHeight: 17 },
});
