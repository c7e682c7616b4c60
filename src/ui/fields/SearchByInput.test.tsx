/*
 * Checks the search field from three sides: the wrapper that keeps its own text, the input beneath
 * it that is told its value, and the card that shows or hides itself for a search text. Callbacks
 * are recorded in order, so the assertions cover sequence as well as values.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderScreen } from '@/testing/renderScreen';
import { SearchListCard } from '@/ui/cards/SearchListCard';
import { InputComponent } from './InputComponent';
import { SearchByInput } from './SearchByInput';

test('reports each change at once, and "" when cleared', () => {
  const told = jest.fn();
  renderScreen(<SearchByInput placeholder="Hospital" onChangeTextForSearch={told} />);
  fireEvent.changeText(screen.getByLabelText('Hospital'), 'City');
  fireEvent.press(screen.getByRole('button', { name: 'Clear' }));
  // Each call has one argument, so flattening [['City'], ['']] gives the two texts in the order
  // they were reported.
  expect(told.mock.calls.flat()).toEqual(['City', '']);
  expect(screen.getByLabelText('Hospital').props.value).toBe('');
});

test('reports focus to the parent, and a filled field counts as focused', () => {
  const calls: unknown[] = [];
  // The value comes only from this argument: the callbacks record and store nothing, so the field
  // is filled or emptied by a rerender alone.
  const field = (value: string) => (
    <InputComponent
      search
      placeHolder="Hospital"
      value={value}
      setValue={(text) => calls.push(text)}
      setFocused={(focused) => calls.push(focused)}
      onCrossIconPressed={() => calls.push('cross')}
    />
  );
  const { rerender } = renderScreen(field(''));
  fireEvent(screen.getByLabelText('Hospital'), 'focus');
  fireEvent(screen.getByLabelText('Hospital'), 'blur');
  rerender(field('City'));
  fireEvent(screen.getByLabelText('Hospital'), 'blur');
  fireEvent.press(screen.getByRole('button', { name: 'Clear' }));
  // Focus gives true and blurring the empty field false. With "City" in it the next report is true
  // despite the blur, and clearing then gives the empty text, the cross callback and false, in
  // that order.
  expect(calls).toEqual([true, false, true, '', 'cross', false]);
});

test.each([
  ['City Hospital', 'HOSP', 'Hosp'],
  ['Ana Ana', 'ana', 'Ana'],
  ['City Hospital', 'clinic', undefined],
])('the row "%s" shows only if it matches "%s", with the match in bold', (title, search, found) => {
  renderScreen(<SearchListCard title={title} ambulanceName={search} />);
  const row = screen.queryByRole('button', { name: title });
  expect(!!row).toBe(!!found);
  // "Ana Ana" can contain the match twice, and a query for a single element would throw on that,
  // so the first one is taken.
  if (found) expect(screen.getAllByText(found)[0]).toHaveStyle({ fontFamily: 'NotoSans-Bold' });
});
