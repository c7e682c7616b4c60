/*
 * Checks that the switch does not hold on to the handler of an earlier render.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderScreen } from '@/testing/renderScreen';
import { ToggleSwitch } from './ToggleSwitch';

test('a press calls the latest handler, even if isOn has not changed', () => {
  const [older, newer] = [jest.fn(), jest.fn()];
  const { rerender } = renderScreen(<ToggleSwitch label="Remind me" onToggle={older} />);
  // Only the label and the handler change here, so a handler cached by isOn would still be the
  // older one.
  rerender(<ToggleSwitch label="Remind me at 8" onToggle={newer} />);
  fireEvent.press(screen.getByRole('switch', { name: 'Remind me at 8', checked: false }));
  expect([older, newer].map(({ mock }) => mock.calls.length)).toEqual([0, 1]);
});
