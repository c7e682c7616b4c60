/*
 * Collects one measured number, either cholesterol or upper blood pressure, through a shared form.
 * The two exported components fix the `measurement`, which selects the validation rule, the texts
 * and the help behaviour from one table. The typed value reaches `onNext` as a string, and only
 * after the rule has accepted it. A help link below the field explains the measurement and leads
 * to the shop screen.
 */
import { StyleSheet, View } from 'react-native';
import { fontStyles } from '@/base/theme/theme';
import { HelpLink } from '@/features/vitalis/Assessments/HelpLink';
import { useLocalization } from '@/state/LocalizationProvider';
import { open } from '@/state/navigation';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { Input } from '@/ui/fields/Input/Input';
import { useField } from '@/ui/fields/useField';
import { FormStep } from '@/ui/pages/FormStep';
import { FontedText } from '@/ui/text/FontedText';
import { bloodPressureSchema, cholesterolSchema } from '../answerRules';

/**
 * `as const` keeps the texts as literal types, so that they can serve as translation keys, and
 * limits `measurement` to these two entries. A new measurement needs an entry here and a component
 * that selects it.
 */
const measurements = {
  cholesterolLevel: {
    rule: cholesterolSchema,
    label: 'cholesterol_field',
    link: 'cholesterol_link',
    help: 'cholesterol_modal_description',
    isHelpOpenOnReturn: true,
  },
  upperBloodPressure: {
    rule: bloodPressureSchema,
    label: 'blood_pressure_field',
    link: 'blood_pressure_link',
    help: 'blood_pressure_modal_text',
    isHelpOpenOnReturn: false,
  },
} as const;

type Props = {
  measurement: keyof typeof measurements;
  /** Receives the digits. */
  onNext: (digits: string) => void;
  /** Lets a user who does not know the value skip the step. */
  onSkip?: () => void;
};

export const CholesterolLevel = (props: Pick<Props, 'onNext' | 'onSkip'>) => (
  <MeasurementStep {...props} measurement="cholesterolLevel" />
);

/**
 * Leaves `onSkip` out of its props, so the form draws no skip button and Next takes the full
 * width.
 */
export const BloodPressureLevel = (props: Pick<Props, 'onNext'>) => (
  <MeasurementStep {...props} measurement="upperBloodPressure" />
);

/** The field for a measured value, with help on how to get it. */
function MeasurementStep({ measurement, onNext, onSkip }: Props) {
  const { translate } = useLocalization();
  const { rule, label, link, help, isHelpOpenOnReturn } = measurements[measurement];
  // The rule is a function of `translate`, so it is called here to get the schema. `check()` in
  // the Next handler must pass before `onNext` runs.
  const { field, check, value } = useField(rule(translate));
  return (
    <FormStep
      foot={
        <View style={styles.buttons}>
          {onSkip && (
            <OrvantaButton
              variant="secondary"
              text={translate('cardiacassessment', 'label_skip')}
              onPress={onSkip}
              style={styles.button}
            />
          )}
          <OrvantaButton
            text={translate('cardiacassessment', 'label_next')}
            onPress={() => check() && onNext(value)}
            style={styles.button}
          />
        </View>
      }
    >
      <Input {...field} label={translate('cardiacassessment', label)} keyboardType="number-pad" maxLength={3} />
      <HelpLink title={translate('cardiacassessment', link)}>
        {(hide) => (
          <>
            <FontedText text={translate('cardiacassessment', help)} style={styles.text} />
            <OrvantaButton
              isFullWidth
              text={translate('cardiacassessment', 'health_mart_btn')}
              onPress={() => {
                // Closing comes before the navigation, so a user returning from the shop finds the
                // blood pressure field; for cholesterol the help is left open underneath.
                if (!isHelpOpenOnReturn) hide();
                open('HealthMart');
              }}
            />
          </>
        )}
      </HelpLink>
    </FormStep>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 16 },
  button: { flex: 1 },
  text: { ...fontStyles.body, lineHeight: 24 },
});
