/*
 * Tests the login context from a screen's point of view, against a live sandbox. A small page
 * inside the provider copies the context into a variable, through which the tests call flows and
 * steps. One test covers repeated errors, the other the single steps up to a session.
 */
import { act } from '@testing-library/react-native';
import { NativeModules } from 'react-native';
import { secureStore } from '@/platform/secureStore';
import { liveSandbox } from '@/testing/liveSandbox';
import { renderScreen } from '@/testing/renderScreen';

jest.mock('expo-crypto', () => require('node:crypto'));

let sandbox: Awaited<ReturnType<typeof liveSandbox>>;
let draw: () => void;
let login: ReturnType<typeof import('./LoginProvider').useLogin>;
const refusals: (string | undefined)[] = [];

beforeAll(async () => {
  // Answers at once that the cookies were cleared, since no native module runs here.
  NativeModules.Networking.clearCookies = (done: (cleared: boolean) => void) => done(true);
  sandbox = await liveSandbox();
  const { LoginProvider, useLogin } = await import('./LoginProvider');
  const { usePingError } = await import('./usePingError');
  function Page() {
    // Assigned on each render of the page, so after an act the tests read the new context and not
    // the one they called.
    login = useLogin();
    usePingError(({ details }) => refusals.push(details?.[0]?.code));
    return null;
  }
  draw = () =>
    renderScreen(
      <LoginProvider>
        <Page />
      </LoginProvider>,
    );
});
// Each test gets a freshly rendered provider, while the sandbox is shared.
beforeEach(() => draw());
afterAll(() => sandbox.close());

test('a screen is notified of two identical errors in a row', async () => {
  const wrong = { username: 'amina@example.test', password: 'Moonrise43' };
  await act(() => login.loginPingFlow(wrong));
  await act(() => login.loginPingFlow(wrong));
  expect(refusals).toEqual(['CREDENTIAL_VALIDATION_FAILED', 'CREDENTIAL_VALIDATION_FAILED']);
  // The provider resets the flag in an effect after each error. Without that, the second identical
  // error would change no state and the screen would miss it.
  expect(login.isError).toBe(false);
});

test('the single steps, each given the previous response, create a session', async () => {
  // The steps run in this order because they move one flow forward; the response of the last one
  // is what exchangeAuthCode needs.
  const completed = await act(async () => {
    const flow = await login.getFlowID();
    const user = { username: 'amina@example.test', password: 'Sunrise42' };
    await login.passUserNamePwd({ ...flow, ...user });
    await login.deviceProfile(flow);
    const choice = await login.authRequired(flow);
    await login.deviceSelection(choice);
    await login.otpCheck({ ...flow, otp: '123456' });
    return login.multiFactorComplete(flow);
  });
  expect(login.mobileNumber).toBe('+8801711000002');
  await act(() => login.exchangeAuthCode(completed));
  // The exchange signs the user in and also empties the number and the flow id, which belong to
  // the finished flow.
  expect([login.isLoggedIn, login.mobileNumber, login.FLOWID]).toEqual([true, '', '']);
  expect(login.token).toBe(await secureStore.get('@Token'));
  // Single steps reject to their caller, unlike the flows, which report through usePingError.
  await act(async () => {
    await expect(login.deviceSelection({ id: 'x', devices: [] })).rejects.toThrow('No devices for SMS OTP found');
  });
});
