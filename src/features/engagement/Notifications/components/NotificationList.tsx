/*
 * Draws one pressable row with a title, a body and a date, and marks an unread one with a red dot
 * and a bold title. The row keeps no state: its texts and read status come from the props, and a
 * press only calls back. Because the dot says "unread" by colour alone, the word is added to the
 * accessibility labels.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontFamily } from '@/base/theme/theme';
import { labelInBrowser, labelOnPhones } from '@/platform/accessibility';
import { useOwnTexts } from '@/state/hooks/useOwnTexts';
import { FontedText } from '@/ui/text/FontedText';

type Props = {
  title?: string;
  /** Truncated to one line. */
  body: string;
  date: string;
  /**
   * Defaults to true, so a notification without a status looks read.
   */
  read?: boolean;
  onPress: () => void;
};

/** A row of the notification centre. */
export function NotificationList({ title, body, date, read = true, onPress }: Props) {
  const unread = useOwnTexts({ en: 'Unread', bd: 'অপঠিত' });
  // The filter drops false and empty parts before joining: an unread "Offer" with the body "Save
  // now" and no date gives "Unread, Offer, Save now".
  return (
    <Pressable
      role="button"
      {...labelOnPhones([!read && unread, title, body, date].filter(Boolean).join(', '))}
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <View style={styles.headline}>
        {!read && <View {...labelInBrowser(unread)} style={styles.dot} />}
        <FontedText text={title} numberOfLines={2} style={[styles.title, !read && styles.unread]} />
      </View>
      <FontedText text={body} numberOfLines={2} style={styles.body} />
      <FontedText text={date} color={COLORS.darkgray2} style={styles.date} />
    </Pressable>
  );
}

const { NotoSans } = fontFamily;
const styles = StyleSheet.create({
  row: {
    paddingHorizontal: 16,
    paddingVertical: 14,
    gap: 4,
    borderBottomWidth: 1,
    borderBottomColor: COLORS.gray,
  },
  pressed: { backgroundColor: COLORS.selected },
  headline: { flexDirection: 'row', gap: 8 },
  dot: { width: 8, height: 8, marginTop: 8, borderRadius: 4, backgroundColor: COLORS.red },
  title: { flexShrink: 1, ...textStyles.large },
  unread: { fontFamily: NotoSans.Bold },
  body: textStyles.regular,
  date: textStyles.caption,
});
