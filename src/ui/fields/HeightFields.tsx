import { StyleSheet, View } from 'react-native';
import { useLocalization } from '@/state/LocalizationProvider';
import { CustomDropdown } from '@/ui/choices/CustomDropdown';

type Props = {
  /** "1" to "9", or "" while none is chosen. */
  feet?: string;
  /** "0" to "11", or "" while none is chosen. */
  inch?: string;
  onChangeFeet: (feet: string) => void;
  onChangeInch: (inch: string) => void;
  feetError?: string;
  inchError?: string;
};

const FEET = [1, 2, 3, 4, 5, 6, 7, 8, 9] as const;
const INCHES = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11] as const;

/** A height, chosen from two lists side by side. `base/height` turns it into the servers' decimal feet and back. */
export function HeightFields({ feet, inch, onChangeFeet, onChangeInch, feetError, inchError }: Props) {
  const { translate } = useLocalization();
  return (
    <View style={styles.row}>
      <View style={styles.field}>
        <CustomDropdown
          label={translate('bmicalculator', 'feet')}
          data={FEET.map((value) => ({ value: `${value}`, label: translate('bmicalculator', `${value}_feet`) }))}
          defaultValue={feet}
          onSelect={onChangeFeet}
          errMsg={feetError}
        />
      </View>
      <View style={styles.field}>
        <CustomDropdown
          label={translate('bmicalculator', 'inch')}
          data={INCHES.map((value) => ({ value: `${value}`, label: translate('bmicalculator', `${value}_inch`) }))}
          defaultValue={inch}
          onSelect={onChangeInch}
          errMsg={inchError}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16 },
  field: { flex: 1 },
});
