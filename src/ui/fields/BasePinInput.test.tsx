/*
 * Drives the code entry through its accessible field and checks what it reports, submits and
 * shows. Fake timers stand in for the delay before submission.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderScreen } from '@/testing/renderScreen';
import { BasePinInput } from './BasePinInput';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const type = (text: string) => fireEvent.changeText(screen.getByLabelText('Verification code'), text);
const shown = () => screen.getByLabelText('Verification code').props.value;

test('a complete code is submitted once, after 300 ms, and the boxes are cleared', () => {
  const filled = jest.fn();
  const changed = jest.fn();
  renderScreen(<BasePinInput onCodeFilled={filled} onChangeText={changed} />);
  type('12345');
  type('123456');
  // The boxes now hold five digits, but the six-digit code is already waiting.
  type('12345'); // an edit during the delay does not cancel the code
  act(() => jest.advanceTimersByTime(299));
  expect(filled).not.toHaveBeenCalled();
  // Runs well past the deadline, so a second submission would be caught too.
  act(() => jest.advanceTimersByTime(1000));
  expect(filled.mock.calls).toEqual([['123456']]);
  expect(shown()).toBe('');
  // The first empty string comes from mounting, the last from clearing after submission.
  expect(changed.mock.calls.flat()).toEqual(['', '12345', '123456', '12345', '']);
});

test('an unmounted input submits nothing', () => {
  const filled = jest.fn();
  renderScreen(<BasePinInput onCodeFilled={filled} />);
  type('123456');
  // Unmounting must clear the pending timer.
  screen.unmount();
  act(() => jest.runAllTimers());
  expect(filled).not.toHaveBeenCalled();
});

test.each([
  ['replaces a partial code with a complete one', '12', '12654321', '654321'],
  ['extracts the code from a pasted message', '', 'Code: 123 456.', '123456'],
  ['converts Bangla digits', '১', '1২', '12'],
  ['ignores an extra digit', '123456', '1234567', '123456'],
])('the input %s', (_, before, text, code) => {
  // Without `onCodeFilled` a complete code is not cleared, so it can be read back.
  renderScreen(<BasePinInput />);
  type(before);
  type(text);
  expect(shown()).toBe(code);
});
