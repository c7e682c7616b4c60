import { useState } from 'react';
import { useController } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { useLocalization } from '@/state/LocalizationProvider';
import { Checkbox } from '@/ui/choices/Checkbox';
import { FontedText } from '@/ui/text/FontedText';
import { Paragraph } from '@/ui/text/Paragraph/Paragraph';
import { LoanStepPage } from './components/LoanStepPage';
import { UploadEntry } from './components/StepEntries';
import { UploadTitle } from './components/UploadTitle';
import { signatureSchema } from './loanSchemas';
import { TermsAndConditionModal } from './TermsAndConditionModal';
import { useStepForm } from './useStepForm';

/** The owner signs, and agrees to the terms of the loan. */
export default function Signature(): React.JSX.Element {
  const { translate } = useLocalization();
  const { control, next } = useStepForm('Signature', { schema: signatureSchema });
  const { field: consent, fieldState } = useController({ control, name: 'hasAgreed' });
  const [isReading, setIsReading] = useState(false);
  const close = () => setIsReading(false);
  return (
    <LoanStepPage
      step="Signature"
      onNext={next}
      foot={
        <Checkbox
          hasLink
          isChecked={consent.value}
          onCheck={consent.onChange}
          isError={fieldState.invalid}
          // A screen reader treats the line as one control and offers the link inside as an action.
          accessibilityActions={[{ name: 'terms', label: 'Terms & Condition' }]}
          onAccessibilityAction={() => setIsReading(true)}
        >
          <Paragraph style={styles.consent}>
            {'I Certify, by Clicking this I agree to the, '}
            <FontedText
              text="Terms & Condition"
              color={COLORS.blue2}
              onTextPress={() => setIsReading(true)}
              style={styles.link}
            />
            {' of Orvanta services.'}
          </Paragraph>
        </Checkbox>
      }
    >
      <UploadTitle title="Please upload your signature" />
      <View style={styles.upload}>
        <FontedText text="Signature with date" style={styles.title} />
        <UploadEntry control={control} name="signature" />
      </View>
      <TermsAndConditionModal
        isVisible={isReading}
        title="Terms & Condition"
        description={translate('customerportal', 'signature_terms_n_conditions')}
        cancelButtonText="I Agree"
        onPressCancel={() => {
          close();
          consent.onChange(true);
        }}
        onPressClose={close}
        onPressBackdrop={close}
      />
    </LoanStepPage>
  );
}

const styles = StyleSheet.create({
  consent: textStyles.regular,
  link: textStyles.bold,
  upload: { gap: 8 },
  title: textStyles.bold,
});
