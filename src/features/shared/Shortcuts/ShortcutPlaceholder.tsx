/*
 * Mimics a shortcut tile with a circle of the same size, 60, and a bar for the title; at 25%
 * width, four fill a row.
 */
import { StyleSheet, View } from 'react-native';
import { Skeleton } from '@/ui/feedback/Skeleton';

/** A loading skeleton for a service tile. */
export const ShortcutPlaceholder = () => (
  <View style={styles.tile}>
    <Skeleton style={styles.circle} />
    <Skeleton style={styles.line} />
  </View>
);

const styles = StyleSheet.create({
  tile: { width: '25%', alignItems: 'center', gap: 8 },
  circle: { width: 60, height: 60, borderRadius: 30 },
  line: { width: 52, height: 12 },
});
