import type { StaticScreenProps } from '@react-navigation/native';
import { useWatch } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { useSelectedPolicy } from '@/features/policy/CustomerPortal/useSelectedPolicy';
import { type PolicyInfo, payInformation } from '@/services/requests/customerPortal';
import { useQuietLoad } from '@/state/hooks/useLoad';
import { Radio } from '@/ui/choices/Radio';
import { RadioGroup } from '@/ui/choices/RadioGroup/RadioGroup';
import { ListState } from '@/ui/feedback/ListState/ListState';
import { InputV2 } from '@/ui/fields/InputV2';
import { AmountEntry } from './components/AmountEntry';
import { LoanStepPage } from './components/LoanStepPage';
import { SampleNotice } from './components/SampleNotice';
import { ChoiceEntry, UploadEntry } from './components/StepEntries';
import { UploadTitle } from './components/UploadTitle';
import { ANOTHER, accountKinds, BUSINESS, HIGHEST_LOAN, payees, relations, SELF } from './loanOptions';
import { accountDetailsSchema } from './loanSchemas';
import { useStepForm } from './useStepForm';

type Props = StaticScreenProps<{ policyNumber?: string } | undefined>;

/** The policy that the loan is asked on, the amount and who gets it. */
export default function AccountDetails({ route }: Props): React.JSX.Element {
  const selected = useSelectedPolicy(route.params);
  const policyNumber = selected?.policyNumber || undefined;
  const {
    data: policy,
    hasFailed,
    reload,
  } = useQuietLoad(policyNumber, async () => (await payInformation(policyNumber ?? '')).data.data ?? null);
  if (policy) return <AccountForm key={policy.policyNumber} policy={{ policyNumber, ...policy }} />;
  const isLoading = selected === undefined || (!!policyNumber && policy === undefined && !hasFailed);
  return (
    <LoanStepPage step="AccountDetails">
      <SampleNotice />
      <ListState isLoading={isLoading} hasFailed={hasFailed} onRetry={reload} />
    </LoanStepPage>
  );
}

function AccountForm({ policy }: { policy: PolicyInfo }) {
  const { policyNumber = '', insuredName = '', ownerName = '' } = policy;
  const { control, setValue, next } = useStepForm('AccountDetails', {
    schema: accountDetailsSchema(HIGHEST_LOAN),
    start: { policyNumber, insuredName, ownerName },
    handOn: (values) => ({ policyOwnerName: values.ownerName }),
  });
  const [payTo, kind] = useWatch({ control, name: ['payTo', 'selfOrPersonal'] });
  return (
    <LoanStepPage step="AccountDetails" onNext={next}>
      <SampleNotice />
      <InputV2 label="Policy Number" value={policyNumber} isDisabled />
      <InputV2 label="Insured Name" value={insuredName} isDisabled />
      <InputV2 label="Owner Name" value={ownerName} isDisabled />
      <AmountEntry control={control} setValue={setValue} />
      <ChoiceEntry control={control} name="payTo" label="Pay To" data={payees} />
      {payTo === SELF && (
        <RadioGroup aria-label="Pay To" value={kind} onValueChange={(value) => setValue('selfOrPersonal', value)}>
          {accountKinds.map(({ value, label }) => (
            <Radio key={value} value={value} label={label} customLabelStyles={styles.kind} />
          ))}
        </RadioGroup>
      )}
      {payTo === SELF && kind === BUSINESS && (
        <>
          <UploadTitle title="Updated Trade License" />
          <UploadEntry control={control} name="tradeLicense" />
        </>
      )}
      {payTo === ANOTHER && <ChoiceEntry control={control} name="relationship" label="Relation" data={relations} />}
    </LoanStepPage>
  );
}

const styles = StyleSheet.create({ kind: { color: COLORS.darkgray2 } });
