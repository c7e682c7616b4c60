/*
 * Lets the user narrow the hospitals down, first by a country button and then by a region from a
 * list loaded for that country. The chosen place belongs to the caller: each tap sends a complete
 * new place through onChange, and the new props then update the selection. Choosing does not close
 * the sheet from here; onClose is called only for the close button and the backdrop.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import { getRegionsList } from '@/services/requests/lifeCard';
import { useQuietLoad } from '@/state/hooks/useLoad';
import { useLocalization } from '@/state/LocalizationProvider';
import { OutlineButton } from '@/ui/buttons/OutlineButton';
import { ListState } from '@/ui/feedback/ListState/ListState';
import { longList } from '@/ui/pages/longList';
import { Modal } from '@/ui/sheets/Modal';
import { ALL, countryNames, type Place } from '../hospitals';
import { RegionItem } from './RegionItem';

type Props = {
  isVisible: boolean;
  place: Place;
  /** The region is "" when only a country is selected. */
  onChange: (place: Place) => void;
  onClose: () => void;
};

/** Filters the hospitals by country and region. */
export function LocationFilter({ isVisible, place, onChange, onClose }: Props) {
  const { translate } = useLocalization();
  // A tap on a country clears the region, even if that country was already selected, because a
  // region is only valid within its own country. The key on Regions remounts the list for another
  // country, so it starts again at the top.
  return (
    <Modal
      isVisible={isVisible}
      height="100%"
      title={translate('lifecarddiscount', 'filter_location_title')}
      iconStyles={{ width: 24, height: 24 }}
      onPressClose={onClose}
      onPressBackdrop={onClose}
    >
      <View style={styles.countries}>
        {countryNames.map(({ id, title, label }) => (
          <OutlineButton
            key={id}
            title={translate('lifecarddiscount', label)}
            isSelected={title === place.country}
            onPress={() => onChange({ country: title, region: '' })}
            customStyle={styles.country}
          />
        ))}
      </View>
      <Regions key={place.country} {...place} onChoose={(region) => onChange({ ...place, region })} />
    </Modal>
  );
}

function Regions({ country, region, onChoose }: Place & { onChoose: (region: string) => void }) {
  const { data, hasFailed, reload } = useQuietLoad(country, async () => {
    const { regions } = (await getRegionsList(country)).data;
    // ALL is offered next to the loaded names. The Set drops duplicates, which would otherwise
    // clash as list keys: B, A, B becomes A and B plus ALL, all sorted as plain strings.
    return [...new Set([ALL, ...regions])].sort();
  });
  // Loaded data holds at least ALL, so the list is empty only before the first result or after a
  // failure. That is why isLoading can simply be the opposite of hasFailed.
  return (
    <FlatList
      {...longList}
      data={data}
      keyExtractor={(name) => name}
      renderItem={({ item }) => (
        <RegionItem item={item} isSelected={item === region} onPressHandler={() => onChoose(item)} />
      )}
      initialNumToRender={16}
      ListEmptyComponent={<ListState isLoading={!hasFailed} hasFailed={hasFailed} onRetry={() => void reload()} />}
      contentContainerStyle={styles.regions}
    />
  );
}

const styles = StyleSheet.create({
  countries: { flexDirection: 'row', paddingTop: 16, paddingBottom: 8, paddingHorizontal: 16 },
  country: { minWidth: 115 },
  regions: { flexGrow: 1, paddingBottom: 24 },
});
