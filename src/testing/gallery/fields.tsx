/*
 * Puts the text inputs side by side in their plain, password, prefixed, disabled and failed
 * variants. Three of them are controlled by local state and can be edited with the value fed back.
 * The others get a fixed value or none, so they show one state each.
 */
import Info from 'lucide-react-native/icons/info';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { useLocalization } from '@/state/LocalizationProvider';
import { Input } from '@/ui/fields/Input/Input';
import { InputCurrency } from '@/ui/fields/InputCurrency';
import { InputV2 } from '@/ui/fields/InputV2';

export default function Fields() {
  const { translate } = useLocalization();
  const [email, setEmail] = useState('');
  // Holds the number without the country code, which the input gets separately as prefixText, so
  // the state never contains "+880" unless it is typed in.
  const [mobile, setMobile] = useState('1712 345 678');
  // The amount is kept as a string, as the input receives it, and not as a number.
  const [amount, setAmount] = useState('5000');
  const username = translate('login', 'username_field');
  const password = translate('login', 'password_field');
  // Spread into several inputs to give them the same icon. The press handler does nothing; it is
  // there so that the icon is passed together with an action.
  const info = { icon: Info, iconLabel: 'About this', onPressIcon: () => {} };
  return (
    <ScrollView contentContainerStyle={{ padding: 16, paddingTop: 40, gap: 16 }}>
      <Input label={username} value={email} onChangeText={setEmail} keyboardType="email-address" />
      <Input label={password} secureTextEntry description={translate('registration', 'confirm_password_field')} />
      <Input label={password} secureTextEntry value="Sunrise42" isDisabled />
      <Input
        label={translate('leadgenform', 'mobile_number_field')}
        prefixText="+880"
        value={mobile}
        onChangeText={setMobile}
        keyboardType="phone-pad"
      />
      <Input label={username} value="amina@" isError errorMessage="This field is required" {...info} />
      <Input
        label={username}
        value="amina@example.test"
        isDisabled
        isError
        errorMessage="Error and disabled"
        {...info}
      />
      <InputCurrency label="Amount" value={amount} onChangeText={setAmount} />
      <InputV2 label="Policy Number" value="10000001" isDisabled {...info} />
      <InputV2 label="Loan amount" {...info} />
      <InputV2 label="Loan amount" isError errorMessage="This field is required" description="At most 1,00,000" />
    </ScrollView>
  );
}
