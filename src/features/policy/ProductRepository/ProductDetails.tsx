/*
 * Shows a product page made of three sections that each load their own data from the same product
 * id: the overview, the riders and the suggestions. Only the overview reports a failure; the other
 * two then show nothing. The scroll view is keyed by the id, so a new id in the route remounts the
 * sections, restarts their loads and brings the page back to the top.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import { ScrollView, StatusBar, StyleSheet, View } from 'react-native';
import { listKey } from '@/base/listKey';
import { COLORS } from '@/base/theme/palette';
import { fontStyles } from '@/base/theme/theme';
import { CONSULT, consult } from '@/features/shared/Products/ProductCard';
import { ProductRepository } from '@/features/shared/Products/ProductRepository';
import { getProductRiders, getProductSuggestion, type Product } from '@/services/requests/products';
import { useQuietLoad } from '@/state/hooks/useLoad';
import { CarouselPlaceholder } from '@/ui/cards/CardCarousel/CarouselPlaceholder';
import { Skeleton } from '@/ui/feedback/Skeleton';
import { ToastPopup } from '@/ui/feedback/ToastPopup';
import { BottomBar } from '@/ui/pages/BottomBar';
import { useInsets } from '@/ui/pages/useInsets';
import { ModalWithWebview } from '@/ui/sheets/ModalWithWebview/ModalWithWebview';
import { useWebPage } from '@/ui/sheets/ModalWithWebview/useWebPage';
import { FontedText } from '@/ui/text/FontedText';
import { NoProduct, ProductOverview } from './components/ProductOverview';
import { RiderCard } from './components/RiderCard';

type Props = StaticScreenProps<{ productId?: Product['id'] } | undefined>;

/** One product. Tapping a rider or a suggestion replaces it on this screen. */
export default function ProductDetails({ route }: Props): React.JSX.Element {
  // Tested against undefined below, so an id of 0 still counts as a product. Without an id no
  // section mounts and NoProduct stands in.
  const productId = route.params?.productId;
  const { show, sheet } = useWebPage();
  const { top } = useInsets();
  // The dark strip comes after the scroll view so that it is painted over the content passing
  // beneath it. The modal stays outside the keyed scroll view, so a change of product does not
  // remount it, while `show` reaches the overview as showPage.
  return (
    <View style={styles.page}>
      <StatusBar barStyle="light-content" />
      <ScrollView key={productId} contentContainerStyle={styles.content}>
        {productId === undefined ? (
          <NoProduct />
        ) : (
          <>
            <ProductOverview productId={productId} showPage={show} />
            <Riders productId={productId} />
            <Suggestions productId={productId} />
          </>
        )}
      </ScrollView>
      <View style={[styles.statusBar, { height: top }]} />
      <BottomBar text={CONSULT} onPress={consult} />
      <ModalWithWebview {...sheet} />
      <ToastPopup />
    </View>
  );
}

type Of = { productId: NonNullable<Product['id']> };

function Riders({ productId }: Of) {
  const { data, hasFailed } = useQuietLoad('once', async () => (await getProductRiders(productId)).data.data);
  // Loading must be told apart first: `data` has no length then either, so the next check alone
  // would hide the placeholder. After it, a failure and an empty list both drop the heading too.
  if (!data && !hasFailed) return <Skeleton style={styles.placeholder} />;
  if (!data?.length) return null;
  return (
    <View style={styles.riders}>
      <FontedText role="heading" text="Add-Ons (Rider)" style={fontStyles.h3} />
      {data.map((item, index) => (
        <RiderCard key={listKey(item.id, index)} item={item} />
      ))}
    </View>
  );
}

function Suggestions({ productId }: Of) {
  const { data, hasFailed } = useQuietLoad('once', async () => (await getProductSuggestion(productId)).data.data);
  if (!data && !hasFailed) return <CarouselPlaceholder title="Suggestions" cardHeight={263} />;
  return data?.length ? <ProductRepository title="Suggestions" isCounted={false} data={data} /> : null;
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
  // The header scrolls away, and the white page then passes under the status bar's white icons.
  statusBar: { position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  content: { flexGrow: 1, paddingBottom: 16 },
  placeholder: { height: 104, margin: 16 },
  riders: { gap: 12, paddingHorizontal: 16, paddingVertical: 8 },
});
