import { dayFirstToMonthFirst, monthFirstToDayFirst } from '@/base/dates';
import { problemOf } from '@/features/account/Profile/profileRules';
import { useLocalization } from '@/state/LocalizationProvider';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { InputDateSelector } from '@/ui/fields/InputDateSelector/InputDateSelector';
import { useField } from '@/ui/fields/useField';
import { FormStep } from '@/ui/pages/FormStep';
import { DobSchema } from '../leadGenRules';

/** Both dates are "DD/MM/YYYY". */
type Props = { dateOfBirth?: string | null; onNext: (dateOfBirth: string) => void };

export function LeadDob({ dateOfBirth, onNext }: Props) {
  const { translate } = useLocalization();
  const stored = dayFirstToMonthFirst(dateOfBirth);
  const { field, value, check } = useField((date) => problemOf(date, DobSchema(translate)), { initial: stored });
  const { onChangeText, onBlur: _, ...shown } = field;
  const submit = () => {
    if (check()) onNext(monthFirstToDayFirst(value));
  };
  return (
    <FormStep foot={<OrvantaButton isFullWidth text={translate('leadgenform', 'submit_button')} onPress={submit} />}>
      <InputDateSelector
        {...shown}
        label={translate('leadgenform', 'dob_field')}
        originalValue={stored}
        maximumDate={new Date()}
        modalHeight="auto"
        onChange={onChangeText}
      />
    </FormStep>
  );
}
