/*
 * Drives `IdleTimeout` with a fake clock and checks when it signs the user out, reminds them or
 * leaves them alone. Stored login and idle times are set before rendering, touches and calls are
 * simulated on one text element, and that text shows the resulting session flags. Logout is
 * mocked, so the tests count its calls, while the timeout and auth providers are the real ones.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { keyValueStore } from '@/platform/keyValueStore';
import { secureStore } from '@/platform/secureStore';
import type { KeyValueKey } from '@/platform/storageKeys';
import { AuthProvider } from '@/state/AuthProvider';
import { TimeoutProvider, useTimeout } from '@/state/TimeoutProvider';
import { IdleTimeout } from './IdleTimeout';

const mockLogout = jest.fn(async () => {});
jest.mock('@/features/account/TolLogin/LoginProvider', () => ({ useLogin: () => ({ logout: mockLogout }) }));

const MINUTE = 60_000;
const advance = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
/** Advances the first idle second separately, so that its state change renders before the rest passes. */
async function pass(ms: number) {
  // With `ms` 0 both steps advance by nothing and only let pending promises finish. 14 minutes
  // become 1,000 ms and then 839,000 ms.
  await advance(Math.min(ms, 1000));
  await advance(Math.max(0, ms - 1000));
}
const ago = (minutes: number) => new Date(Date.now() - minutes * MINUTE).toISOString();

/** Shows the shared flags; a press takes or ends a call. */
function Flags() {
  const { calling, setIsCalling, sessionTimeout, issuer, remindToReg } = useTimeout();
  // The reminder is checked first, so `ended by` can only appear once the reminder flag has been
  // cleared.
  const said = remindToReg ? 'reminded' : sessionTimeout ? `ended by ${issuer}` : 'signed in';
  return <Text onPress={() => setIsCalling(!calling)}>{said}</Text>;
}

async function start(stored: Record<string, string> = {}) {
  // Stored before rendering, because the first check reads these times as soon as the component
  // mounts.
  for (const [key, value] of Object.entries(stored)) await keyValueStore.set(key as KeyValueKey, value);
  render(
    <AuthProvider>
      <TimeoutProvider>
        <IdleTimeout>
          <Flags />
        </IdleTimeout>
      </TimeoutProvider>
    </AuthProvider>,
  );
  await pass(0);
}
const touch = async () => {
  // The pattern matches whatever status is on display, so a touch works in each state.
  fireEvent(screen.getByText(/./), 'touchStart');
  await pass(0);
};

beforeEach(async () => {
  jest.useFakeTimers({ now: new Date('2024-03-01T10:00:00Z') });
  mockLogout.mockClear();
  await keyValueStore.removeMany(['@NORMALLOGIN', '@NONREGLOGIN', '@IDLETIMESTAMP']);
  await secureStore.set('@Token', 'token');
  await secureStore.set('@Issuer', 'PING');
});
afterEach(() => jest.useRealTimers());

// Rows 480 and 481 mark the edge of the session limit: exactly eight hours are still allowed, one
// minute more is not.
test.each([
  ['480 minutes after the login', { '@NORMALLOGIN': 480 }, 'signed in'],
  ['481 minutes after the login', { '@NORMALLOGIN': 481 }, 'ended by PING'],
  ['476 minutes after a login without an account', { '@NONREGLOGIN': 476, '@NORMALLOGIN': 476 }, 'reminded'],
  ['481 minutes after a login without an account', { '@NONREGLOGIN': 481, '@NORMALLOGIN': 481 }, 'ended by PING'],
  ['20 minutes after the last use', { '@IDLETIMESTAMP': 20 }, 'ended by PING'],
])('checks the session limits at launch: %s', async (_when, ages, said) => {
  // The table holds only ages, because it is built before `beforeEach` sets the fake clock; the
  // timestamps have to be worked out here.
  await start(Object.fromEntries(Object.entries(ages).map(([key, minutes]) => [key, ago(minutes)])));
  expect(screen.getByText(said)).toBeTruthy();
  expect(mockLogout).toHaveBeenCalledTimes(said.startsWith('ended') ? 1 : 0);
});

test('15 idle minutes sign the user out once, and a touch prevents it', async () => {
  await start();
  // Mounting counts as a touch for 1 s and the 900 s limit starts after it, so the session would
  // end at 901 s. This stops at 900.5 s.
  await pass(15 * MINUTE + 500); // the first of these seconds counted as use
  await touch();
  await pass(14 * MINUTE);
  expect(screen.getByText('signed in')).toBeTruthy();
  // Together with the 14 minutes this makes 901 s since the touch, exactly the active second plus
  // the idle limit.
  await pass(MINUTE + 1000);
  expect(screen.getByText('ended by PING')).toBeTruthy();
  expect(mockLogout.mock.calls).toEqual([['logout', { always: true }]]);
});

test('the first pause after 16 minutes of constant tapping does not sign the user out', async () => {
  await start();
  // Taps 900 ms apart keep restarting the 1,000 ms timer, so `active` stays true throughout. Only
  // the change of the 10-second period runs the check again and renews the stored idle time.
  for (let ms = 0; ms < 16 * MINUTE; ms += 900) {
    fireEvent(screen.getByText(/./), 'touchStart');
    await advance(900);
  }
  // Long enough for `active` to turn false, which triggers a check against the stored time.
  await pass(5000);
  expect(mockLogout).not.toHaveBeenCalled();
});

test('the reminder closes when the session ends', async () => {
  await start({ '@NONREGLOGIN': ago(476), '@NORMALLOGIN': ago(476) });
  // The idle limit ends the session after 901 s, within these 960 s, and the text would still read
  // `reminded` if the flag stayed set.
  await pass(16 * MINUTE);
  expect(screen.getByText('ended by PING')).toBeTruthy();
});

test('nobody is signed out without a session', async () => {
  // Without a token `storeIdleTime` returns false and the guard stops before it starts the idle
  // timer.
  await secureStore.remove('@Token');
  await start();
  await pass(60 * MINUTE);
  await touch();
  expect(mockLogout).not.toHaveBeenCalled();
});

test("a 20-minute doctor's call does not count as idle time, but the time after it does", async () => {
  await start();
  await pass(5000);
  // Starts the call, which clears the running idle timer; while it lasts, the guard renews the
  // stored time but sets no new timer.
  fireEvent.press(screen.getByText('signed in'));
  await pass(20 * MINUTE);
  await touch();
  // Hanging up stores the current time before the limits are checked, so the idle clock starts
  // from here.
  fireEvent.press(screen.getByText('signed in'));
  await pass(10 * MINUTE);
  expect(mockLogout).not.toHaveBeenCalled();
  // 16 minutes after the call are 960 s, past the 901 s at which the session ends; the 10 minutes
  // before were not.
  await pass(6 * MINUTE);
  expect(mockLogout).toHaveBeenCalledTimes(1);
});
