/*
 * Renders the biometric offer for a user who has just logged in while another user is enrolled on
 * the phone. The sensor and its prompt are replaced, but the enrolled name and the credentials are
 * read back from the app's own stores. The tests check that both move to the new user on success,
 * and that the name stays with the previous one on failure.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { keyValueStore } from '@/platform/keyValueStore';
import { secureStore } from '@/platform/secureStore';
import { KnownSensor } from '@/testing/KnownSensor';
import { renderScreen } from '@/testing/renderScreen';
import EnableBiometric from './EnableBiometric';

jest.mock('@/state/hooks/useBackKey', () => ({ useBackKey: jest.fn() }));
/**
 * Jest lifts `jest.mock` above the other statements and lets its factory refer to outer variables
 * whose names start with `mock`.
 */
const mockGoOn = jest.fn();
jest.mock('./LoginProvider', () => ({ useLogin: () => ({ navigateToPostLoginPage: mockGoOn }) }));
jest.mock('@/services/requests/profile', () => ({ getProfileDetails: async () => ({ data: {} }) }));
/**
 * Read at the time of the prompt, so a test can change the answer after the module has been
 * replaced.
 */
let mockAnswer = { success: true };
jest.mock('@/platform/biometrics', () => ({
  biometricSensor: async () => 'Fingerprint',
  askBiometrics: async () => mockAnswer,
}));

const params = {
  access_token: 'access',
  refresh_token: 'refresh',
  response: { username: 'amina@example.test', password: 'Sunrise42' },
};
const show = () =>
  renderScreen(
    <KnownSensor>
      <EnableBiometric route={{ params } as never} />
    </KnownSensor>,
  );
/**
 * Waits for the button, since a sheet may appear only after an asynchronous read.
 */
const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));
const enrolled = () => keyValueStore.get('@Biometrics');

// Undoes the failing `secureStore.set` and the changed answer of an earlier case, then enrols
// Karim again, whose presence makes the "Continue" step necessary.
beforeEach(async () => {
  jest.restoreAllMocks();
  mockGoOn.mockClear();
  mockAnswer = { success: true };
  await keyValueStore.set('@Biometrics', 'karim@example.test');
});

test('biometric login moves to the new user who accepts it', async () => {
  show();
  await press('Enable Biometric');
  await press('Continue');
  await waitFor(() => expect(mockGoOn).toHaveBeenCalledWith({ access_token: 'access', refresh_token: 'refresh' }));
  expect(await enrolled()).toBe('amina@example.test');
  expect(JSON.parse((await secureStore.get('@BiometricCredentials')) ?? '')).toEqual(params.response);
});

// The first case fails before anything is written, the second while writing; both must end with
// the previous name and without moving on.
test.each([
  ['the biometric prompt fails', () => (mockAnswer = { success: false })],
  ['the password cannot be stored', () => jest.spyOn(secureStore, 'set').mockRejectedValue(new Error())],
])('biometric login stays with the previous user when %s', async (_what, prepare) => {
  prepare();
  show();
  await press('Enable Biometric');
  await press('Continue');
  expect(await screen.findByText('Unable to setup Biometric Authentication.')).toBeTruthy();
  expect(await enrolled()).toBe('karim@example.test');
  expect(mockGoOn).not.toHaveBeenCalled();
});
