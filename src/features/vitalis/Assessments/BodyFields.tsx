/*
 * Shows the height inputs in feet and inches and the weight input, all controlled by the field
 * objects from `useBodyMeasures`. It holds no values itself, so checking and reading them stays
 * with the owner of that hook.
 */
import { StyleSheet } from 'react-native';
import { fontStyles } from '@/base/theme/theme';
import { typedWeight } from '@/features/account/ManageFamilyMembers/formValues';
import { useLocalization } from '@/state/LocalizationProvider';
import { HeightFields } from '@/ui/fields/HeightFields';
import { Input } from '@/ui/fields/Input/Input';
import { FontedText } from '@/ui/text/FontedText';
import type { useBodyMeasures } from './useBodyMeasures';

/**
 * Derived from the hook's return type, so a change to its fields shows up here as a type error.
 */
type Fields = ReturnType<typeof useBodyMeasures>['fields'];
type Props = Fields & { weightLabel: string; weightMaxLength?: number };

/**
 * The height inputs take a plain message, so one is passed on only while the field is in error.
 * The weight input gets its error state through the spread field.
 */
const errorOf = ({ field }: Fields['feet']) => (field.isError ? field.errorMessage : undefined);

/** The height and weight fields. */
export function BodyFields({ feet, inch, kilograms, weightLabel, weightMaxLength }: Props) {
  const { translate } = useLocalization();
  return (
    <>
      <FontedText role="heading" text={translate('bmicalculator', 'height')} style={fontStyles.h4} />
      <HeightFields
        feet={feet.value}
        inch={inch.value}
        onChangeFeet={feet.field.onChangeText}
        onChangeInch={inch.field.onChangeText}
        feetError={errorOf(feet)}
        inchError={errorOf(inch)}
      />
      <FontedText role="heading" text={translate('bmicalculator', 'weight')} style={[fontStyles.h4, styles.second]} />
      <Input
        {...kilograms.field}
        label={weightLabel}
        keyboardType="number-pad"
        maxLength={weightMaxLength}
        onChangeText={(text) => kilograms.field.onChangeText(typedWeight(text))}
      />
    </>
  );
}

const styles = StyleSheet.create({ second: { marginTop: 16 } });
