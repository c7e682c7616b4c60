/*
 * Turns the digits the caller holds into a grouped amount on each render, and strips each edit
 * back to digits before reporting it, so the prefix and commas stay out of the caller's value.
 */
import { digitsOf } from '@/base/digits';
import { TextField, type TextFieldProps } from './Input/TextField';

/** "5000" shows as "Rs. 5,000". */
const masked = (digits: string) => digits && `Rs. ${digits.replace(/\B(?=(\d{3})+$)/g, ',')}`;

type Props = Omit<TextFieldProps, 'prefixText' | 'inputTextStyle' | 'customIconStyles' | 'onBlur'>;

/** Whole amounts. The caller holds and receives the digits alone. */
export function InputCurrency({ value, onChangeText, keyboardType = 'numeric', ...props }: Props) {
  // A null `value` is passed on as undefined, while one without digits shows as an empty field
  // with no prefix.
  return (
    <TextField
      {...(props as TextFieldProps)}
      keyboardType={keyboardType}
      value={value == null ? undefined : masked(digitsOf(`${value}`))}
      onChangeText={(text) => onChangeText?.(digitsOf(text))}
    />
  );
}
