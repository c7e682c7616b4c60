import { Image } from 'expo-image';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { pngSource } from '../../../base/images';
import { COLORS } from '../../../base/palette';
import { fontFamily } from '../../../base/theme';
import { whileBusy } from '../../../base/whileBusy';
import { saveVendorVisitedLog } from '../../../services/requests/healthMart';
import type { OfferCategory } from '../../../services/requests/homeDashboard';
import { useAuth } from '../../../state/AuthProvider';
import { useLoader } from '../../../state/LoaderProvider';
import { useLocalization } from '../../../state/LocalizationProvider';
import { open } from '../../../state/navigation';
import { CardCarousel } from '../../../ui/CardCarousel/CardCarousel';
import { cardSurface } from '../../../ui/cardStyle';
import { FontedText } from '../../../ui/FontedText/FontedText';

type Props = {
  data: OfferCategory[];
  /** Every so many categories share a dot. */
  len?: number;
  style?: StyleProp<ViewStyle>;
};

/** What partners offer to members, by category. */
export function MyOffers({ data, len = 3, style }: Props) {
  const { profile } = useAuth();
  const { translate } = useLocalization();
  const { setLoading } = useLoader();

  function openCategory({ id, title }: OfferCategory) {
    const visit = { uuid: profile?.uuid, vendorId: id, category: 'category' };
    whileBusy(setLoading, () => saveVendorVisitedLog(visit)).catch(() => {}); // the visit is not counted
    open('VendorList', { categoryId: id, categoryTitle: title });
  }
  return (
    <CardCarousel
      title={translate('dashboard', 'my_offers')}
      isCounted={false}
      link="words"
      onPressNext={() => open('MyOffer')}
      data={data}
      keyOf={({ id }) => id}
      renderCard={(category) => <Category category={category} onPress={() => openCategory(category)} />}
      cardWidth={130}
      gap={12}
      snapEvery={150}
      cardsPerDot={len}
      style={style}
    />
  );
}

const Category = ({ category, onPress }: { category: OfferCategory; onPress: () => void }) => (
  <Pressable
    role="button"
    onPress={onPress}
    style={({ pressed }) => [styles.card, pressed && { backgroundColor: COLORS.selected }]}
  >
    <Image source={pngSource(category.imageFile)} contentFit="contain" style={styles.logo} />
    <FontedText text={category.title} numberOfLines={2} style={styles.title} />
    {category.description ? (
      <View style={styles.badge}>
        <FontedText text={category.description} color={COLORS.white} style={styles.offer} />
      </View>
    ) : null}
  </Pressable>
);

const { NotoSans } = fontFamily;
const styles = StyleSheet.create({
  card: { ...cardSurface, minHeight: 150, alignItems: 'center', justifyContent: 'space-between', gap: 8, padding: 12 },
  logo: { width: 32, height: 32 },
  title: { fontFamily: NotoSans.Bold, fontSize: 14, lineHeight: 19, textAlign: 'center' },
  badge: { paddingHorizontal: 10, paddingVertical: 3, borderRadius: 12, backgroundColor: COLORS.berry },
  offer: { fontFamily: NotoSans.Bold, fontSize: 11, lineHeight: 16, textAlign: 'center' },
});
