/*
 * Checks which handler runs when a card is given two.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderScreen } from '@/testing/renderScreen';
import { EntryCard } from './EntryCard';

test("a caller's onPress overrides the card's own handler", () => {
  const own = jest.fn();
  const callers = jest.fn();
  renderScreen(<EntryCard cardTitle="FAQ" description="" onCustomEntryCardPress={own} onPress={callers} />);
  fireEvent.press(screen.getByRole('button', { name: 'FAQ' }));
  // Comparing both counts proves that the caller's handler replaces the card's own and does not
  // run beside it.
  expect([own.mock.calls.length, callers.mock.calls.length]).toEqual([0, 1]);
});
