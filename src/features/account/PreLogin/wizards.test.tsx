import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { keyValueStore } from '@/platform/keyValueStore';
import { openByName } from '@/state/navigation';
import { KnownSensor } from '@/testing/KnownSensor';
import { liveSandbox } from '@/testing/liveSandbox';
import { renderScreen } from '@/testing/renderScreen';
import { tap } from '@/testing/tap';

jest.mock('@/state/navigation', () => ({ open: jest.fn(), openByName: jest.fn() }));
jest.mock('@/platform/biometrics', () => ({
  biometricSensor: async () => 'Fingerprint',
  askBiometrics: async () => ({ success: true }),
}));
// Pages ignore touches while they slide; without the native driver they arrive at once.
jest.mock('@/base/theme/motion', () => ({ nativeDriver: false }));
jest.mock('@/ui/pages/Appear/appearTypes', () => ({ IN_MS: 0, OUT_MS: 0 }));

let sandbox: Awaited<ReturnType<typeof liveSandbox>>;
let wizards: typeof import('./Login') & typeof import('./Registration') & typeof import('./ForgotPassword');
const log = jest.spyOn(console, 'log').mockImplementation(() => {});
beforeAll(async () => {
  sandbox = await liveSandbox();
  wizards = {
    ...(await import('./Login')),
    ...(await import('./Registration')),
    ...(await import('./ForgotPassword')),
  };
});
beforeEach(async () => {
  jest.clearAllMocks();
  await sandbox.reset();
});
afterAll(() => sandbox.close());

const ways = { onPressClose: jest.fn(), onPressBackdrop: jest.fn(), onChildClose: jest.fn() };
const onLoginSuccessful = jest.fn();
const showLogin = () =>
  renderScreen(
    <KnownSensor>
      <wizards.Login isVisible {...ways} onLoginSuccessful={onLoginSuccessful} />
    </KnownSensor>,
  );

const press = (name: string) => tap('button', name);
const type = async (label: string, text: string) => fireEvent.changeText(await screen.findByLabelText(label), text);
async function logIn(password: string) {
  await type('Username (Mobile No.)', '9800000001');
  await type('Password', password);
  await press('Login');
}
const bodiesOf = async (end: string) =>
  (await sandbox.sent()).filter(({ path }) => path.endsWith(end)).map(({ body }) => body);

test('biometric login is offered at the first login, and not again once the user is enrolled', async () => {
  const first = showLogin();
  await logIn('Everest24');
  await type('Verification code', '123456');
  await press('Yes');
  await waitFor(() => expect(onLoginSuccessful).toHaveBeenCalledTimes(1));
  expect(await keyValueStore.get('@Biometrics')).toBe('9800000001');
  first.unmount();

  showLogin();
  await logIn('Everest24');
  await type('Verification code', '123456');
  await waitFor(() => expect(onLoginSuccessful).toHaveBeenCalledTimes(2));
});

test('the fourth rejected attempt locks the login; a service failure does not count', async () => {
  await sandbox.stubResponse({ method: 'POST', path: '/security/authenticate', status: 500, body: {}, times: 1 });
  showLogin();
  await logIn('wrong');
  await screen.findByText('Something went wrong.');
  for (const _refusal of [1, 2, 3]) {
    await press('Login');
    await screen.findByText('Login error.');
    await press('Close');
    await waitFor(() => expect(screen.queryByText('Login error.')).toBeNull());
  }
  expect(screen.queryByText(/^Account locked/)).toBeNull();
  await press('Login');
  await screen.findByText(/^Account locked/);
  await act(() => press('Login'));
  expect(await bodiesOf('/authenticate')).toHaveLength(5);
});

test('a new user registers, from the consent to the end', async () => {
  renderScreen(<wizards.Registration isVisible {...ways} />);
  await press('Yes');
  await type('Policy Number', 'NP-2001');
  await press('Request Verification Code');
  expect(await screen.findByText('The policy number you entered is incorrect. Please try again.')).toBeTruthy();
  expect(screen.getByText(/^You must agree/)).toBeTruthy();
  await tap('checkbox');
  await type('Policy Number', 'NP1001');
  await press('Request Verification Code');
  await screen.findByText('This policy number has an account already. Please log in.');

  await press('Back');
  await press('No');
  await tap('checkbox');
  await type('Your Name', 'Tenzin');
  await type('Username (Mobile No.)', '9811111111');
  await press('Request Verification Code');
  await type('Verification code', '123456');
  await type('Password', 'Sherpa-x');
  await type('Confirm Password', 'Sherpa-x');
  await press('Create Password');
  await press('Skip for now');
  await press('Skip Biometric Authentication');
  expect(ways.onChildClose).toHaveBeenCalled();
  expect(openByName).toHaveBeenCalledWith('RegistrationSuccess');
  expect(await bodiesOf('/register')).toEqual([
    expect.objectContaining({ isCustomer: false, userName: '9811111111', policyNumber: null, name: 'Tenzin' }),
  ]);
  const events = log.mock.calls.map(([name]) => name);
  expect(events.filter((name) => /Start|Verify OTP|Create Password|Skip/.test(name))).toEqual([
    'Quill: Registration Start',
    'Quill: Registration Start',
    'Quill: Verify OTP',
    'Quill: Create Password',
    'Quill: Biometric Skip',
  ]);
});

test('recovery sets a new password; a resent code uses its own transaction, which goes back as it came', async () => {
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  renderScreen(<wizards.ForgotPassword isVisible {...ways} />);
  const respond = (data: object) =>
    sandbox.stubResponse({ method: 'POST', path: '/security/forgot-password/*', status: 200, body: { data } });
  await respond({ transactionId: 'T1', policyNumber: null });
  await press('No');
  await type('Username (Mobile No.)', '9800000001');
  await press('Request Verification Code');
  await screen.findByText('Request to resend in 2:00');
  await respond({ transactionId: 4711 });
  act(() => jest.advanceTimersByTime(121_000));
  fireEvent.press(await screen.findByText('Send verification code again'));
  await screen.findByText('Request to resend in 2:00');
  jest.useRealTimers();
  await type('Verification code', '123456');
  await type('Password', 'Sherpa24');
  await type('Confirm Password', 'Sherpa24');
  await press('Update');
  await waitFor(() => expect(openByName).toHaveBeenCalledWith('ForgotPasswordSuccess'));
  const passwords = { newPassword: 'Sherpa24', confirmPassword: 'Sherpa24' };
  expect(await bodiesOf('/save')).toEqual([
    { isCustomer: false, userName: '9800000001', policyNumber: null, transactionId: 4711, ...passwords },
  ]);
});
