import { memo, type ReactElement } from 'react';
import { Animated, type ScrollViewProps, StyleSheet, View } from 'react-native';
import type { Hospital } from '@/services/requests/lifeCard';
import { open } from '@/state/navigation';
import { longList } from '@/ui/pages/longList';
import { byName } from '../hospitals';
import { HospitalListItem } from './HospitalListItem';

/** Only a row of the list can be pinned, so the search field is the first one. */
const SEARCH = 'search';
/** The list's header counts as 0. */
const PINNED = [1];

type Row = Hospital | typeof SEARCH;
const keyExtractor = (row: Row) => (row === SEARCH ? row : `hospital ${row.id}`);

type Props = {
  /** From the page, whose header collapses with this list. */
  scrolling: ScrollViewProps;
  card: ReactElement;
  /** Stays under the page's header. */
  search: ReactElement;
  hospitals: Hospital[];
  /** Says why there are no hospitals. */
  emptyState?: ReactElement;
  chosen?: Hospital;
  onChoose: (hospital: Hospital) => void;
};

/** The scrolling content of the first step. One hospital can be chosen. */
export function HospitalList({ scrolling, card, search, hospitals, emptyState, chosen, onChoose }: Props) {
  const rows: Row[] = [SEARCH, ...[...hospitals].sort(byName)];
  return (
    <Animated.FlatList<Row>
      {...scrolling}
      {...longList}
      role="radiogroup"
      data={rows}
      keyExtractor={keyExtractor}
      renderItem={({ item }) =>
        item === SEARCH ? search : <Choice hospital={item} isChosen={item.id === chosen?.id} onChoose={onChoose} />
      }
      ListHeaderComponent={card}
      ListFooterComponent={<View style={styles.foot}>{emptyState}</View>}
      ListFooterComponentStyle={styles.rest}
      stickyHeaderIndices={PINNED}
      // Android would clip the pinned row by the place that it has scrolled away from.
      removeClippedSubviews={false}
    />
  );
}

type ChoiceProps = Pick<Props, 'onChoose'> & { hospital: Hospital; isChosen: boolean };

/** Renders again only when it is chosen or no longer so. */
const Choice = memo(({ hospital, isChosen, onChoose }: ChoiceProps) => (
  <HospitalListItem
    item={hospital}
    isSelected={isChosen}
    onPressHandler={() => onChoose(hospital)}
    onClickViewDiscount={() => open('ViewDiscountDetails', hospital)}
  />
));

const styles = StyleSheet.create({ rest: { flexGrow: 1 }, foot: { flexGrow: 1, paddingBottom: 16 } });
