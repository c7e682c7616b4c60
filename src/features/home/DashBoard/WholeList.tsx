/*
 * Lays out a page with a header and a virtualized list in one or two columns. The caller supplies
 * the items, their keys and their rendering; the page adds column widths, spacing and the empty
 * state.
 */
import type { ReactElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { listKey } from '@/base/listKey';
import { COLORS } from '@/base/theme/palette';
import { goBack } from '@/state/navigation';
import { ListState } from '@/ui/feedback/ListState/ListState';
import { HeaderInnerPage } from '@/ui/headers/HeaderInnerPage';
import { longList } from '@/ui/pages/longList';
import { useInsets } from '@/ui/pages/useInsets';

type Props<Item> = {
  title: string;
  onPressBack?: () => void;
  data: readonly Item[];
  /**
   * May give undefined; listKey receives the index as well.
   */
  keyOf: (item: Item, index: number) => string | number | undefined;
  /** The item fills its container's width. */
  renderItem: (item: Item) => ReactElement;
  /**
   * Keep it constant while the list is mounted, since FlatList does not accept a change of
   * `numColumns`. It also rejects a `columnWrapperStyle` with one column, hence the condition
   * below.
   */
  columns?: 1 | 2;
  /** Rendered when the list is empty. */
  state?: ReactElement;
};

/** The full list behind a section of the home tab. */
export function WholeList<Item>({
  title,
  onPressBack = goBack,
  data,
  keyOf,
  renderItem,
  columns = 1,
  state = <ListState />,
}: Props<Item>) {
  const { bottom } = useInsets();
  return (
    <View style={styles.page}>
      <HeaderInnerPage title={title} onPressBack={onPressBack} showCloseButton={false} />
      <FlatList
        {...longList}
        data={data}
        keyExtractor={(item, index) => listKey(keyOf(item, index), index)}
        numColumns={columns}
        columnWrapperStyle={columns > 1 && styles.row}
        renderItem={({ item }) => <View style={columns > 1 && styles.half}>{renderItem(item)}</View>}
        ListEmptyComponent={state}
        contentContainerStyle={[styles.list, { paddingBottom: 16 + bottom }]}
      />
    </View>
  );
}

/**
 * Two halves of 48% leave 4% between them. `flexGrow` lets the empty state use the full height.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
  list: { flexGrow: 1, padding: 16, gap: 16 },
  row: { justifyContent: 'space-between' },
  half: { width: '48%' },
});
