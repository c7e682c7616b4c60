/*
 * Draws a thin horizontal progress bar with an optional title above it. The fill's width is the
 * given percentage of the track, and a missing percentage fills the track completely.
 */
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { FontedText } from '@/ui/text/FontedText';

type Props = {
  /** For example "37.5%". The fill never overflows the bar. */
  percentage?: `${number}%`;
  title?: string;
};

export const CustomBar = ({ percentage = '100%', title }: Props) => (
  <View>
    {title && <FontedText text={title} style={styles.title} />}
    <View style={styles.track}>
      <View style={[styles.bar, { width: percentage }]} />
    </View>
  </View>
);

/**
 * In the track's column layout, `flex: 1` stretches the fill's height, not its width.
 */
const styles = StyleSheet.create({
  title: { fontSize: 16, marginBottom: 16 },
  track: { height: 6, borderRadius: 5, overflow: 'hidden', backgroundColor: COLORS.lightgray },
  bar: { flex: 1, borderRadius: 5, backgroundColor: COLORS.yellow },
});
