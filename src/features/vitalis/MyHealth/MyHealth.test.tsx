/*
 * Renders the health list for a signed-in user against a sandbox server, replaces the server's
 * answer and emits the water event. The new result must then appear and the old tool must be gone.
 */
import { act, screen } from '@testing-library/react-native';
import { emit } from '@/base/events';
import { liveSandbox } from '@/testing/liveSandbox';
import { renderSignedIn } from '@/testing/renderSignedIn';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // The screen is rendered on its own, so focus is given as a fixed value.
  useIsFocused: () => true,
}));

let sandbox: Awaited<ReturnType<typeof liveSandbox>>;
beforeAll(async () => {
  sandbox = await liveSandbox();
});
afterAll(() => sandbox.close());

test('a change in the water tracker reloads the whole list, which leaves out tools without a name', async () => {
  const { default: MyHealth } = await import('./MyHealth');
  await renderSignedIn(<MyHealth />, 'rahim.khan@example.test');
  await screen.findByText('BMI Calculator');
  // The screen calls `name.includes`, so a null name that reached it would throw.
  const healthInformation = [{ name: null }, { name: 'Diabetes Risk Assessment', result: 'Reloaded' }];
  await sandbox.stubResponse({ method: 'GET', path: '/home-dashboard/*', status: 200, body: { healthInformation } });
  act(() => emit('refreshWaterReminder'));
  // Waiting for the new result first makes the absence check below meaningful.
  await screen.findByText('Reloaded');
  expect(screen.queryByText('BMI Calculator')).toBeNull();
});
