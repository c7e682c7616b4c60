/*
 * Checks a group with two kinds of option, whose values differ only in type.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderScreen } from '@/testing/renderScreen';
import { Radio } from '../Radio';
import { RadioBorder } from '../RadioBorder';
import { RadioGroup } from './RadioGroup';

test('an option is selected by strict equality, and a press reports its value', () => {
  const choose = jest.fn();
  renderScreen(
    <RadioGroup<string | number> value={1} onValueChange={choose} errorMessage="Choose one">
      <Radio value="1" label="Text" />
      <RadioBorder value={1} label="Number" />
    </RadioGroup>,
  );
  expect(screen.getByRole('radio', { name: 'Text' })).not.toBeChecked();
  expect(screen.getByRole('radio', { name: 'Number' })).toBeChecked();
  fireEvent.press(screen.getByRole('radio', { name: 'Text' }));
  // One call with one argument: the value arrives as a string, without the press event.
  expect(choose.mock.calls).toEqual([['1']]);
  // The group was not rendered again with a new value, so the selection stays.
  expect(screen.getByRole('radio', { name: 'Number' })).toBeChecked();
  // The message was passed, but isError was not.
  expect(screen.queryByText('Choose one')).toBeNull();
});
