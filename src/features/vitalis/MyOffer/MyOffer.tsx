import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { listKey } from '@/base/listKey';
import { COLORS } from '@/base/theme/palette';
import { getMyOfferCategory, type OfferCategory } from '@/services/requests/homeDashboard';
import { useAuth } from '@/state/AuthProvider';
import { useQuietLoad } from '@/state/hooks/useLoad';
import { useLocalization } from '@/state/LocalizationProvider';
import { open, returnTo } from '@/state/navigation';
import { ListState } from '@/ui/feedback/ListState/ListState';
import { Skeleton } from '@/ui/feedback/Skeleton';
import { HeaderInnerPage } from '@/ui/headers/HeaderInnerPage';
import { useInsets } from '@/ui/pages/useInsets';
import { OfferCategoryCard } from './OfferCategoryCard';
import { useVisitLog } from './useVisitLog';

/** What partners offer to members, by category. */
export default function MyOffer() {
  const { translate } = useLocalization();
  const { profile } = useAuth();
  const { bottom } = useInsets();
  const log = useVisitLog();
  const [isLoading, setIsLoading] = useState(true);
  const { data, hasFailed, reload } = useQuietLoad(
    profile ?? null, // another tier may have other offers
    async () => (await getMyOfferCategory()).data.data,
    setIsLoading,
  );

  function openCategory({ id, title }: OfferCategory) {
    log('category', id);
    open('VendorList', { categoryId: id, categoryTitle: title });
  }
  return (
    <View style={styles.page}>
      <HeaderInnerPage
        title={translate('dashboard', 'my_offer')}
        onPressBack={() => returnTo('dashboard')}
        showCloseButton={false}
      />
      {data || !isLoading ? (
        <FlatList
          data={data}
          numColumns={2}
          keyExtractor={({ id }, index) => listKey(id, index)}
          renderItem={({ item }) => (
            <OfferCategoryCard category={item} onPress={() => openCategory(item)} style={styles.tile} />
          )}
          ListEmptyComponent={<ListState hasFailed={hasFailed} onRetry={() => void reload()} />}
          columnWrapperStyle={styles.row}
          contentContainerStyle={[styles.list, { paddingBottom: 16 + bottom }]}
        />
      ) : (
        <View aria-busy style={[styles.list, styles.row, styles.placeholders]}>
          {[1, 2, 3, 4, 5, 6].map((place) => (
            <Skeleton key={place} style={[styles.tile, styles.placeholder]} />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
  list: { flexGrow: 1, gap: 12, padding: 16 },
  row: { justifyContent: 'space-between' },
  tile: { width: '48%' },
  placeholders: { flexDirection: 'row', flexWrap: 'wrap' },
  placeholder: { height: 150 },
});
