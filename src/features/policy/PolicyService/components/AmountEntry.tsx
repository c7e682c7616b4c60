import { type Control, type UseFormSetValue, useController, useFormState, useWatch } from 'react-hook-form';
import { View } from 'react-native';
import { useLocalization } from '@/state/LocalizationProvider';
import { Checkbox } from '@/ui/choices/Checkbox';
import { InputV2 } from '@/ui/fields/InputV2';
import type { LoanDraft } from '../loanDraft';
import { HIGHEST_LOAN } from '../loanOptions';
import { TooltipPopover } from '../TooltipPopover';
import { typedAmount } from '../typedAmount';

type Values = LoanDraft['AccountDetails'];
type Props = { control: Control<Values>; setValue: UseFormSetValue<Values> };

/** The loan amount in taka, or the maximum loan. */
export function AmountEntry({ control, setValue }: Props) {
  const { translate } = useLocalization();
  const { field, fieldState } = useController({ control, name: 'loanAmount' });
  const isMaximum = useWatch({ control, name: 'isMaximum' });
  const { isSubmitted } = useFormState({ control });

  function onMaximumAmountCheckbox(isOn: boolean) {
    setValue('isMaximum', isOn);
    setValue('loanAmount', isOn ? String(HIGHEST_LOAN) : '', { shouldValidate: isOn && isSubmitted });
  }
  return (
    <View>
      <InputV2
        ref={field.ref}
        label="Taka"
        keyboardType="number-pad"
        value={field.value ?? ''}
        onChangeText={(text) => field.onChange(typedAmount(text, field.value))}
        isDisabled={isMaximum}
        isError={fieldState.invalid}
        errorMessage={fieldState.error?.message}
      >
        <TooltipPopover title={translate('customerportal', 'loan_amount_content')} />
      </InputV2>
      <Checkbox isChecked={isMaximum} onCheck={onMaximumAmountCheckbox}>
        Maximum payable loan amount
      </Checkbox>
    </View>
  );
}
