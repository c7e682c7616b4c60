import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';

/** Page dots for a carousel. Screen readers skip them and navigate the cards instead. */
export const Dots = ({ count, active }: { count: number; active: number }) => (
  <View aria-hidden style={styles.dots}>
    {Array.from({ length: count }, (_, index) => (
      <View key={index} style={[styles.dot, index === active && styles.active]} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 6, minHeight: 8 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: COLORS.gray },
  active: { backgroundColor: COLORS.blue2 },
});
