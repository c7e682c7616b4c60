import { Pressable, StyleSheet } from 'react-native';
import { pngSource } from '@/base/images';
import { openTarget } from '@/features/home/DashBoard/openTarget';
import type { BestDealItem } from '@/services/requests/homeDashboard';
import { cardSurface } from '@/ui/cards/cardStyle';
import { Picture } from '@/ui/photos/Picture';

type Props = {
  deal: BestDealItem;
  /** The accessibility label, because a deal is only an image. */
  label: string;
  showPage: (address: string) => void;
};

/** Fills its container's width. The images are square, with text up to the edge. */
export const Deal = ({ deal, label, showPage }: Props) => (
  <Pressable
    role="button"
    aria-label={label}
    onPress={() => openTarget(deal.urlType, deal, showPage)}
    style={({ pressed }) => [styles.card, pressed && { opacity: 0.7 }]}
  >
    <Picture source={pngSource(deal.image)} contentFit="contain" style={styles.picture} />
  </Pressable>
);

const styles = StyleSheet.create({
  card: { ...cardSurface, aspectRatio: 1 },
  picture: { flex: 1, borderRadius: cardSurface.borderRadius },
});
