/*
 * Shows one phone number of a hospital as a contact row and leaves the tap to the caller.
 */
import Phone from 'lucide-react-native/icons/phone';
import { useLocalization } from '@/state/LocalizationProvider';
import { ContactRow } from './ContactRow';

type Props = {
  phone: string;
  onPress: () => void;
  /** The zero-based index among the hospital's phone numbers. */
  index: number;
  phoneNumbersLength: number;
};

export function PhoneWithIcon({ phone, onPress, index, phoneNumbersLength }: Props) {
  const label = useLocalization().translate('lifecarddiscount', 'phone_number');
  // Numbers are counted from 1, and only if there are several: index 1 of 3 adds "(2)" to the
  // label.
  return (
    <ContactRow
      icon={Phone}
      label={phoneNumbersLength > 1 ? `${label} (${index + 1})` : label}
      text={phone}
      onPress={onPress}
    />
  );
}
