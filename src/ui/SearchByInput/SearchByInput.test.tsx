import { fireEvent, screen } from '@testing-library/react-native';
import { renderScreen } from '../../testing/renderScreen';
import { SearchListCard } from '../SearchListCard/SearchListCard';
import { SearchByInput } from './SearchByInput';

test('tells each change at once, and "" when it is cleared', () => {
  const told = jest.fn();
  renderScreen(<SearchByInput placeholder="Hospital" onChangeTextForSearch={told} />);
  fireEvent.changeText(screen.getByLabelText('Hospital'), 'City');
  fireEvent.press(screen.getByRole('button', { name: 'Clear' }));
  expect(told.mock.calls.flat()).toEqual(['City', '']);
  expect(screen.getByLabelText('Hospital').props.value).toBe('');
});

test.each([
  ['City Hospital', 'HOSP', 'Hosp'],
  ['Ana Ana', 'ana', 'Ana'],
  ['City Hospital', 'clinic', undefined],
])('%s searched for %s', (title, search, found) => {
  renderScreen(<SearchListCard title={title} ambulanceName={search} />);
  const row = screen.queryByRole('button', { name: title });
  expect(!!row).toBe(!!found);
  if (found) expect(screen.getAllByText(found)[0]).toHaveStyle({ fontFamily: 'NotoSans-Bold' });
});
