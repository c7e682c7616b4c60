/*
 * Renders one answer as a full-width row that reports a tap at once, with no selected state of its
 * own.
 */
import { Pressable, StyleSheet } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { fontStyles } from '@/base/theme/theme';
import { Picture, type PictureProps } from '@/ui/photos/Picture';
import { FontedText } from '@/ui/text/FontedText';

/**
 * Without an `icon` no space is reserved, so the text starts at the left edge. Surrounding spaces
 * in `text` are trimmed for display only.
 */
type Props = { text: string; icon?: PictureProps['source']; onPress: () => void };

/** An answer option; a tap submits it. */
export const AnswerRow = ({ text, icon, onPress }: Props) => (
  <Pressable role="button" onPress={onPress} style={({ pressed }) => [styles.row, pressed && styles.pressed]}>
    {icon ? <Picture source={icon} contentFit="contain" style={styles.icon} /> : null}
    <FontedText text={text.trim()} style={styles.text} />
  </Pressable>
);

/**
 * `flex: 1` makes long answers wrap beside the icon, and the row then grows beyond its minimum
 * height.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 60,
    marginHorizontal: 16,
    paddingVertical: 16,
    borderBottomWidth: 1,
    borderColor: COLORS.gray,
  },
  pressed: { opacity: 0.5 },
  icon: { width: 28, height: 28 },
  text: { ...fontStyles.body, flex: 1, lineHeight: 24 },
});
