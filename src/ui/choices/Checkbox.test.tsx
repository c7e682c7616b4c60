/*
 * Presses a `Checkbox` found by its label and compares what its two callbacks received for a
 * clear, a ticked and a disabled box.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderScreen } from '@/testing/renderScreen';
import { Checkbox } from './Checkbox';

// The last two columns are the argument lists of the first call. Undefined means that there was no
// call, since `mock.calls[0]` does not exist then.
test.each([
  [false, false, [true], ['consent']],
  [true, false, [false], [null]],
  [false, true, undefined, undefined],
])(
  'a press reports state and value unless disabled (checked: %s, disabled: %s)',
  (isChecked, isDisabled, state, value) => {
    const onCheck = jest.fn();
    const onCheckWithValue = jest.fn();
    renderScreen(
      <Checkbox value="consent" {...{ isChecked, isDisabled, onCheck, onCheckWithValue }}>
        I agree
      </Checkbox>,
    );
    fireEvent.press(screen.getByRole('checkbox', { name: 'I agree' }));
    expect(onCheck.mock.calls[0]).toEqual(state);
    expect(onCheckWithValue.mock.calls[0]).toEqual(value);
  },
);
