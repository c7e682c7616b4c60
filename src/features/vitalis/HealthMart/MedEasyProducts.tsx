/*
 * Shows the medicine catalogue as one list, with a search field above and a cart bar below once
 * the cart has a line. The search text lives here and goes to `useMedicines`, which returns the
 * products to show along with the loading, failure and paging state that the list displays. The
 * title, the lines and the total come from the cart in the global store, so a change made on a
 * card also updates the bar.
 */
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import type { MedEasyProduct } from '@/services/requests/healthMart';
import { useGlobalStore } from '@/state/globalStore';
import { useLocalization } from '@/state/LocalizationProvider';
import { open } from '@/state/navigation';
import { ListState } from '@/ui/feedback/ListState/ListState';
import { HoppingDots } from '@/ui/feedback/PreLoader/HoppingDots';
import { HeaderInnerPage } from '@/ui/headers/HeaderInnerPage';
import { BottomInset } from '@/ui/pages/BottomInset';
import { KeyboardRoom } from '@/ui/pages/KeyboardRoom';
import { longList } from '@/ui/pages/longList';
import { MedEasyProductCard } from './components/MedEasyProductCard';
import { SearchField } from './components/SearchField';
import { ViewCart } from './components/ViewCart';
import { useMedicines } from './useMedicines';

/**
 * Defined outside the component so that the list gets the same functions on each render.
 */
const renderItem = ({ item }: { item: MedEasyProduct }) => <MedEasyProductCard product={item} />;
const keyExtractor = ({ id }: MedEasyProduct) => String(id);
const Divider = () => <View style={styles.divider} />;

/** The medicines of the partner pharmacy. */
export default function MedEasyProducts() {
  const { translate } = useLocalization();
  const { title, items, totalAmount } = useGlobalStore(({ cart }) => cart);
  // The field's debounced and immediate callbacks both set this state. If the search key is
  // pressed before the pause ends, the later debounced call sets the same string, which changes
  // nothing.
  const [search, setSearch] = useState('');
  const { products, isLoading, hasFailed, reload, isLoadingMore, loadMore } = useMedicines(search);
  return (
    <KeyboardRoom style={styles.page}>
      <HeaderInnerPage title={title} onPressBack={() => open('HealthMart')} showCloseButton={false} />
      <SearchField isSearch handleSearch={setSearch} onSearch={setSearch} />
      <FlatList
        {...longList}
        data={products}
        renderItem={renderItem}
        keyExtractor={keyExtractor}
        ItemSeparatorComponent={Divider}
        onEndReached={loadMore}
        onEndReachedThreshold={0.2}
        keyboardShouldPersistTaps="handled"
        ListEmptyComponent={
          <ListState
            isLoading={isLoading}
            hasFailed={hasFailed}
            onRetry={reload}
            title={search ? translate('leadgenform', 'no_result_found_title') : undefined}
            subTitle={search ? translate('leadgenform', 'no_result_found_subtitle') : undefined}
          />
        }
        ListFooterComponent={
          <>
            <View style={styles.foot}>{isLoadingMore && <HoppingDots />}</View>
            {!items.length && <BottomInset />}
          </>
        }
        contentContainerStyle={styles.list}
      />
      {items.length > 0 && (
        <ViewCart calculateTotalAmount={totalAmount} navigationNextScreen={() => open('CartCheckout')} />
      )}
    </KeyboardRoom>
  );
}

/**
 * `flexGrow` lets the empty state fill the free height. The footer's fixed height of 80 keeps the
 * content from jumping when the dots come and go.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
  list: { flexGrow: 1, paddingHorizontal: 16 },
  divider: { height: 1, backgroundColor: COLORS.gray },
  foot: { height: 80, alignItems: 'center', justifyContent: 'center' },
});
