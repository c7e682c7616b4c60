import ChevronRight from 'lucide-react-native/icons/chevron-right';
import CirclePlus from 'lucide-react-native/icons/circle-plus';
import { Pressable, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { cardSurface } from '@/ui/cards/cardStyle';
import { FontedText } from '@/ui/text/FontedText';

type Props = {
  /** The row that adds a counter. */
  flag?: boolean;
  title?: string;
  description?: string;
  count?: number;
  onPress?: () => void;
};

/** A row of the counters' list. */
export const Card = ({ flag = false, title, description, count = 0, onPress }: Props) => (
  <Pressable role="button" onPress={onPress} style={({ pressed }) => [styles.card, pressed && { opacity: 0.6 }]}>
    {flag ? (
      <>
        <CirclePlus size={24} color={COLORS.blue2} />
        <FontedText text={title} color={COLORS.blue2} style={[styles.texts, styles.bold]} />
      </>
    ) : (
      <>
        <View style={styles.texts}>
          <FontedText text={title} numberOfLines={2} style={styles.bold} />
          <FontedText text={description} color={COLORS.darkgray2} style={styles.date} />
        </View>
        <FontedText text={count} style={[styles.bold, styles.count]} />
        <ChevronRight size={24} color={COLORS.blue2} />
      </>
    )}
  </Pressable>
);

const styles = StyleSheet.create({
  card: { ...cardSurface, flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 96, padding: 16 },
  texts: { flex: 1 },
  bold: textStyles.largeBold,
  date: textStyles.caption,
  count: { fontSize: 19, lineHeight: 26 },
});
