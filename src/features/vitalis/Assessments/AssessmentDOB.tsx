/*
 * Asks for a date of birth as one step of an assessment and can also store it in the person's
 * profile. The date is held month first while it is edited, checked and passed on, but day first
 * in the props and in the profile, so it is converted on the way in and again for saving. The
 * caller owns the checkbox state.
 */
import { dayFirstToMonthFirst, monthFirstToDayFirst } from '@/base/dates';
import { useLocalization } from '@/state/LocalizationProvider';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { InputDateSelector } from '@/ui/fields/InputDateSelector/InputDateSelector';
import { useField } from '@/ui/fields/useField';
import { FormStep } from '@/ui/pages/FormStep';
import type { Assessment } from './JourneyPage';
import { SaveToProfile } from './SaveToProfile';
import { type AssessedPerson, useSaveToProfile } from './useSaveToProfile';

type Props = AssessedPerson & {
  assessment: Assessment;
  /** The field's initial value, as "DD/MM/YYYY". */
  dateOfBirth?: string | null;
  /** The date in the person's profile, as "DD/MM/YYYY". */
  actualDateOfBirth?: string | null;
  /** Offers to save the date to the profile. */
  canSave: boolean;
  isChecked: boolean;
  onCheck: (isChecked: boolean) => void;
  /** Returns the error message for an invalid "MM/DD/YYYY" date. */
  problemOf: (date: string) => string | undefined;
  /** Receives "MM/DD/YYYY". */
  onNext: (date: string, isSaved: boolean) => void;
};

export function AssessmentDOB({
  assessment,
  dateOfBirth,
  actualDateOfBirth,
  canSave,
  myself,
  associateId,
  isChecked,
  onCheck,
  problemOf,
  onNext,
}: Props) {
  const { translate } = useLocalization();
  const save = useSaveToProfile({ myself, associateId });
  const { field, check, value } = useField(problemOf, { initial: dayFirstToMonthFirst(dateOfBirth) });
  // Takes `onBlur` out so that it does not reach the selector with the rest, and renames
  // `onChangeText`, which the selector expects as `onChange`.
  const { onChangeText, onBlur: _, ...shown } = field;

  function proceed() {
    // An invalid date stops here, so neither the save nor `onNext` ever receives one.
    if (!check()) return;
    // Moving on is handed to `save` as a callback instead of being called here. For 31 December
    // 1990 the profile gets "31/12/1990" and `onNext` gets "12/31/1990".
    if (canSave && isChecked) save({ dateOfBirth: monthFirstToDayFirst(value) }, () => onNext(value, true));
    else onNext(value, false);
  }
  return (
    <FormStep foot={<OrvantaButton isFullWidth text={translate(assessment, 'label_next')} onPress={proceed} />}>
      <InputDateSelector
        {...shown}
        label={translate(assessment, 'dob_field')}
        originalValue={dayFirstToMonthFirst(actualDateOfBirth)}
        maximumDate={new Date()}
        autoFocusDatePicker
        onChange={onChangeText}
      />
      {canSave && <SaveToProfile assessment={assessment} isChecked={isChecked} onCheck={onCheck} />}
    </FormStep>
  );
}
