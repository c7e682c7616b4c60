import { Pressable, type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { FontedText } from '@/ui/text/FontedText';

type Props = { text?: string; onPress?: () => void; numberOfLines?: number; textStyle?: StyleProp<TextStyle> };

/** The text at the foot of a card that leads on; without a text there is none. */
export const CardLink = ({ text, onPress, numberOfLines, textStyle }: Props) =>
  text ? (
    <Pressable role="link" onPress={onPress} style={({ pressed }) => [styles.area, pressed && styles.pressed]}>
      <FontedText text={text} color={COLORS.blue2} numberOfLines={numberOfLines} style={[styles.text, textStyle]} />
    </Pressable>
  ) : null;

// Large enough for a finger without taking that room from the card.
const styles = StyleSheet.create({
  area: { alignSelf: 'flex-start', padding: 12, margin: -12 },
  pressed: { opacity: 0.5 },
  text: textStyles.bold,
});
