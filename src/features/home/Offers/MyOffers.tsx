import type { StyleProp, ViewStyle } from 'react-native';
import { whileBusy } from '@/base/whileBusy';
import { OfferCategoryCard } from '@/features/vitalis/MyOffer/OfferCategoryCard';
import { saveVendorVisitedLog } from '@/services/requests/healthMart';
import type { OfferCategory } from '@/services/requests/homeDashboard';
import { useAuth } from '@/state/AuthProvider';
import { useSetLoading } from '@/state/LoaderProvider';
import { useLocalization } from '@/state/LocalizationProvider';
import { open } from '@/state/navigation';
import { CardCarousel } from '@/ui/cards/CardCarousel/CardCarousel';

type Props = {
  data: OfferCategory[];
  /** The number of categories per pagination dot. */
  len?: number;
  style?: StyleProp<ViewStyle>;
};

/** What partners offer to members, by category. */
export function MyOffers({ data, len = 3, style }: Props) {
  const { profile } = useAuth();
  const { translate } = useLocalization();
  const setLoading = useSetLoading();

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
      renderCard={(category) => <OfferCategoryCard category={category} onPress={() => openCategory(category)} />}
      cardWidth={130}
      gap={12}
      snapEvery={150}
      cardsPerDot={len}
      style={style}
    />
  );
}
