/*
 * Draws a rounded choice button whose filled look and checked state both follow `isActive`. It
 * keeps no state, so the caller decides what a press changes and whether other pills are cleared.
 */
import { Pressable, StyleSheet } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontFamily } from '@/base/theme/theme';
import { FontedText } from '@/ui/text/FontedText';

type Props = {
  text: string;
  isActive: boolean;
  /** Radios allow one active pill, check boxes any number. */
  role?: 'radio' | 'checkbox';
  onPress: () => void;
};

/**
 * The touch area is extended by 4 above and below, so a pill of the minimum height can be hit over
 * 36 + 4 + 4 = 44, matching its minimum width.
 */
export const CustomPill = ({ text, isActive, role = 'radio', onPress }: Props) => (
  <Pressable
    role={role}
    aria-checked={isActive}
    hitSlop={{ top: 4, bottom: 4 }}
    onPress={onPress}
    style={({ pressed }) => [styles.pill, isActive && styles.active, pressed && { opacity: 0.7 }]}
  >
    <FontedText
      text={text}
      color={isActive ? COLORS.white : COLORS.darkestgray}
      style={[styles.text, isActive && styles.bold]}
    />
  </Pressable>
);

const { NotoSans } = fontFamily;
/**
 * The radius is half the minimum height, which makes the ends half circles. The active border
 * takes the fill's colour instead of being dropped, so the pill keeps its size.
 */
const styles = StyleSheet.create({
  pill: {
    justifyContent: 'center',
    minWidth: 44,
    minHeight: 36,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: COLORS.mediumgray,
    borderRadius: 18,
  },
  active: { backgroundColor: COLORS.blue2, borderColor: COLORS.blue2 },
  text: { ...textStyles.regular, textAlign: 'center' },
  bold: { fontFamily: NotoSans.Bold },
});
