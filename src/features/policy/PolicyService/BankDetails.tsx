import type { StaticScreenProps } from '@react-navigation/native';
import { useWatch } from 'react-hook-form';
import { useDebouncedValue } from '@/state/hooks/useDebouncedValue';
import { useLocalization } from '@/state/LocalizationProvider';
import { InputV2 } from '@/ui/fields/InputV2';
import { LoanStepPage } from './components/LoanStepPage';
import { ChoiceEntry, TextEntry, UploadEntry } from './components/StepEntries';
import { UploadTitle } from './components/UploadTitle';
import { useLoanDraft } from './loanDraft';
import { banks, branches } from './loanOptions';
import { BankDetailsSchema } from './loanSchemas';
import { TooltipPopover } from './TooltipPopover';
import { useStepForm } from './useStepForm';

type Props = StaticScreenProps<{ policyOwnerName?: string } | undefined>;

/** Names are compared without whitespace and case. */
const plain = (name: string) => name.replace(/\s/g, '').toLowerCase();

/** The account that the loan is paid into. */
export default function BankDetails({ route }: Props): React.JSX.Element {
  const { translate } = useLocalization();
  const knownOwner = useLoanDraft(({ AccountDetails }) => AccountDetails?.ownerName);
  const owner = plain(route.params?.policyOwnerName ?? knownOwner ?? '');
  const { control, setValue, formState, next } = useStepForm('BankDetails', { schema: BankDetailsSchema() });
  const [holderName, paymentType] = useWatch({ control, name: ['accountHolderName', 'paymentType'] });
  const holder = useDebouncedValue(holderName === undefined ? owner : plain(holderName), 500);

  function fillBranch(name: string) {
    const branch = branches.find(({ value }) => value === name);
    if (!branch) return;
    const shown = { shouldValidate: formState.isSubmitted };
    setValue('routingNumber', branch.routingNumber, shown);
    setValue('location', branch.location, shown);
  }
  return (
    <LoanStepPage step="BankDetails" onNext={next}>
      <TextEntry control={control} name="accountHolderName" label="Name of Bank A/C Holder" autoCapitalize="words">
        <TooltipPopover title="Name must match bank records." />
      </TextEntry>
      {owner !== '' && holder !== owner && (
        <>
          <UploadTitle title="Name Mismatch Application" />
          <UploadEntry control={control} name="nameMismatch" />
        </>
      )}
      <TextEntry control={control} name="accountNumber" label="Account Number" autoCapitalize="sentences" />
      <ChoiceEntry control={control} name="bankName" label="Bank Name" data={banks} />
      <ChoiceEntry control={control} name="branchName" label="Branch" data={branches} onSelect={fillBranch} />
      <TextEntry control={control} name="routingNumber" label="Routing" isTextFieldDisabled />
      <TextEntry control={control} name="location" label="Location" isTextFieldDisabled />
      <InputV2 label="Payment Type" value={paymentType} isTextFieldDisabled>
        <TooltipPopover title={translate('customerportal', 'payment_type_content')} />
      </InputV2>
    </LoanStepPage>
  );
}
