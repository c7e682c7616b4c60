/*
 * Draws a text link that dims while it is pressed and leaves the action to the caller.
 */
import { Pressable, StyleSheet } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { fontFamily, fontSizes } from '@/base/theme/theme';
import { FontedText } from '@/ui/text/FontedText';

export const LinkCustom = ({ text, onPress }: { text: string; onPress?: () => void }) => (
  <Pressable role="link" onPress={onPress} style={({ pressed }) => [styles.area, pressed && { opacity: 0.5 }]}>
    <FontedText text={text} style={styles.text} />
  </Pressable>
);

/**
 * The minimum height enlarges the touch area beyond the 20 high text line, and flexShrink lets a
 * long text wrap when the link shares a row.
 */
const styles = StyleSheet.create({
  area: { flexShrink: 1, minHeight: 44, justifyContent: 'center', paddingLeft: 8 },
  text: {
    fontFamily: fontFamily.NotoSans.SemiBold,
    fontSize: fontSizes.secondary,
    lineHeight: 20,
    color: COLORS.blue2,
  },
});
