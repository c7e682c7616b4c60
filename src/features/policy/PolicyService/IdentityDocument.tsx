import { useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { LoanStepPage } from './components/LoanStepPage';
import { ChoiceEntry, UploadEntry } from './components/StepEntries';
import { UploadTitle } from './components/UploadTitle';
import { bankProofs, identityDocuments, NATIONAL_CARD } from './loanOptions';
import { IdentityDocumentSchema } from './loanSchemas';
import { useStepForm } from './useStepForm';

/** The step for the owner's identity document and the proof of the bank account. */
export default function IdentityDocument(): React.JSX.Element {
  const { control, setValue, next } = useStepForm('IdentityDocument', { schema: IdentityDocumentSchema() });
  const [identity, proof] = useWatch({ control, name: ['documentType', 'CdocumentType'] });
  const hasTwoSides = identity === NATIONAL_CARD;
  /** Files belong to the document that they were picked for. */
  const drop = (...names: ('front' | 'back' | 'bankProof')[]) => {
    for (const name of names) setValue(name, []);
  };
  return (
    <LoanStepPage step="IdentityDocument" onNext={next}>
      <UploadTitle
        title="Please upload both side of your National Identity Card/Valid Passport/Valid Driving License"
        kind="pictures"
      />
      <ChoiceEntry
        control={control}
        name="documentType"
        label="Select Document Type"
        data={identityDocuments}
        onSelect={(value) => value !== identity && drop('front', 'back')}
      />
      {!!identity && (
        <UploadEntry
          control={control}
          name="front"
          kind="pictures"
          text={hasTwoSides ? 'Upload Front Side' : 'Upload'}
        />
      )}
      {hasTwoSides && <UploadEntry control={control} name="back" kind="pictures" text="Upload Back Side" />}
      <View style={styles.second}>
        <UploadTitle title="Please upload (MICR Cheque Leaf/Bank statement/Certificate)" kind="pictures" />
      </View>
      <ChoiceEntry
        control={control}
        name="CdocumentType"
        label="Select Document Type"
        data={bankProofs}
        onSelect={(value) => value !== proof && drop('bankProof')}
      />
      {!!proof && <UploadEntry control={control} name="bankProof" kind="pictures" />}
    </LoanStepPage>
  );
}

const styles = StyleSheet.create({ second: { marginTop: 12 } });
