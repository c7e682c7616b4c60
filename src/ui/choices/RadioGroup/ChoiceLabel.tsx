/*
 * Places a label beside its control and wraps bare text in the app's font, since React Native
 * cannot render a string directly in a View. An element is rendered as it is, so textStyle does
 * not reach it.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { fontFamily } from '@/base/theme/theme';
import { FontedText } from '@/ui/text/FontedText';

type Props = { children: ReactNode; style?: StyleProp<ViewStyle>; textStyle?: StyleProp<TextStyle> };

/** The label beside a radio button or check box: a string or an element. */
export const ChoiceLabel = ({ children, style, textStyle }: Props) => (
  <View style={[styles.place, style]}>
    {typeof children === 'string' || typeof children === 'number' ? (
      <FontedText text={children} style={[styles.text, textStyle]} />
    ) : (
      children
    )}
  </View>
);

/**
 * Lets a long label shrink and wrap within the row.
 */
const styles = StyleSheet.create({
  place: { flexShrink: 1, marginLeft: 8 },
  text: { fontFamily: fontFamily.NotoSans.Regular, fontSize: 16, lineHeight: 24, letterSpacing: -0.16 },
});
