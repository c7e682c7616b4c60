import { StyleSheet, View } from 'react-native';
import { COLORS } from '../../base/palette';
import { HoppingDots } from '../PreLoader/HoppingDots';

/** Hides its whole parent while that loads. */
export const WebviewLoader = () => (
  <View role="progressbar" style={styles.cover}>
    <HoppingDots />
  </View>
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
