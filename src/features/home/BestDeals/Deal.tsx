import { Pressable, StyleSheet } from 'react-native';
import { pngSource } from '@/base/images';
import { openTarget } from '@/features/home/DashBoard/openTarget';
import type { BestDealItem } from '@/services/requests/homeDashboard';
import { cardSurface } from '@/ui/cards/cardStyle';
import { Picture } from '@/ui/photos/Picture';

type Props = {
  deal: BestDealItem;
  /** A deal is a picture only: what a screen reader says for it. */
  label: string;
  showPage: (address: string) => void;
};

/** As wide as its place. The pictures are square, with texts up to the edge. */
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
