import { FlatList, StyleSheet, View } from 'react-native';
import { matching } from '@/base/matching';
import { useDebouncedValue } from '@/state/hooks/useDebouncedValue';
import { SearchListCard } from '@/ui/cards/SearchListCard';
import { ListState } from '@/ui/feedback/ListState/ListState';
import { CustomInput } from '@/ui/fields/CustomInput';
import { longList } from '@/ui/pages/longList';
import { useInsets } from '@/ui/pages/useInsets';

type Props<Item> = {
  /** The search text, controlled by the parent. */
  value?: string;
  setValue: (text: string) => void;
  data?: readonly Item[];
  onSelectOption: (item: Item) => void;
  onEndReached?: () => void;
  label?: string;
  noDataTitle?: string;
  noDataSubtitle?: string;
  isLoading?: boolean;
  hasFailed?: boolean;
  onRetry?: () => void;
};

/** A search field over the list that it filters. */
export function SearchInput<Item extends { name: string }>({
  value = '',
  setValue,
  data = [],
  onSelectOption,
  onEndReached,
  label = 'Search city',
  noDataTitle = 'No matching results',
  noDataSubtitle = 'Please try a different keyword.',
  ...loading
}: Props<Item>) {
  const { bottom } = useInsets();
  const search = useDebouncedValue(value);
  return (
    <>
      <View style={styles.field}>
        <CustomInput search placeHolder={label} value={value} setValue={setValue} autoCorrect={false} />
      </View>
      <FlatList
        {...longList}
        data={matching(data, search)}
        keyExtractor={({ item }, index) => `${index} ${item.name}`}
        renderItem={({ item: { item, found } }) => (
          <SearchListCard title={item.name} ambulanceName={found} onPress={() => onSelectOption(item)} />
        )}
        ListEmptyComponent={<ListState {...loading} title={noDataTitle} subTitle={noDataSubtitle} />}
        initialNumToRender={20}
        onEndReached={onEndReached}
        onEndReachedThreshold={0.1}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.list, { paddingBottom: bottom }]}
      />
    </>
  );
}

const styles = StyleSheet.create({ field: { padding: 16, paddingBottom: 4 }, list: { flexGrow: 1 } });
