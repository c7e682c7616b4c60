import { Image, type ImageProps } from 'expo-image';
import { Pressable, StyleSheet } from 'react-native';
import { pngSource } from '../../../../base/images';
import type { BestDealItem } from '../../../../services/requests/homeDashboard';
import { cardSurface } from '../../../../ui/cardStyle';
import { openTarget } from '../../DashBoard/openTarget';

type Props = {
  deal: BestDealItem;
  /** A deal is a picture only: what a screen reader says for it. */
  label: string;
  contentFit: ImageProps['contentFit'];
  showPage: (address: string) => void;
};

export const Deal = ({ deal, label, contentFit, showPage }: Props) => (
  <Pressable
    role="button"
    aria-label={label}
    onPress={() => openTarget(deal.urlType, deal, showPage)}
    style={({ pressed }) => [styles.card, pressed && { opacity: 0.7 }]}
  >
    <Image source={pngSource(deal.image)} contentFit={contentFit} style={styles.picture} />
  </Pressable>
);

const styles = StyleSheet.create({
  card: { ...cardSurface, height: 150 },
  picture: { flex: 1, borderRadius: cardSurface.borderRadius },
});
