/*
 * Centres the hopping dots on an opaque white layer, so nothing of the parent shows through while
 * it loads. `LoadingArea` gives the layer its accessibility label and role.
 */
import { StyleSheet } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { HoppingDots } from './PreLoader/HoppingDots';
import { LoadingArea } from './PreLoader/LoadingArea';

/** Hides its whole parent while that loads. */
export const WebviewLoader = () => (
  <LoadingArea style={styles.cover}>
    <HoppingDots />
  </LoadingArea>
);

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    zIndex: 1000,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.white,
  },
});
