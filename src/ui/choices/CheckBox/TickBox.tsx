/*
 * Draws the square and, when ticked, the check mark; presses and state belong to the component
 * around it. `style` comes last, so callers can recolour the border and fill for their own states.
 */
import Check from 'lucide-react-native/icons/check';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { COLORS } from '@/base/theme/palette';

/** The square of both check boxes. */
export const TickBox = ({ isTicked, style }: { isTicked: boolean; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.box, style]}>{isTicked && <Check size={18} strokeWidth={3.5} color={COLORS.blue2} />}</View>
);

/**
 * The border counts towards the 24, which leaves 20 for the mark of 18. A border of 3 still leaves
 * exactly 18.
 */
const styles = StyleSheet.create({
  box: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    borderWidth: 2,
    borderColor: COLORS.darkgray2,
    backgroundColor: COLORS.white,
  },
});
