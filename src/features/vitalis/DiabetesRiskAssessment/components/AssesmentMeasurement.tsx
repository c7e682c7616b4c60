import { StyleSheet } from 'react-native';
import { fontStyles } from '@/base/theme/theme';
import { HelpLink } from '@/features/vitalis/Assessments/HelpLink';
import { useLocalization } from '@/state/LocalizationProvider';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { Input } from '@/ui/fields/Input/Input';
import { useField } from '@/ui/fields/useField';
import { FormStep } from '@/ui/pages/FormStep';
import { Picture } from '@/ui/photos/Picture';
import { FontedText } from '@/ui/text/FontedText';
import { waistMeasurementSchema } from '../answerRules';
import type { DiabetesAnswer } from '../score';
import { getPoints } from '../waist';

type Props = {
  /** The recorded answers about gender and birthplace, which set the limits. */
  gender?: string;
  born?: string;
  onNext: (answer: DiabetesAnswer) => void;
};

export function AssesmentMeasurement({ gender, born, onNext }: Props) {
  const { translate } = useLocalization();
  const { field, check, value } = useField(waistMeasurementSchema(translate));

  return (
    <FormStep
      foot={
        <OrvantaButton
          isFullWidth
          text={translate('diabetesriskassessment', 'submit_button')}
          onPress={() => check() && onNext({ option: value, point: getPoints(value, gender, born) })}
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
            <Picture source={require('../pictures/measurement.svg')} contentFit="contain" style={styles.picture} />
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
