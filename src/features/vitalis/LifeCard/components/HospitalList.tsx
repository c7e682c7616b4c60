import { memo, useDeferredValue } from 'react';
import { View } from 'react-native';
import type { Hospital } from '../../../../services/requests/lifeCard';
import { open } from '../../../../state/navigation';
import { byName } from '../hospitals';
import { HospitalListItem } from './HospitalListItem';

const FIRST = 12;

type Props = { hospitals: Hospital[]; chosen?: Hospital; onChoose: (hospital: Hospital) => void };

/** One hospital can be chosen. The first ones are there at once, and those of a long list follow. */
export function HospitalList({ hospitals, chosen, onChoose }: Props) {
  const isNew = useDeferredValue(hospitals) !== hospitals;
  const sorted = [...hospitals].sort(byName);
  return (
    <View role="radiogroup">
      {(isNew ? sorted.slice(0, FIRST) : sorted).map((hospital) => (
        <Choice key={hospital.id} hospital={hospital} isChosen={hospital.id === chosen?.id} onChoose={onChoose} />
      ))}
    </View>
  );
}

type ChoiceProps = Pick<Props, 'onChoose'> & { hospital: Hospital; isChosen: boolean };

/** Drawn again only when it is chosen or no longer so. */
const Choice = memo(({ hospital, isChosen, onChoose }: ChoiceProps) => (
  <HospitalListItem
    item={hospital}
    isSelected={isChosen}
    onPressHandler={() => onChoose(hospital)}
    onClickViewDiscount={() => open('ViewDiscountDetails', hospital)}
  />
));
