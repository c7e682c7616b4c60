/*
 * Shows a product catalogue that can be narrowed to one category. The page loads the categories
 * and keeps the chosen one by name; idOf turns that name into the id with which Products requests
 * its list. Categories and products load and fail separately, so a failure of one leaves the other
 * on the screen. A retry from the product list also reloads the categories if those had failed.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import { useState } from 'react';
import { FlatList, ScrollView, StyleSheet, View } from 'react-native';
import { listKey } from '@/base/listKey';
import { COLORS } from '@/base/theme/palette';
import { ProductCard } from '@/features/shared/Products/ProductCard';
import { getProductCategory, getProducts, type Product, type ProductCategory } from '@/services/requests/products';
import { useQuietLoad } from '@/state/hooks/useLoad';
import { goBack } from '@/state/navigation';
import { CustomPill } from '@/ui/choices/CustomPill';
import { ListState } from '@/ui/feedback/ListState/ListState';
import { Skeleton } from '@/ui/feedback/Skeleton';
import { HeaderInnerPage } from '@/ui/headers/HeaderInnerPage';
import { longList } from '@/ui/pages/longList';
import { useInsets } from '@/ui/pages/useInsets';

/** Callers pass the products they show, but the screen loads its own list. */
type Props = StaticScreenProps<{ data?: Product[] } | undefined>;

const ALL = 'All';
/**
 * A name that is not among the categories gives the same id as ALL, so it leads to the same
 * products as the All pill.
 */
const idOf = (name: string, categories: ProductCategory[]) =>
  name === ALL ? '' : (categories.find((category) => category.name === name)?.id ?? '');

/** All that the insurer sells, by category. */
export default function ProductDashboard(_: Props) {
  const [selected, setSelected] = useState(ALL);
  const { data, hasFailed, reload } = useQuietLoad('once', async () => (await getProductCategory()).data.data);
  const categories = data ?? [];
  const categoryId = idOf(selected, categories);
  // The key remounts Products whenever the id changes, which drops the old category's data and
  // makes its one-time load run for the new id. The pills wait until the categories have loaded or
  // failed, and after a failure ALL is the only one.
  return (
    <View style={styles.page}>
      <HeaderInnerPage title="Solutions" onPressBack={goBack} showCloseButton={false} />
      <View style={styles.filters}>
        {(data || hasFailed) && (
          <ScrollView
            horizontal
            role="radiogroup"
            showsHorizontalScrollIndicator={false}
            contentContainerStyle={styles.pills}
          >
            {[ALL, ...categories.map(({ name }) => name)].map((name, index) => (
              <CustomPill key={`${index}`} text={name} isActive={name === selected} onPress={() => setSelected(name)} />
            ))}
          </ScrollView>
        )}
      </View>
      <Products key={categoryId} categoryId={categoryId} onRetry={() => hasFailed && reload()} />
    </View>
  );
}

type ListProps = {
  categoryId: ProductCategory['id'];
  /** Called in addition to reloading the products. */
  onRetry: () => void;
};

function Products({ categoryId, onRetry }: ListProps) {
  const { bottom } = useInsets();
  // A reply without a list becomes an empty one. That makes `data` truthy, so the placeholders
  // below give way to the list's empty state.
  const { data, hasFailed, reload } = useQuietLoad('once', async () => (await getProducts(categoryId)).data.data ?? []);
  function retry() {
    void reload();
    onRetry();
  }
  if (!data && !hasFailed)
    return (
      <View aria-busy style={styles.list}>
        <Skeleton style={styles.placeholder} />
        <Skeleton style={styles.placeholder} />
      </View>
    );
  // initialNumToRender follows the longList spread, so its 3 wins over a value from there. The
  // bottom inset is added to the padding: with an inset of 34 it is 50.
  return (
    <FlatList
      data={data}
      keyExtractor={({ id }, index) => listKey(id, index)}
      renderItem={({ item }) => <ProductCard isDetailed product={item} />}
      {...longList}
      initialNumToRender={3}
      ListEmptyComponent={<ListState hasFailed={hasFailed} onRetry={retry} />}
      contentContainerStyle={[styles.list, { paddingBottom: 16 + bottom }]}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.whitegray },
  filters: { height: 60 },
  pills: { alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  list: { flexGrow: 1, gap: 16, padding: 16, paddingTop: 4 },
  placeholder: { height: 380 },
});
