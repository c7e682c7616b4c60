import { useState } from 'react';
import { useLocalization } from '@/state/LocalizationProvider';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { FormStep } from '@/ui/pages/FormStep';
import { BodyFields } from './BodyFields';
import { SaveToProfile } from './SaveToProfile';
import { type BodyMeasures, useBodyMeasures } from './useBodyMeasures';
import { type AssessedPerson, useSaveToProfile } from './useSaveToProfile';

type Props = AssessedPerson & {
  /** Initial values: feet as a decimal, and kilograms. */
  height?: number | string | null;
  weight?: number | string | null;
  /** Offers to save both to the profile. */
  canSave: boolean;
  onNext: (measures: BodyMeasures, isSaved: boolean) => void;
};

export function EnterHeightWeight({ height, weight, canSave, onNext, ...person }: Props) {
  const { translate } = useLocalization();
  const save = useSaveToProfile(person);
  const [isSaving, setIsSaving] = useState(false);
  const { fields, read } = useBodyMeasures(
    { height, weight },
    {
      required: translate('cardiacassessment', 'field_error'),
      invalid: translate('cardiacassessment', 'error_num_value'),
      tooSmall: translate('cardiacassessment', 'error_min_value_1'),
    },
  );

  function proceed() {
    const measures = read();
    if (!measures) return;
    if (canSave && isSaving) save(measures, () => onNext(measures, true));
    else onNext(measures, false);
  }
  return (
    <FormStep
      foot={<OrvantaButton isFullWidth text={translate('cardiacassessment', 'label_next')} onPress={proceed} />}
    >
      <BodyFields {...fields} weightLabel={translate('cardiacassessment', 'weight_field')} />
      {canSave && <SaveToProfile assessment="cardiacassessment" isChecked={isSaving} onCheck={setIsSaving} />}
    </FormStep>
  );
}
