/*
 * Renders the card once and presses its title, its link and its title again, checking the box
 * after each press. No new props are passed in between, so the tick must come from the card's own
 * state.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderScreen } from '@/testing/renderScreen';
import { TextInfoCardWithCheckbox } from './TextInfoCardWithCheckbox';

test('a press on the title ticks and clears the box; the link leaves it alone', () => {
  // One list for the three callbacks, so the last check covers their order as well as their
  // arguments.
  const calls: unknown[] = [];
  const card = (
    <TextInfoCardWithCheckbox
      title="Fire cover"
      value={7}
      cta="Read more"
      ctaPress={() => calls.push('read')}
      onCheck={(choice) => calls.push(['on', choice])}
      unCheck={(choice) => calls.push(['off', choice])}
    />
  );
  renderScreen(card);
  fireEvent.press(screen.getByText('Fire cover'));
  expect(screen.getByRole('checkbox')).toBeChecked();
  fireEvent.press(screen.getByText('Read more'));
  expect(screen.getByRole('checkbox')).toBeChecked();
  fireEvent.press(screen.getByText('Fire cover'));
  expect(screen.getByRole('checkbox')).not.toBeChecked();
  const choice = { title: 'Fire cover', value: 7 };
  expect(calls).toEqual([['on', choice], 'read', ['off', choice]]);
});
