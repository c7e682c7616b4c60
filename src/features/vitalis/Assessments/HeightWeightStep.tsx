import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { convertFractionalFeet, mergeFeetAndInches } from '../../../base/height';
import { fontStyles } from '../../../base/theme';
import { useLocalization } from '../../../state/LocalizationProvider';
import { FontedText } from '../../../ui/FontedText/FontedText';
import { HeightFields } from '../../../ui/HeightFields/HeightFields';
import { Input } from '../../../ui/Input/Input';
import { OrvantaButton } from '../../../ui/OrvantaButton/OrvantaButton';
import { typedWeight } from '../../account/ManageFamilyMembers/formValues';
import { useField } from '../../account/TolLogin/useField';
import { FormStep } from './FormStep';
import { SaveToProfile } from './SaveToProfile';
import { type AssessedPerson, useSaveToProfile } from './useSaveToProfile';

export type BodyMeasures = {
  /** Feet as a decimal with two places. */
  height: string;
  /** Whole kilograms. */
  weight: string;
};

type Props = AssessedPerson & {
  /** What the fields hold first: feet as a decimal, and kilograms. */
  height?: number | string | null;
  weight?: number | string | null;
  /** Offers to save both to the profile. */
  canSave: boolean;
  onNext: (measures: BodyMeasures, isSaved: boolean) => void;
};

export function HeightWeightStep({ height, weight, canSave, onNext, ...person }: Props) {
  const { translate } = useLocalization();
  const save = useSaveToProfile(person);
  const [isSaving, setIsSaving] = useState(false);
  const stored = Number(height) ? convertFractionalFeet(Number(height)) : undefined;
  const required = translate('cardiacassessment', 'field_error');
  const isChosen = (text: string) => (text ? undefined : required);
  const feet = useField(isChosen, { initial: stored ? `${stored.feet}` : '' });
  const inch = useField(isChosen, { initial: stored ? `${stored.inches}` : '' });
  const kilograms = useField(
    (text) => {
      if (!text) return required;
      if (!/^(0|[1-9]\d{0,2})$/.test(text)) return translate('cardiacassessment', 'error_num_value');
      return text === '0' ? translate('cardiacassessment', 'error_min_value_1') : undefined;
    },
    { initial: weight ? `${weight}` : '' },
  );

  function proceed() {
    if ([feet, inch, kilograms].map(({ check }) => check()).includes(false)) return;
    const measures = { height: mergeFeetAndInches(feet.value, inch.value), weight: kilograms.value };
    if (canSave && isSaving) save(measures, () => onNext(measures, true));
    else onNext(measures, false);
  }
  const errorOf = ({ field }: typeof feet) => (field.isError ? field.errorMessage : undefined);
  return (
    <FormStep
      foot={<OrvantaButton isFullWidth text={translate('cardiacassessment', 'label_next')} onPress={proceed} />}
    >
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
        label={translate('cardiacassessment', 'weight_field')}
        keyboardType="number-pad"
        onChangeText={(text) => kilograms.field.onChangeText(typedWeight(text))}
      />
      {canSave && <SaveToProfile assessment="cardiacassessment" isChecked={isSaving} onCheck={setIsSaving} />}
    </FormStep>
  );
}

const styles = StyleSheet.create({ second: { marginTop: 16 } });
