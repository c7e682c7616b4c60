/*
 * Exercises the shared text field through `Input`, `InputV2` and `InputCurrency`. The tests find
 * the input by its label, fire events at it and check what is drawn or reported to the caller.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import Info from 'lucide-react-native/icons/info';
import { useState } from 'react';
import { renderScreen } from '@/testing/renderScreen';
import { InputCurrency } from '../InputCurrency';
import { InputV2 } from '../InputV2';
import { Input } from './Input';

const field = () => screen.getByLabelText('Field');

test('the prefix is shown while the field is focused or filled', () => {
  const { rerender } = renderScreen(<Input label="Field" prefixText="+880" value="" />);
  expect(screen.queryByText('+880')).toBeNull();
  fireEvent(field(), 'focus');
  expect(screen.getByText('+880')).toBeTruthy();
  fireEvent(field(), 'blur');
  expect(screen.queryByText('+880')).toBeNull();
  // A value raises the prefix without any focus.
  rerender(<Input label="Field" prefixText="+880" value="1712" />);
  expect(screen.getByText('+880')).toBeTruthy();
});

test('hidden text can be shown, but not in a disabled field', () => {
  const { rerender } = renderScreen(<Input label="Field" secureTextEntry value="Sunrise42" />);
  expect(field().props.secureTextEntry).toBe(true);
  fireEvent.press(screen.getByRole('button', { name: 'Show text' }));
  expect(field().props.secureTextEntry).toBe(false);
  // The earlier press left the text revealed; disabling the field must hide it regardless of that
  // state.
  rerender(<Input label="Field" secureTextEntry value="Sunrise42" isDisabled />);
  expect(field().props.secureTextEntry).toBe(true);
  expect(screen.queryByRole('button')).toBeNull();
});

test('the error message is shown, even under a disabled field', () => {
  const { rerender } = renderScreen(<Input label="Field" errorMessage="Too short" description="Eight letters" />);
  // A message alone is not enough: it needs `isError`.
  expect(screen.queryByText('Too short')).toBeNull();
  rerender(<Input label="Field" isError isDisabled errorMessage="Too short" description="Eight letters" />);
  expect(screen.getByRole('alert')).toHaveTextContent('Too short');
  expect(screen.getByText('Eight letters')).toBeTruthy();
});

// The last column tells whether the icon's button still works while typing is blocked.
test.each([
  ['a field with typing disabled', Input, { isTextFieldDisabled: true }, true],
  ['a disabled field', Input, { isDisabled: true }, false],
  ['a disabled field of the policy service', InputV2, { isDisabled: true }, true],
])('%s is not editable, and its icon is enabled or disabled separately', (_, Field, props, works) => {
  const typed = jest.fn();
  const pressed = jest.fn();
  renderScreen(
    <Field label="Field" {...props} onChangeText={typed} icon={Info} iconLabel="Help" onPressIcon={pressed} />,
  );
  // The testing library does not deliver a text change to an input that is not editable.
  fireEvent.changeText(field(), 'x');
  expect(typed).not.toHaveBeenCalled();
  const icon = screen.queryByRole('button', { name: 'Help' });
  // In the disabled `Input` the icon is only a picture, so there is no button to press.
  if (icon) fireEvent.press(icon);
  expect(pressed).toHaveBeenCalledTimes(works ? 1 : 0);
});

// Only the numeric keypads convert: "৫,৬" first becomes "5,6", then "5.6". The default keyboard
// leaves Bangla digits and commas alone.
test.each([
  ['decimal-pad', '৫,৬', '5.6'],
  ['number-pad', '৫৬', '56'],
  ['default', '৫, ৬', '৫, ৬'],
] as const)('the keypad "%s" types %s as %s', (keyboardType, text, expected) => {
  const typed = jest.fn();
  renderScreen(<Input label="Field" keyboardType={keyboardType} onChangeText={typed} />);
  fireEvent.changeText(field(), text);
  expect(typed).toHaveBeenCalledWith(expected);
});

test('an amount is shown with its unit and reported as digits', () => {
  const reported = jest.fn();
  // Holds the amount as a caller would, so each reported value returns to the field and is
  // formatted again.
  function Amount() {
    const [amount, setAmount] = useState('5000');
    // Called on each render, so its last call has the current state.
    reported(amount);
    return <InputCurrency label="Field" value={amount} onChangeText={setAmount} />;
  }
  renderScreen(<Amount />);
  expect(field().props.value).toBe('Rs. 5,000');
  // Imitates typing one more zero at the end of "Rs. 5,000".
  fireEvent.changeText(field(), 'Rs. 5,0000');
  expect(reported).toHaveBeenLastCalledWith('50000');
  // With no digits left the unit goes too, leaving the field empty.
  fireEvent.changeText(field(), 'Rs. ');
  expect(field().props.value).toBe('');
});
