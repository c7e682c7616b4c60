import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { pngSource } from '@/base/images';
import { COLORS } from '@/base/theme/palette';
import { fontFamily } from '@/base/theme/theme';
import type { OfferCategory } from '@/services/requests/homeDashboard';
import { cardSurface } from '@/ui/cards/cardStyle';
import { Picture } from '@/ui/photos/Picture';
import { FontedText } from '@/ui/text/FontedText';
import { OfferBadge } from './components/OfferBadge';

type Props = { category: OfferCategory; onPress: () => void; style?: StyleProp<ViewStyle> };

export const OfferCategoryCard = ({ category, onPress, style }: Props) => (
  <Pressable
    role="button"
    onPress={onPress}
    style={({ pressed }) => [styles.card, style, pressed && { backgroundColor: COLORS.selected }]}
  >
    <Picture source={pngSource(category.imageFile)} contentFit="contain" style={styles.logo} />
    <FontedText text={category.title} numberOfLines={2} style={styles.title} />
    <OfferBadge text={category.description} />
  </Pressable>
);

const styles = StyleSheet.create({
  card: { ...cardSurface, minHeight: 150, alignItems: 'center', justifyContent: 'space-between', gap: 8, padding: 12 },
  logo: { width: 32, height: 32 },
  title: { fontFamily: fontFamily.NotoSans.Bold, fontSize: 14, lineHeight: 19, textAlign: 'center' },
});
