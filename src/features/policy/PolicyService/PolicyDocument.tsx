import { StyleSheet, View } from 'react-native';
import { textStyles } from '@/base/theme/textStyles';
import { FontedText } from '@/ui/text/FontedText';
import { LoanStepPage } from './components/LoanStepPage';
import { UploadEntry } from './components/StepEntries';
import { UploadTitle } from './components/UploadTitle';
import type { LoanDraft } from './loanDraft';
import { policyPages } from './loanOptions';
import { useStepForm } from './useStepForm';

const pages = Object.entries(policyPages) as [keyof LoanDraft['PolicyDocument'], string][];

/** Pages of the printed policy. */
export default function PolicyDocument(): React.JSX.Element {
  const { control, next } = useStepForm('PolicyDocument');
  return (
    <LoanStepPage step="PolicyDocument" onNext={next}>
      <UploadTitle
        title="Please upload the below pages from your policy document."
        sample={{ text: ' See sample', picture: require('./pictures/samplePolicy.svg') }}
      />
      {pages.map(([name, title]) => (
        <View key={name} style={styles.page}>
          <FontedText text={title} style={styles.title} />
          <UploadEntry control={control} name={name} label={title} />
        </View>
      ))}
    </LoanStepPage>
  );
}

const styles = StyleSheet.create({
  page: { gap: 8 },
  title: textStyles.bold,
});
