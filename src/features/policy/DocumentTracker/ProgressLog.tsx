/*
 * Draws a vertical timeline in the order the entries arrive, without sorting them. Each entry is a
 * row: a rail with a dot and a connecting line on one side, its texts and the optional action on
 * the other. Position alone decides the look, so the first dot is large, later dots are small and
 * the last row has no line.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { FontedText } from '@/ui/text/FontedText';
import type { ProgressLogEntry } from './progress';

type Props = {
  /**
   * Must already be newest first, as progressLog returns it. Title plus description is the React
   * key, so no two entries may share both.
   */
  entries: ProgressLogEntry[];
  /** The colour of the line below an entry; grey by default. */
  lineColors?: Record<string, string>;
  /** Renders an entry's action. */
  renderAction?: (entry: ProgressLogEntry) => ReactNode;
};

/** A timeline with the newest entry highlighted. */
export const ProgressLog = ({ entries, lineColors = {}, renderAction }: Props) => (
  <View>
    {entries.map((entry, index) => {
      const { title, description, date } = entry;
      // With three entries, rows 0 and 1 get a line and space below; row 2 gets neither.
      const isLast = index === entries.length - 1;
      return (
        <View key={title + description} style={styles.entry}>
          <View style={styles.rail}>
            <View style={[styles.dot, index > 0 && styles.older]} />
            {!isLast && <View style={[styles.line, { backgroundColor: lineColors[title] ?? COLORS.gray }]} />}
          </View>
          <View style={[styles.texts, !isLast && styles.spaced]}>
            {!!title && <FontedText text={title} style={styles.title} />}
            <FontedText text={description} style={styles.text} />
            {!!date && <FontedText text={date} color={COLORS.darkgray2} style={styles.date} />}
            {renderAction?.(entry)}
          </View>
        </View>
      );
    })}
  </View>
);

/**
 * Both dot sizes share a centre: 5 + 12 / 2 and 7 + 8 / 2 are both 11 from the top. The space
 * between entries is padding inside the texts, so the row grows with it and the line spans the
 * gap.
 */
const styles = StyleSheet.create({
  entry: { flexDirection: 'row', gap: 12 },
  rail: { width: 12, alignItems: 'center' },
  dot: { width: 12, height: 12, marginTop: 5, borderRadius: 6, backgroundColor: COLORS.black },
  older: { width: 8, height: 8, marginTop: 7 },
  line: { flex: 1, width: 3, marginTop: 4 },
  texts: { flex: 1, gap: 2 },
  spaced: { paddingBottom: 20 },
  title: textStyles.largeBold,
  text: textStyles.regular,
  date: textStyles.caption,
});
