/*
 * Shows a small "new" label in the app's language, for use in headings and on tiles.
 */
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { fontFamily } from '@/base/theme/theme';
import { useOwnTexts } from '@/state/hooks/useOwnTexts';
import { FontedText } from '@/ui/text/FontedText';

export function NewBadge() {
  // Both texts live here, so the badge needs no entry in the shared translations.
  const text = useOwnTexts({ en: 'NEW', bd: 'নতুন' });
  return (
    <View style={styles.badge}>
      <FontedText text={text} color={COLORS.white} style={styles.text} />
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { paddingHorizontal: 6, borderRadius: 8, backgroundColor: COLORS.berry },
  text: { fontFamily: fontFamily.NotoSans.Bold, fontSize: 10, lineHeight: 16 },
});
