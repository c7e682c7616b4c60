import { fireEvent, screen } from '@testing-library/react-native';
import { renderScreen } from '@/testing/renderScreen';
import { OrvantaToast } from '@/ui/feedback/OrvantaToast/OrvantaToast';
import SwitchProfile from './SwitchProfile';

jest.mock('@/services/requests/profile', () => ({
  getProfile: () => Promise.reject({ response: { status: 403 } }),
}));
afterAll(() => OrvantaToast.onPress());

test('a failed request for a sample profile shows a toast', async () => {
  renderScreen(<SwitchProfile />);
  fireEvent.press(await screen.findByRole('button', { name: /Select Profile/ }));
  fireEvent.press(await screen.findByRole('radio', { name: 'Rahim Khan - Premium' }));
  expect(await screen.findByText('This profile could not be loaded.')).toBeTruthy();
});
