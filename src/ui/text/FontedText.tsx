/*
 * Renders text in one flattened style, whose font `faceFor` settles from both the text and that
 * style.
 */
import { type StyleProp, StyleSheet, Text, type TextProps, type TextStyle } from 'react-native';
import { faceFor } from '@/base/theme/face';
import { COLORS } from '@/base/theme/palette';

type Props = Pick<
  TextProps,
  'numberOfLines' | 'maxFontSizeMultiplier' | 'testID' | 'role' | 'aria-live' | 'onLayout'
> & {
  /**
   * Null and undefined show nothing, while the number 0 is shown.
   */
  text: string | number | null | undefined;
  fontSize?: number;
  fontFamily?: string;
  color?: string;
  style?: StyleProp<TextStyle>;
  /** Applied last. */
  customTextStyle?: StyleProp<TextStyle>;
  onTextPress?: () => void;
};

export function FontedText({
  text,
  fontSize,
  fontFamily,
  color = COLORS.darkestgray,
  style,
  customTextStyle,
  onTextPress,
  ...rest
}: Props) {
  // Later entries win: `style` overrides the single font and colour props.
  const flat = StyleSheet.flatten([{ fontSize, fontFamily, color }, style, customTextStyle]) as TextStyle;
  return (
    <Text role={onTextPress && 'link'} {...rest} onPress={onTextPress} style={faceFor(`${text}`, flat)}>
      {text}
    </Text>
  );
}
