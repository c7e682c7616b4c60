/*
 * Types into `DialogBox` through its accessibility label and checks the counter and the message
 * that follow.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderScreen } from '@/testing/renderScreen';
import { DialogBox } from './DialogBox';

const LIMIT = 'You have reached the Character Limit';

test('the counter counts only typed text, up to the limit', () => {
  // The caller's "abc" is not counted: without `overflowMessage` the count starts at zero and
  // moves only with change events.
  renderScreen(<DialogBox label="Note" value="abc" maxLength={5} />);
  const type = (text: string) => fireEvent.changeText(screen.getByLabelText('Note'), text);
  expect(screen.getByText('5 characters left')).toBeTruthy();
  type('ab');
  expect(screen.getByText('3/5 characters left')).toBeTruthy();
  type('abcde');
  expect(screen.getByText(LIMIT)).toBeTruthy();
  type('');
  expect(screen.getByText('5 characters left')).toBeTruthy();
  expect(screen.queryByText(LIMIT)).toBeNull();
});

test('the form’s error message overrides the limit message', () => {
  // Two characters fill the limit of 2, so both messages apply at once and the form's own must
  // win.
  renderScreen(<DialogBox label="Note" maxLength={2} bottomTextType="countup" isError errorMessage="No numbers" />);
  fireEvent.changeText(screen.getByLabelText('Note'), '12');
  expect(screen.getByText('2/2')).toBeTruthy();
  expect(screen.getByRole('alert')).toHaveTextContent('No numbers');
});
