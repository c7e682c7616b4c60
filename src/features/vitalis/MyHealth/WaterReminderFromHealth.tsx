/*
 * Shows the water drunk today, the goal and a progress bar on a card that opens the entry's own
 * URL when pressed. All values come ready from the item; nothing is calculated here. With a
 * consumption of 1200, a goal of 2000 and a `persentage` of 60, it reads "1200 / 2000 ml" over a
 * bar filled to 60%.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { Pressable, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontFamily } from '@/base/theme/theme';
import { images } from '@/features/shared/Images/images';
import { open } from '@/state/navigation';
import { style } from '@/ui/cards/cardStyle';
import { Picture } from '@/ui/photos/Picture';
import { FontedText } from '@/ui/text/FontedText';
import { CustomBar } from './CustomBar';
import type { WaterCardItem } from './waterCard';

/** Today's water intake against the goal. */
export const WaterReminderFromHealth = ({ item }: { item: WaterCardItem }) => (
  <Pressable
    role="button"
    onPress={() => open(item.url)}
    style={({ pressed }) => [style.cardContainer, styles.card, pressed && { backgroundColor: COLORS.selected }]}
  >
    <View style={styles.row}>
      <Picture source={images.Drop} contentFit="contain" style={styles.drop} />
      <FontedText text={item.title} style={styles.title} />
      <ChevronRight size={24} color={COLORS.blue2} />
    </View>
    <View style={styles.row}>
      <FontedText text={item.consumption} style={styles.drunk} />
      <FontedText text={` / ${item.waterGoal} ml`} style={styles.goal} />
    </View>
    <CustomBar percentage={`${item.persentage}%`} />
  </Pressable>
);

/**
 * The large figure gets its bold face from the font family, not from a `fontWeight`.
 */
const { NotoSans } = fontFamily;
/**
 * Rows align on the baseline so that the 25-point figure and the smaller goal sit on one line; the
 * drop and the title opt out and centre themselves. Properties after a spread win, so the goal's
 * grey replaces any colour in `textStyles.bold`.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'column', justifyContent: 'space-between' },
  row: { flexDirection: 'row', alignItems: 'baseline' },
  drop: { width: 24, height: 24, marginRight: 8, alignSelf: 'center' },
  title: { flex: 1, ...textStyles.largeBold, alignSelf: 'center' },
  drunk: { fontFamily: NotoSans.Bold, fontSize: 25, lineHeight: 32 },
  goal: { ...textStyles.bold, color: COLORS.darkgray2 },
});
