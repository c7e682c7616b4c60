/*
 * Draws shares as coloured segments side by side on a rounded grey track. Each segment's width is
 * its share put through `percent`, so the track shows through wherever the shares add up to less
 * than 100. The helper and the segment type are exported, so that a list under the bar can print
 * the same shares in the same format.
 */
import { type DimensionValue, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { FontedText } from '@/ui/text/FontedText';

/**
 * `id` is the React key, so it must be unique within one bar. A missing `percentage` counts as 0
 * and gives a width of "0%".
 */
export type ProgressSegment = { id: number; name?: string; percentage?: number | string; color: string };

/** 40 and "40" become "40%"; a string with its own unit is unchanged. */
export const percent = (share: ProgressSegment['percentage']) =>
  `${share ?? 0}`.replace(/^\d+(\.\d+)?$/, (number) => `${number}%`);

type Props = {
  persent_data?: ProgressSegment[];
  /**
   * Also the font size of the percentages shown inside the bar.
   */
  height?: number;
  /** Shows the percentages inside the bar. */
  placeholder?: boolean;
};

/** A segmented bar of shares. The unassigned rest is grey. */
export const CustomProgressBar = ({ persent_data = [], height = 8, placeholder = false }: Props) => (
  <View aria-hidden style={[styles.track, { height }]}>
    {persent_data.map(({ id, percentage, color }, index) => (
      <View
        key={id}
        style={[
          { width: percent(percentage) as DimensionValue, height, backgroundColor: color },
          index < persent_data.length - 1 && styles.parted,
          styles.segment,
        ]}
      >
        {placeholder && <FontedText text={percentage} color={COLORS.black} fontSize={height} />}
      </View>
    ))}
  </View>
);

/**
 * `overflow: 'hidden'` cuts the outer segments to the track's rounded corners.
 */
const styles = StyleSheet.create({
  track: {
    flexDirection: 'row',
    marginVertical: 10,
    borderRadius: 5,
    overflow: 'hidden',
    backgroundColor: COLORS.gray,
  },
  segment: { alignItems: 'center', justifyContent: 'center' },
  parted: { borderRightWidth: 2, borderRightColor: COLORS.white },
});
