/*
 * Offers a sheet in which the user types a text and picks a hospital from the matching ones.
 * Opening it sets the place to load for, shortly after the sheet appears, and useHospitals then
 * supplies the list. The typed text exists twice: text follows the field at once, while search
 * lags behind and filters the list. Picking a hospital or closing only calls back.
 */
import Search from 'lucide-react-native/icons/search';
import X from 'lucide-react-native/icons/x';
import { useEffect, useState } from 'react';
import { FlatList, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { listKey } from '@/base/listKey';
import type { Hospital } from '@/services/requests/lifeCard';
import { useTimeout } from '@/state/hooks/useTimeout';
import { ListState } from '@/ui/feedback/ListState/ListState';
import { Input } from '@/ui/fields/Input/Input';
import { longList } from '@/ui/pages/longList';
import { Modal } from '@/ui/sheets/Modal';
import { useWords } from '@/ui/text/words';
import { everywhere, foundHospitals, type Place } from '../hospitals';
import { useHospitals } from '../useHospitals';
import { HospitalSearchItem } from './HospitalSearchItem';

/**
 * The wait after opening before the hospitals are requested, which keeps that work out of the
 * slide-in.
 */
const SLID_IN_MS = 500;
/**
 * How long typing must pause before the list is filtered.
 */
const TYPED_MS = 2000;

type Props = {
  modalVisibility?: boolean;
  onClickCard?: (hospital: Hospital) => void;
  onCloseModal?: () => void;
  fieldTitle?: string;
  noDataTitle?: string;
  noDataSubTitle?: string;
};

/** Searches the hospitals of all countries. The caller hides the sheet. */
export function SearchHospitalModal({
  modalVisibility = false,
  onClickCard,
  onCloseModal,
  fieldTitle = 'Search hospital',
  noDataTitle = 'No matching results',
  noDataSubTitle = 'Please try a different keyword.',
}: Props) {
  const words = useWords();
  const { height } = useWindowDimensions();
  // Stays undefined until the sheet is first opened, so there is no place to load for before that.
  const [asked, setAsked] = useState<Place>();
  const { data: hospitals, hasFailed, reload } = useHospitals(asked);
  const [text, setText] = useState('');
  const [search, setSearch] = useState('');
  useEffect(() => {
    // Each change of the text cancels the previous timer. With keystrokes at 0, 300 and 900 ms,
    // the filter is applied once, at 2900 ms. Clearing the field waits just as long.
    const timer = setTimeout(() => setSearch(text), TYPED_MS);
    return () => clearTimeout(timer);
  }, [text]);
  // The field keeps the previous search text, but the list starts unfiltered.
  useTimeout(
    () => {
      // The copy is a new object on every opening, so React sees a changed state even though the
      // place is the same.
      setAsked({ ...everywhere });
      // The effect above runs only when the text changes, so a text kept from the last opening
      // does not filter again until it is edited.
      setSearch('');
    },
    modalVisibility ? SLID_IN_MS : null,
  );

  // Rows highlight the immediate text, so the emphasis can be ahead of the filtering. The heading
  // is split off before the callback, which gets the plain hospital. The empty list distinguishes
  // loading, no data after a failure, and loaded hospitals without a match, which shows the two
  // no-data texts. The bottom padding, 280 in a window 800 high, lets the last results scroll well
  // up from the lower edge.
  return (
    <Modal
      isVisible={modalVisibility}
      height="94%"
      iconStyles={{ width: 24, height: 24 }}
      onPressClose={onCloseModal}
      onPressBackdrop={onCloseModal}
    >
      <View style={styles.field}>
        <Input
          label={fieldTitle}
          value={text}
          onChangeText={setText}
          autoCorrect={false}
          icon={text ? X : Search}
          iconLabel={text ? words.clear : words.search}
          onPressIcon={() => setText('')}
        />
      </View>
      <FlatList
        {...longList}
        data={hospitals && foundHospitals(hospitals, search)}
        keyExtractor={({ id }, index) => listKey(id, index)}
        renderItem={({ item: { heading, ...hospital } }) => (
          <Pressable
            role="button"
            onPress={() => onClickCard?.(hospital)}
            style={({ pressed }) => pressed && { opacity: 0.5 }}
          >
            <HospitalSearchItem hospital={{ ...hospital, heading }} isSearching={text} />
          </Pressable>
        )}
        initialNumToRender={12}
        keyboardShouldPersistTaps="handled"
        ListEmptyComponent={
          <ListState
            isLoading={!hospitals && !hasFailed}
            hasFailed={!hospitals}
            onRetry={() => void reload()}
            title={noDataTitle}
            subTitle={noDataSubTitle}
          />
        }
        contentContainerStyle={[styles.list, { paddingBottom: height * 0.35 }]}
      />
    </Modal>
  );
}

const styles = StyleSheet.create({ field: { padding: 16 }, list: { flexGrow: 1, paddingHorizontal: 16 } });
