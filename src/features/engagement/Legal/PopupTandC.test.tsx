import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { renderScreen } from '@/testing/renderScreen';
import { PopupTandC } from './PopupTandC';

test.each([
  [undefined, 'Terms and Conditions'],
  ['privacy', 'Privacy Statement'],
])('a link of type %s opens and closes its own sheet', async (type, name) => {
  renderScreen(<PopupTandC type={type} />);
  fireEvent.press(screen.getByRole('link', { name }));
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Close' })).toBeNull());
});

test('an unknown type renders nothing', () => {
  renderScreen(<PopupTandC type="toString" />);
  expect(screen.toJSON()).toBeNull();
});
