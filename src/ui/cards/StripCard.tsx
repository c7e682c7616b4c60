import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { COLORS } from '@/base/theme/palette';

type Props = {
  colors?: readonly [string, string];
  hasStrip?: boolean;
  stripWidth?: number;
  isSelected?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  panelStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** A white panel with a coloured strip for its left edge. */
export const StripCard = ({
  colors = [COLORS.dot3, COLORS.blue1],
  hasStrip = true,
  stripWidth = 8,
  isSelected = false,
  containerStyle,
  panelStyle,
  children,
}: Props) => (
  <View style={[styles.card, containerStyle]}>
    {hasStrip && <LinearGradient colors={colors} style={{ width: stripWidth }} />}
    <View style={[styles.panel, !hasStrip && styles.rounded, isSelected && styles.selected, panelStyle]}>
      {children}
    </View>
  </View>
);

// The border is always there, so that selecting moves nothing. The strip stands in for its left side.
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    overflow: 'hidden',
    borderRadius: 8,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.12)',
  },
  panel: {
    flex: 1,
    justifyContent: 'center',
    padding: 14,
    backgroundColor: COLORS.white,
    borderTopRightRadius: 8,
    borderBottomRightRadius: 8,
    borderWidth: 2,
    borderLeftWidth: 0,
    borderColor: COLORS.white,
  },
  rounded: { borderRadius: 8 },
  selected: { backgroundColor: COLORS.selected, borderColor: COLORS.blue2 },
});
