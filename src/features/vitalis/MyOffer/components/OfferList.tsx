import { type ReactElement, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { listKey } from '@/base/listKey';
import { useQuietLoad } from '@/state/hooks/useLoad';
import { ListState } from '@/ui/feedback/ListState/ListState';
import { Skeleton } from '@/ui/feedback/Skeleton';
import { longList } from '@/ui/pages/longList';
import { useInsets } from '@/ui/pages/useInsets';

type Id = string | number;
type Props<Item> = {
  /** The category or the vendor whose list is shown. */
  of: Id | undefined;
  ask: (of: Id) => Promise<Item[]>;
  renderItem: (item: Item) => ReactElement;
};

/** Keyed by category or vendor, so that another one's list is never shown. */
export const OfferList = <Item extends { id?: Id }>(props: Props<Item>) =>
  props.of === undefined ? <ListState /> : <Loaded key={props.of} {...props} of={props.of} />;

function Loaded<Item extends { id?: Id }>({ of, ask, renderItem }: Props<Item> & { of: Id }) {
  const { bottom } = useInsets();
  const [isLoading, setIsLoading] = useState(true);
  const { data, hasFailed, reload } = useQuietLoad('once', () => ask(of), setIsLoading);
  if (isLoading)
    return (
      <View aria-busy style={styles.list}>
        <Skeleton style={styles.placeholder} />
        <Skeleton style={styles.placeholder} />
      </View>
    );
  return (
    <FlatList
      {...longList}
      data={data}
      keyExtractor={({ id }, index) => listKey(id, index)}
      renderItem={({ item }) => renderItem(item)}
      ListEmptyComponent={<ListState hasFailed={hasFailed} onRetry={() => void reload()} />}
      contentContainerStyle={[styles.list, { paddingBottom: 16 + bottom }]}
    />
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 1, gap: 12, padding: 16 },
  placeholder: { height: 140 },
});
