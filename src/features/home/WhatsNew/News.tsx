import { Pressable, StyleSheet } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { fontFamily } from '@/base/theme/theme';
import type { WhatsNewItem } from '@/services/requests/homeDashboard';
import { useLocalization } from '@/state/LocalizationProvider';
import { Picture } from '@/ui/photos/Picture';
import { FontedText } from '@/ui/text/FontedText';

/** An image with a caption; it fills its container's width. */
export function News({ item, onPress }: { item: WhatsNewItem; onPress: () => void }) {
  const isBangla = useLocalization().language === 'bd';
  return (
    <Pressable role="button" onPress={onPress} style={({ pressed }) => pressed && { opacity: 0.7 }}>
      <Picture source={item.image || undefined} contentFit="contain" style={styles.picture} />
      <FontedText text={(isBangla && item.summaryInBd) || item.summary} style={styles.summary} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  picture: { aspectRatio: 200 / 130, borderRadius: 8 },
  summary: {
    marginTop: 8,
    color: COLORS.darkgray2,
    fontFamily: fontFamily.NotoSans.Regular,
    fontSize: 14,
    lineHeight: 19,
  },
});
