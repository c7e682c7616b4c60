/*
 * Takes the invoice number and hands it to DiscountDetails, together with the patient and hospital
 * received from the route. The typed text is the source for everything else: the problem and its
 * message are derived from it on each render, while isChecked decides whether they are shown.
 * ChosenHospital sits above the input and offers the way back to the hospital picker.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import { type ComponentRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAnalytics } from '@/state/AnalyticsProvider';
import { useFirstFocus } from '@/state/hooks/useFirstFocus';
import { useLocalization } from '@/state/LocalizationProvider';
import { open } from '@/state/navigation';
import { FieldShell, fieldText, useFieldMeasures } from '@/ui/fields/Input/FieldShell';
import { Input } from '@/ui/fields/Input/Input';
import { FontedText } from '@/ui/text/FontedText';
import { LifeCardStep } from './components/LifeCardStep';
import { PencilEdit } from './components/PencilEdit';
import { invoiceProblem } from './invoiceNumber';
import { shortened, type VisitParams } from './patient';

type Props = StaticScreenProps<VisitParams | undefined>;

/** The cashier reads out the number of the discounted invoice. */
export default function EnterInvoiceNumber({ route }: Props): React.JSX.Element {
  const { translate } = useLocalization();
  const { linkClick } = useAnalytics();
  // Both may be undefined here. They are passed on unchanged, since DiscountDetails needs them for
  // its request.
  const { patientData, hospitalData } = route.params ?? {};
  const entry = useFirstFocus<ComponentRef<typeof Input>>();
  const [invoiceNumber, setInvoiceNumber] = useState('');
  // Starts false so that an untouched field shows no error on opening. The first edit or a press
  // on the button turns it on, and it stays on for as long as the screen is mounted.
  const [isChecked, setIsChecked] = useState(false);
  // Computed rather than stored, so it cannot lag behind the text. A falsy result means the number
  // is accepted; otherwise it is one of the keys of messages.
  const problem = invoiceProblem(invoiceNumber);
  const messages = {
    empty: translate('lifecarddiscount', 'empty_error_message'),
    sign: 'Please enter numbers, letters and - _ / . # &',
  };
  return (
    <LifeCardStep
      step={3}
      title={translate('lifecarddiscount', 'invoice_title')}
      buttonText={translate('lifecarddiscount', 'next_button')}
      onNext={() => {
        // Set even when there is a problem, so that pressing the button on an untouched field
        // reveals the message instead of seeming to do nothing.
        setIsChecked(true);
        if (!problem) open('DiscountDetails', { invoiceNumber, patientData, hospitalData });
      }}
      onClose={() => void linkClick('lifecard:enter invoice number', 'close')}
    >
      <View style={styles.fields}>
        <ChosenHospital name={hospitalData?.hospitalName ?? ''} />
        <Input
          ref={entry}
          label={translate('lifecarddiscount', 'invoice_number_input')}
          value={invoiceNumber}
          onChangeText={(text) => {
            // React batches both updates into one render, so the new text appears together with
            // its own verdict.
            setInvoiceNumber(text);
            setIsChecked(true);
          }}
          autoCapitalize="characters"
          autoCorrect={false}
          isError={isChecked && !!problem}
          errorMessage={problem && messages[problem]}
        />
      </View>
    </LifeCardStep>
  );
}

/** Looks like a field but is read-only: the hospital is chosen in the first step. */
function ChosenHospital({ name }: { name: string }) {
  const { translate } = useLocalization();
  // The measures come from the shared field shell: the label's room becomes the top padding and
  // the height a minimum, so the row can still grow.
  const { labelRoom, height } = useFieldMeasures();
  const label = translate('lifecarddiscount', 'select_hospital_input');
  return (
    <FieldShell label={label} isRaised>
      <View style={[styles.hospital, { paddingTop: labelRoom, minHeight: height }]}>
        <FontedText text={shortened(name, 40, 40, '  ...')} style={[fieldText, styles.name]} />
        <PencilEdit label={label} onPress={() => open('SelectHospital')} />
      </View>
    </FieldShell>
  );
}

/**
 * The name's flex takes the width left over and so pushes the pencil to the end of the row.
 */
const styles = StyleSheet.create({
  fields: { gap: 16, padding: 16, paddingTop: 24 },
  hospital: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 12, paddingBottom: 6 },
  name: { flex: 1, lineHeight: 22 },
});
