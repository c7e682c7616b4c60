import { type ReactElement, useState } from 'react';
import { FlatList, View } from 'react-native';
import { matching } from '@/base/matching';
import { useDebouncedValue } from '@/state/hooks/useDebouncedValue';
import { useLocalization } from '@/state/LocalizationProvider';
import { SearchListCard } from '@/ui/cards/SearchListCard';
import { NoData } from '@/ui/feedback/NoData/NoData';
import { SearchByInput } from '@/ui/fields/SearchByInput';
import { longList } from '@/ui/pages/longList';
import { Modal } from '@/ui/sheets/Modal';

type ListProps = {
  data: string[];
  /** The initial search text. */
  value: string;
  placeholder: string;
  /** Rendered instead of the list until it has loaded. */
  state?: ReactElement | null;
  onPressModalSearchListCard: (name: string) => void;
};
type Props = ListProps & { showModal: boolean; modalTitle: string; clickHandler: () => void };

/** A sheet with a searchable list of names. */
export const SearchLocationModal = ({ showModal, modalTitle, clickHandler, ...list }: Props) => (
  <Modal
    isVisible={showModal}
    title={modalTitle}
    height="94%"
    onPressClose={clickHandler}
    onPressBackdrop={clickHandler}
  >
    <Names {...list} />
  </Modal>
);

function Names({ data, value, placeholder, state, onPressModalSearchListCard }: ListProps) {
  const { translate } = useLocalization();
  const [query, setQuery] = useState(value);
  const settled = useDebouncedValue(query, 500);
  const term = query && settled; // an emptied field shows everything at once
  return (
    <>
      <View style={{ marginTop: 8 }}>
        <SearchByInput autoFocus placeholder={placeholder} value={value} onChangeTextForSearch={setQuery} />
      </View>
      {state ?? (
        <FlatList
          data={matching(
            data.map((name) => ({ name })),
            term,
          )}
          keyExtractor={({ item }) => item.name}
          renderItem={({ item: { item, found } }) => (
            <SearchListCard
              title={item.name}
              ambulanceName={found}
              onPress={() => onPressModalSearchListCard(item.name)}
            />
          )}
          {...longList}
          initialNumToRender={20}
          keyboardShouldPersistTaps="handled"
          ListEmptyComponent={
            <NoData
              title={translate('leadgenform', 'no_result_found_title')}
              subTitle={translate('leadgenform', 'no_result_found_subtitle')}
            />
          }
          contentContainerStyle={{ flexGrow: 1, paddingBottom: 24 }}
        />
      )}
    </>
  );
}
