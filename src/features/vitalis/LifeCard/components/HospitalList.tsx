import { memo, type ReactElement } from 'react';
import { Animated, type ScrollViewProps, StyleSheet, View } from 'react-native';
import { listKey } from '@/base/listKey';
import type { Hospital } from '@/services/requests/lifeCard';
import { open } from '@/state/navigation';
import { longList } from '@/ui/pages/longList';
import { byName } from '../hospitals';
import { HospitalListItem } from './HospitalListItem';

/** Only list rows can be sticky, so the search field is the first row. */
const SEARCH = 'search';
/** Index 0 is the list header. */
const PINNED = [1];

type Row = Hospital | typeof SEARCH;
const keyExtractor = (row: Row, index: number) => (row === SEARCH ? row : `hospital ${listKey(row.id, index)}`);

const isSame = (one: Hospital, other?: Hospital) => one === other || (one.id !== undefined && one.id === other?.id);

type Props = {
  /** Scroll props from the screen, whose header collapses with this list. */
  scrolling: ScrollViewProps;
  card: ReactElement;
  /** Sticks below the screen's header. */
  search: ReactElement;
  hospitals: Hospital[];
  /** Says why there are no hospitals. */
  emptyState?: ReactElement;
  chosen?: Hospital;
  onChoose: (hospital: Hospital) => void;
};

/** The first step's list of hospitals, with single selection. */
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
        item === SEARCH ? search : <Choice hospital={item} isChosen={isSame(item, chosen)} onChoose={onChoose} />
      }
      ListHeaderComponent={card}
      ListFooterComponent={<View style={styles.foot}>{emptyState}</View>}
      ListFooterComponentStyle={styles.rest}
      stickyHeaderIndices={PINNED}
      // Android would clip the sticky row once its original position scrolls out of view.
      removeClippedSubviews={false}
    />
  );
}

type ChoiceProps = Pick<Props, 'onChoose'> & { hospital: Hospital; isChosen: boolean };

/** Re-renders only when its selection changes. */
const Choice = memo(({ hospital, isChosen, onChoose }: ChoiceProps) => (
  <HospitalListItem
    item={hospital}
    isSelected={isChosen}
    onPressHandler={() => onChoose(hospital)}
    onClickViewDiscount={() => open('ViewDiscountDetails', hospital)}
  />
));

const styles = StyleSheet.create({ rest: { flexGrow: 1 }, foot: { flexGrow: 1, paddingBottom: 16 } });
