import { Pressable, type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { FontedText } from '@/ui/text/FontedText';

type Props = { text?: string; onPress?: () => void; numberOfLines?: number; textStyle?: StyleProp<TextStyle> };

/** The link at the bottom of a card; renders nothing without a text. */
export const CardLink = ({ text, onPress, numberOfLines, textStyle }: Props) =>
  text ? (
    <Pressable role="link" onPress={onPress} style={({ pressed }) => [styles.area, pressed && styles.pressed]}>
      <FontedText text={text} color={COLORS.blue2} numberOfLines={numberOfLines} style={[styles.text, textStyle]} />
    </Pressable>
  ) : null;

// Enlarges the touch target without taking space in the card.
const styles = StyleSheet.create({
  area: { alignSelf: 'flex-start', padding: 12, margin: -12 },
  pressed: { opacity: 0.5 },
  text: textStyles.bold,
});
