import { useState } from 'react';
import { ScrollView } from 'react-native';
import { useLocalization } from '@/state/LocalizationProvider';
import { BasePinInput } from '@/ui/fields/BasePinInput';
import { InputOTP } from '@/ui/fields/InputOTP/InputOTP';
import { FontedText } from '@/ui/text/FontedText';

export default function Codes() {
  const { translate } = useLocalization();
  const [seen, setSeen] = useState('');
  const invalid = translate('login', 'invalid_verification_code');
  return (
    <ScrollView contentContainerStyle={{ padding: 16, paddingTop: 40, gap: 24 }}>
      <BasePinInput onCodeFilled={(code) => setSeen(`handed over ${code}`)} description={seen} />
      <BasePinInput aria-label="Kept" />
      <BasePinInput aria-label="Wrong" isError errorMessage={invalid} />
      <BasePinInput aria-label="Disabled" isDisabled />
      <FontedText text="InputOTP" />
      <InputOTP aria-label="OTP" />
      <InputOTP aria-label="OTP wrong" isError autoFocus={false} />
    </ScrollView>
  );
}
