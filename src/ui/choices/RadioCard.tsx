/*
 * Draws a radio option as a card: a narrow gradient strip on the left and a pressable area with
 * any content on the right. Selection comes from the group through useOption and shows twice, in
 * the ring and in the card's border and background. The ring is also what shows the pressed and
 * error states.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { useOption } from './RadioGroup/RadioGroup';
import { Ring } from './RadioGroup/Ring';

type Props = {
  value?: unknown;
  /** The accessibility label, when the content does not say it in a few words. */
  'aria-label'?: string;
  testID?: string;
  contentContainerStyle?: StyleProp<ViewStyle>;
  gradientStyles?: StyleProp<ViewStyle>;
  /**
   * Without the ring the card still shows that it is selected, but no longer that it is pressed or
   * in error.
   */
  showRadioCircle?: boolean;
  children?: ReactNode;
};

/**
 * The rest holds the label and test ID. It is spread before the role, checked state and handler,
 * so it cannot replace them.
 */
export function RadioCard({
  value = '',
  contentContainerStyle,
  gradientStyles,
  showRadioCircle = true,
  children,
  ...rest
}: Props) {
  const { isSelected, isError, select } = useOption(value);
  return (
    <View style={styles.card}>
      <LinearGradient colors={[COLORS.dot3, COLORS.blue1]} style={[styles.strip, gradientStyles]} />
      <Pressable
        {...rest}
        role="radio"
        aria-checked={isSelected}
        onPress={select}
        style={[styles.content, isSelected && styles.selected, contentContainerStyle]}
      >
        {({ pressed }) => (
          <>
            {showRadioCircle && <Ring isSelected={isSelected} isPressed={pressed} isError={isError} />}
            <View style={styles.children}>{children}</View>
          </>
        )}
      </Pressable>
    </View>
  );
}

/**
 * The border is 2 wide in both states and only changes colour, so selecting a card does not shift
 * its content.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', borderRadius: 8, boxShadow: `0 0 8px ${COLORS.darkgray}33` },
  strip: { width: 8, borderTopLeftRadius: 8, borderBottomLeftRadius: 8 },
  content: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'flex-start',
    paddingVertical: 20,
    paddingHorizontal: 15,
    borderTopRightRadius: 8,
    borderBottomRightRadius: 8,
    borderWidth: 2,
    borderLeftWidth: 0,
    borderColor: COLORS.white,
    backgroundColor: COLORS.white,
  },
  selected: { borderColor: COLORS.blue2, backgroundColor: COLORS.selected },
  children: { flex: 1, paddingHorizontal: 15 },
});
