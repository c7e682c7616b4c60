import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
import { fontStyles } from '../../../../base/theme';
import { useLocalization } from '../../../../state/LocalizationProvider';
import { FontedText } from '../../../../ui/FontedText/FontedText';
import { Input } from '../../../../ui/Input/Input';
import { OrvantaButton } from '../../../../ui/OrvantaButton/OrvantaButton';
import { useField } from '../../../account/TolLogin/useField';
import { FormStep } from '../../Assessments/FormStep';
import { HelpLink } from '../../Assessments/HelpLink';
import { waistMeasurementSchema } from '../answerRules';

type Props = {
  /** Receives the inches as typed. */
  onNext: (inches: string) => void;
};

export function WaistStep({ onNext }: Props) {
  const { translate } = useLocalization();
  const { field, check, value } = useField(waistMeasurementSchema(translate));

  return (
    <FormStep
      foot={
        <OrvantaButton
          isFullWidth
          text={translate('diabetesriskassessment', 'submit_button')}
          onPress={() => check() && onNext(value)}
        />
      }
    >
      <Input
        {...field}
        label={translate('diabetesriskassessment', 'waist_field')}
        keyboardType="decimal-pad"
        maxLength={5}
        onChangeText={(inches) => !inches.includes('..') && field.onChangeText(inches)}
      />
      <HelpLink title={translate('diabetesriskassessment', 'waist_notification_title')}>
        {() => (
          <>
            <Image source={require('../pictures/measurement.svg')} contentFit="contain" style={styles.picture} />
            <FontedText text={translate('diabetesriskassessment', 'waist_notification_content')} style={styles.text} />
          </>
        )}
      </HelpLink>
    </FormStep>
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%', aspectRatio: 320 / 220, maxHeight: 260 },
  text: { ...fontStyles.body, lineHeight: 24 },
});
