/*
 * Dims the parent with a translucent layer and centres a white card with the hopping dots on it.
 * `LoadingArea` is the layer itself, so the label covers the whole overlay.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { HoppingDots } from './HoppingDots';
import { LoadingArea } from './LoadingArea';

/** Covers its whole parent, which cannot be touched meanwhile. */
export function PreLoader() {
  const { width } = useWindowDimensions();
  // A window 400 wide gives a card of 100 by 100 with corners of 12.
  const side = width * 0.25;
  return (
    <LoadingArea style={styles.backdrop}>
      <View style={[styles.card, { width: side, height: side, borderRadius: width * 0.03 }]}>
        <HoppingDots />
      </View>
    </LoadingArea>
  );
}

const styles = StyleSheet.create({
  backdrop: {
    ...StyleSheet.absoluteFill,
    zIndex: 1000,
    backgroundColor: '#00000099',
    alignItems: 'center',
    justifyContent: 'center',
  },
  card: { backgroundColor: COLORS.white, alignItems: 'center', justifyContent: 'center' },
});
