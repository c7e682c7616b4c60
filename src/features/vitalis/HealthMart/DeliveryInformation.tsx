/*
 * Collects the name, mobile number and address, and opens the summary once all three pass their
 * rules. The form library holds the values; `useEntry` connects each one to a field on the screen
 * and returns its error along with it. Typing validates the field being edited, and submitting
 * validates them all. The values themselves are not handed to the next screen.
 */
import { type Control, useController, useForm } from 'react-hook-form';
import { ScrollView, StyleSheet } from 'react-native';
import { typedMobileNumber } from '@/base/mobileNumber';
import { fontStyles } from '@/base/theme/theme';
import { useLocalization } from '@/state/LocalizationProvider';
import { open } from '@/state/navigation';
import { Input } from '@/ui/fields/Input/Input';
import { HeaderAnimatedTol } from '@/ui/headers/HeaderAnimatedTol';
import { BottomBar } from '@/ui/pages/BottomBar';
import { DialogBox } from '@/ui/sheets/DialogBox';
import { FontedText } from '@/ui/text/FontedText';
import { OrderPreviewNotice } from './components/OrderPreviewNotice';
import { deliveryInformationRules } from './deliveryInformationRules';

/**
 * Gives the form its starting values and, through `Delivery`, its field names and types. The
 * values are strings and not undefined, which keeps the inputs controlled from the first render.
 */
const empty = { fullName: '', mobileNumber: '', deliveryAddress: '' };
type Delivery = typeof empty;
type Rules = ReturnType<typeof deliveryInformationRules>;

/**
 * Turns a form field into the props that `Input` and `DialogBox` take, ready to spread. It calls a
 * hook, so it must run for the same fields in the same order on every render.
 */
function useEntry(control: Control<Delivery>, name: keyof Delivery, rules: Rules[keyof Rules]) {
  const { field, fieldState } = useController({ control, name, rules });
  return {
    value: field.value,
    onChangeText: field.onChange as (text: string) => void,
    isError: fieldState.invalid,
    errorMessage: fieldState.error?.message,
  };
}

/** The delivery address form. Its input is kept only while the screen is mounted. */
export default function DeliveryInformation() {
  const { translate } = useLocalization();
  // Focusing the first invalid field is switched off; `useEntry` does not pass on the field's ref,
  // so the library would have no input to focus.
  const { control, handleSubmit } = useForm({ mode: 'onChange', shouldFocusError: false, defaultValues: empty });
  // Built on each render, so the messages come from the current `translate`.
  const rules = deliveryInformationRules(translate);
  const fullName = useEntry(control, 'fullName', rules.fullName);
  // The rule is called `phoneNumber` although the field is `mobileNumber`. In the markup, the
  // handler after the spread replaces the plain one, so that `typedMobileNumber` sees both the new
  // and the previous text. The limit of 12 counts spaces: '1711 555 666' is ten digits and two
  // spaces.
  const mobileNumber = useEntry(control, 'mobileNumber', rules.phoneNumber);
  const deliveryAddress = useEntry(control, 'deliveryAddress', rules.deliveryAddress);
  // The callback runs only if every rule passes; otherwise the errors appear at the fields and the
  // screen stays.
  const submit = handleSubmit(() => open('DeliverySummary'));
  // With taps set to "handled", a control inside the scroll view responds to the first tap while
  // the keyboard is open, instead of that tap just closing the keyboard.
  return (
    <HeaderAnimatedTol
      shrinkHeader
      title="Delivery Information"
      showBackBtn
      backHandler={() => open('CartCheckout')}
      showCloseBtn
      closeHandler={() => open('MedEasyProducts')}
      isProgressBar={false}
    >
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.fields}>
        <OrderPreviewNotice />
        <FontedText role="heading" text="Fill up your delivery info" style={fontStyles.h3} />
        <Input {...fullName} label="Full Name" autoCapitalize="words" autoComplete="name" />
        <Input
          {...mobileNumber}
          onChangeText={(next) => mobileNumber.onChangeText(typedMobileNumber(next, mobileNumber.value))}
          label={translate('leadgenform', 'mobile_number_field')}
          prefixText="+880"
          keyboardType="number-pad"
          maxLength={12}
        />
        <FontedText role="heading" text="Delivery Address" style={fontStyles.h3} />
        <DialogBox
          {...deliveryAddress}
          label="Enter full address"
          height={102}
          maxLength={500}
          bottomTextType="countup"
        />
      </ScrollView>
      <BottomBar text="Submit Order" onPress={() => void submit()} />
    </HeaderAnimatedTol>
  );
}

const styles = StyleSheet.create({ fields: { gap: 16, padding: 16 } });
