import Check from 'lucide-react-native/icons/check';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { COLORS } from '../../base/palette';
import { FontedText } from '../FontedText/FontedText';

/** The square of both check boxes. */
export const TickBox = ({ isTicked, style }: { isTicked: boolean; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.box, style]}>{isTicked && <Check size={18} strokeWidth={3.5} color={COLORS.blue2} />}</View>
);

/** A label may be a plain text or anything drawn. */
export const labelOf = (children: ReactNode) =>
  typeof children === 'string' ? <FontedText text={children} style={styles.label} /> : children;

const styles = StyleSheet.create({
  box: {
    width: 24,
    height: 24,
    marginTop: 2,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    borderWidth: 2,
    borderColor: COLORS.darkgray2,
    backgroundColor: COLORS.white,
  },
  label: { flexShrink: 1, marginLeft: 8, fontSize: 16, lineHeight: 24 },
});
