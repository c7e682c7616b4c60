/*
 * Runs whole sign-in, recovery and deletion flows against the live sandbox and checks the pages,
 * requests, stored values and messages that result. The navigation mock records each opened page
 * in `mockPages`; `start` begins a flow, and `answer` continues it with the data the newest page
 * was given, as a real page would. The tests therefore depend on the order of the recorded pages,
 * and a step can be repeated by pushing an earlier page again. `host` collects what a flow reports
 * to the app, and the setup before each test renews it together with the sandbox and the stores.
 */
import { NativeModules } from 'react-native';
import { keyValueStore } from '@/platform/keyValueStore';
import { secureStore } from '@/platform/secureStore';
import type { SecureKey } from '@/platform/storageKeys';
import { liveSandbox } from '@/testing/liveSandbox';
import { OrvantaToast, useToasts } from '@/ui/feedback/OrvantaToast/OrvantaToast';
import { signedInStore } from '../../../../../sandbox/sessions';
import { personByLogin } from '../../../../../sandbox/state';
import type { FlowName, PingFlowResponse, PingRouteParams } from './pingFlow';
import { testHost } from './testHost';

// Jest runs in Node, without the native module. The `require` stands inside the factory because
// Jest lifts this call above the imports.
jest.mock('expo-crypto', () => require('node:crypto'));

type Page = { name: string; params: PingRouteParams & Record<string, unknown> };
/**
 * Jest lets a lifted mock factory use an outer variable only if its name begins with `mock`.
 */
const mockPages: Page[] = [];
jest.mock('@/state/navigation', () => {
  // Opening and resetting are recorded alike, so the array is a history and not a stack: a reset
  // adds an entry and removes none.
  const open = (name: string, params = {}) => mockPages.push({ name, params });
  return { open, closeSignedInPages() {}, openByName: open, resetTo: open, isRegistered: () => true };
});

let sandbox: Awaited<ReturnType<typeof liveSandbox>>;
let runFlow: typeof import('./runFlow').runFlow;

const amina = { username: 'amina@example.test', password: 'Sunrise42' };
/** Has one device only. */
const karim = { username: 'karim@example.test', password: 'Riverbank7' };
const stored: SecureKey[] = ['@Token', '@RefreshToken', '@Issuer', '@username', '@cookie', '@bioskip'];

let host: ReturnType<typeof testHost>;

beforeAll(async () => {
  // Calls back at once, so that code waiting for the cleared cookies goes on.
  NativeModules.Networking.clearCookies = (done: (cleared: boolean) => void) => done(true);
  sandbox = await liveSandbox();
  // Loaded only after the sandbox is up. The `typeof import` at the declaration is a type and
  // loads nothing.
  ({ runFlow } = await import('./runFlow'));
});
afterAll(() => {
  OrvantaToast.onPress();
  sandbox.close();
});

beforeEach(async () => {
  await sandbox.reset();
  // Emptied in place, because the navigation mock holds this same array.
  mockPages.length = 0;
  // A new host also brings a new flow memory, so no flow id or cookie passes from one test to the
  // next.
  host = testHost();
  OrvantaToast.onPress();
  // Only the listed names are removed here, so a key that a flow newly puts into the secure store
  // has to join `stored`. The key-value store is emptied by its own list of keys.
  await Promise.all(stored.map(secureStore.remove));
  await keyValueStore.removeMany([...(await keyValueStore.keys())]);
});

/**
 * Asks the sandbox again until at least `count` audit requests have arrived, since they need not
 * be there when the flow returns. If fewer are sent, the test ends by its timeout.
 */
async function sentAudits(count: number) {
  for (;;) {
    const sent = (await sandbox.sent()).filter(({ path }) => path.endsWith('save-user-audit-log'));
    if (sent.length >= count) return sent.map(({ body }) => body as Record<string, string>);
  }
}

const start = (flow: FlowName, user: { username: string; password?: string }) => runFlow(flow, host, user);

/** What the user does on the open page. */
function answer(flow: FlowName, added: PingFlowResponse) {
  // After a refusal no page is added, so a second answer reuses the same page data, including its
  // older cookie. Without any page, only `added` is sent.
  const { request, response } = mockPages.at(-1)?.params ?? {};
  return runFlow(flow, host, { ...request, ...added }, response);
}
/**
 * Needs a newest page whose request lists devices. The first device of the type is taken; if there
 * is none, `device` is undefined.
 */
const chooseDevice = (flow: FlowName, type = 'SMS') =>
  answer(flow, { device: mockPages.at(-1)?.params.request?.devices?.find((device) => device.type === type) });

/**
 * Gives "otpPreference for enterPassword" for a page with a source, and the bare name, such as
 * "biometricPrompt", for one without.
 */
const opened = () => mockPages.map(({ name, params }) => (params.source ? `${name} for ${params.source}` : name));
const toast = () => useToasts.getState().toast?.text1;
const lastDetail = () => host.seen.refusals.at(-1)?.details?.[0]?.code;
const kept = (key: SecureKey) => secureStore.get(key);

/**
 * Names each provider request by its `action` parameter or, without one, by the end of its path:
 * `/as/token.oauth2` becomes "token.oauth2". Audit and other app requests are left out.
 */
async function providerCalls() {
  const calls = await sandbox.sent();
  return calls
    .filter(({ path }) => /^\/(as|pf-ws)/.test(path))
    .map(({ path, query }) => query.action ?? path.split('/').pop());
}

describe('password login', () => {
  test('goes through device choice and code to the biometric login offer', async () => {
    await start('login', amina);
    await chooseDevice('login', 'Email');
    // The code went to the email device, so the phone number is present but empty.
    expect(mockPages[1]?.params.response).toMatchObject({ pingEmail: amina.username, mobileNumber: '' });
    await answer('login', { otp: '123456' });

    expect(opened()).toEqual(['otpPreference for enterPassword', 'verifyAccount for otpPreference', 'biometricPrompt']);
    // `continueAuthentication` occurs twice: first for the device profile after the password, then
    // after the code, when the second factor is complete.
    expect(await providerCalls()).toEqual([
      'authorization.oauth2',
      'checkUsernamePassword',
      'continueAuthentication',
      'authenticate',
      'selectDevice',
      'checkOtp',
      'continueAuthentication',
      'token.oauth2',
    ]);
    expect(mockPages[2]?.params.access_token).toBe(await kept('@Token'));
    expect([await kept('@Issuer'), await kept('@username')]).toEqual(['PING', amina.username]);
    expect(await keyValueStore.get('@NORMALLOGIN')).toBeNull();
    expect(host.setIsLoggedIn).toHaveBeenLastCalledWith(true);
    expect(host.seen.isLoading).toBe(false);
  });

  test('a wrong password is reported to the screen, and no secret reaches the audit log', async () => {
    await start('login', { ...amina, password: 'Moonrise43' });
    expect(host.seen.refusals[0]).toMatchObject({
      code: 'VALIDATION_ERROR',
      details: [{ code: 'CREDENTIAL_VALIDATION_FAILED' }],
    });
    expect([opened(), host.seen.isLoading]).toEqual([[], false]);
    expect(host.setIsLoggedIn).toHaveBeenLastCalledWith(false);
    const audits = await sentAudits(3);
    // Sorted, because the order in which the audits arrive is not part of the rule.
    expect(audits.map(({ comments }) => comments).sort()).toEqual([
      'Final Step of PING Email',
      'Ping Register Email Step',
      'User give password and received failed',
    ]);
    expect(JSON.stringify(audits)).not.toContain('Moonrise43');
  });

  test('a double tap sends the password once', async () => {
    // Both calls start before either has finished, and they share one host and its memory.
    await Promise.all([start('login', amina), start('login', amina)]);
    expect((await providerCalls()).filter((call) => call === 'checkUsernamePassword')).toHaveLength(1);
  });

  test("wrong codes can be retried with the error response's cookie, up to the limit", async () => {
    await start('login', amina);
    await chooseDevice('login');
    // Three wrong codes are reported as invalid and the fourth meets the limit. The open page
    // still holds its first cookie, so the later tries succeed in reaching the provider only with
    // the one from `host.memory`.
    for (const expected of ['INVALID_OTP', 'INVALID_OTP', 'INVALID_OTP', 'OTP_ATTEMPTS_LIMIT']) {
      await answer('login', { otp: '000000' });
      expect(lastDetail()).toBe(expected);
    }
  });

  test('a new code goes to another device, also from the page that was left open, up to the limit', async () => {
    await start('login', amina);
    await chooseDevice('login');
    await answer('login', { otpResend: true });
    expect(opened().at(-1)).toBe('OtpResendPreference for enterPasswordResendOTP');
    // The very same object, not a copy: `mergeInto` changes it in place, so the page also sees
    // what later responses add.
    expect(mockPages.at(-1)?.params.value).toBe(host.memory);
    await chooseDevice('login', 'Email');
    expect(mockPages.at(-1)).toMatchObject({
      name: 'verifyAccount',
      params: { response: { pingEmail: amina.username } },
    });

    mockPages.push(mockPages[0] as Page); // back to the first choice
    await chooseDevice('login');
    await answer('login', { otp: '123456' });
    expect(opened().at(-1)).toBe('biometricPrompt');

    await start('login', amina);
    const choice = mockPages.at(-1) as Page;
    // Each choice opens a code page on top, so the choice page is pushed again before the next
    // one. The limit is reported to the screen as a refusal, hence no toast.
    for (let sent = 0; sent < 5; sent++) {
      mockPages.push(choice);
      await chooseDevice('login');
    }
    expect([lastDetail(), toast()]).toEqual(['OTP_RESEND_LIMIT', undefined]);
  });

  test('nobody is signed in when the tokens cannot be stored', async () => {
    await start('login', karim);
    const set = jest.spyOn(secureStore, 'set').mockImplementation(async (key) => {
      if (key === '@Issuer') throw new Error('full');
    });
    await answer('login', { otp: '123456' });
    set.mockRestore();
    expect([opened().at(-1), toast(), host.seen.isLoading]).toEqual([
      'verifyAccount for otpPreference',
      'Please try again later.',
      false,
    ]);
    // A call with `false` is allowed here; only `true` would mean a sign-in.
    expect(host.setIsLoggedIn).not.toHaveBeenCalledWith(true);
  });

  test.each([
    ['the same user is enrolled', amina.username, 'Home', 1],
    ['another user is enrolled', 'someone@example.test', 'biometricPrompt', 0],
  ])('handles the biometric offer and the stored password when %s', async (_case, enrolled, page, renewals) => {
    // Has to be set before `start`, which passes on the `host` of that moment. The copy keeps the
    // same mocks and memory.
    host = { ...host, isBiometricsEnabled: true, getBiometricsCredentials: async () => enrolled };
    await start('login', amina);
    await chooseDevice('login');
    await answer('login', { otp: '123456' });
    expect(opened().at(-1)).toBe(page);
    expect(host.saveCredentials).toHaveBeenCalledTimes(renewals);
  });

  test.each([
    ['FAILED', { id: 'x', status: 'FAILED' }, ['loginScreen'], undefined],
    ['an unknown status', { id: 'x', status: 'PUSH_CONFIRMATION_REQUIRED' }, [], 'Please try again later.'],
  ])('%s ends the attempt', async (_case, body, pages, message) => {
    // The flow is opened by a GET, which is not stubbed, so the password step is the first to
    // receive this body. `FAILED` has an entry in the login table and leads to the login screen;
    // the other status has none and ends in the toast.
    await sandbox.stubResponse({ method: 'POST', path: '/pf-ws/authn/flows/*', status: 200, body });
    await start('login', amina);
    expect([opened(), toast(), host.seen.isLoading]).toEqual([pages, message, false]);
  });

  test.each(['error', 'offline', 'webPage', 'empty', 'nullLeaves'] as const)(
    'a password step that ends in "%s" shows a toast',
    async (spoil) => {
      await sandbox.stubResponse({ method: 'POST', path: '/pf-ws/authn/flows/*', spoil });
      await start('login', amina);
      expect([opened(), toast(), host.seen.isLoading]).toEqual([[], 'Please try again later.', false]);
    },
  );

  test('an attempt whose page was left opens nothing, and does not disturb the next one', async () => {
    await sandbox.stubResponse({ method: 'GET', path: '/as/authorization.oauth2', hold: true, times: 1 });
    let isInFront = true;
    const abandoned = runFlow('login', { ...host, isInFront: () => isInFront }, karim);
    // Waits until the held request has arrived. Otherwise the second attempt could use up the
    // single hold, and the first would not be the late one.
    while (!(await providerCalls()).length);
    isInFront = false;
    await start('login', karim);
    // The old attempt gets its response only now, when the new one already has its page open.
    await sandbox.release();
    await abandoned;
    await answer('login', { otp: '123456' });
    expect(opened()).toEqual(['verifyAccount for otpPreference', 'biometricPrompt']);
    // The START step takes the password out before it writes to the memory.
    expect(JSON.stringify(host.memory)).not.toContain(karim.password);
  });

  test('a page that was opened without a flow sends nothing', async () => {
    await runFlow('login', host, { otp: '123456' });
    expect([await sandbox.sent(), toast()]).toEqual([[], 'Please try again later.']);
  });
});

describe('biometric login', () => {
  test('with one device: verifies a resent code, opens onboarding and stores the login time', async () => {
    // With one device the provider asks for the code without a choice. The resend therefore takes
    // the device id from `selectedDeviceRef`, as no chosen id exists.
    await start('biometric', karim);
    await answer('biometric', { otpResend: true });
    expect(opened()).toEqual(['biometricOTP for biometricFlow', 'biometricOTP for biometricFlow']);
    await answer('biometric', { otp: '123456' });
    expect(opened().at(-1)).toBe('SplashOnboardQuest');
    // Local time with a numeric offset; fractions of a second or a final "Z" would not match.
    expect(await keyValueStore.get('@NORMALLOGIN')).toMatch(/^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d[+-]\d\d:\d\d$/);
  });

  test('with several devices the password login takes over', async () => {
    // The page carries the source of the password login, so its answers continue that flow.
    await start('biometric', amina);
    expect(opened()).toEqual(['otpPreference for enterPassword']);
  });

  test('a stored password that was changed elsewhere asks for a login', async () => {
    // The refusal becomes a toast and is not published, because this login has no password field
    // to correct.
    await start('biometric', { ...amina, password: 'Moonrise43' });
    expect([opened(), host.seen.refusals, toast(), host.seen.isLoading]).toEqual([[], [], 'log_in_again', false]);
  });
});

describe('recovery', () => {
  // Runs through all four steps. If the new password is refused, the page for it stays the newest,
  // so `answer` can send another.
  async function recover(newPassword: string) {
    await start('recovery', { username: amina.username });
    await chooseDevice('recovery');
    await answer('recovery', { otp: '123456' });
    await answer('recovery', { newPassword });
  }

  test('sets a new password and ends biometric login, even when its removal fails', async () => {
    host.removeCredentials.mockRejectedValue(new Error('locked'));
    await recover('Moonrise43');
    expect(opened()).toEqual([
      'otpPreference for forgotPassword',
      'verifyAccount for forgetPassword',
      'enterNewPassword',
      'forgotPasswordSuccess',
    ]);
    expect(host.setPingEmail).toHaveBeenCalledWith(amina.username);
    expect(host.disableBiometrics).toHaveBeenCalled();
    // Signing in with the new password proves that the provider has really changed it.
    await start('login', { ...amina, password: 'Moonrise43' });
    expect(opened().at(-1)).toBe('otpPreference for enterPassword');
  });

  test('a rejected password can be corrected; a second reset on the same day is rejected', async () => {
    await recover('Welcome1');
    expect(lastDetail()).toBe('ACCOUNT_RECOVERY_ERROR');
    expect(host.seen.refusals[0]?.details?.[0]?.satisfiedValidators).not.toEqual([]);
    await answer('recovery', { newPassword: 'Moonrise43' });
    expect(opened().at(-1)).toBe('forgotPasswordSuccess');
    await recover('Moonrise44');
    // Index 1 is the second reset: the corrected password in between was accepted and added no
    // refusal. The empty list tells this case from a password that breaks the rules.
    expect(host.seen.refusals[1]?.details?.[0]?.satisfiedValidators).toEqual([]);
  });

  test('an unknown user name is rejected', async () => {
    // The provider's status `FAILED` counts as a refusal at this step; otherwise the table would
    // open the login screen.
    await start('recovery', { username: 'nobody@example.test' });
    expect([opened(), host.seen.refusals[0]?.status]).toEqual([[], 'FAILED']);
  });
});

test.each([
  ['several devices', amina],
  ['one device', karim],
])('deletion with %s needs the password only', async (_case, user) => {
  // The deletion ends in `logout`, which needs a stored issuer and refresh token and reports the
  // uuid and email of the profile.
  await secureStore.set('@Issuer', 'PING');
  await secureStore.set('@RefreshToken', 'refresh.x.1');
  await secureStore.set('@Token', signedInStore(user.username)['secure:@Token']);
  host.profile = { uuid: personByLogin(user.username)?.profile.uuid ?? '', email: user.username };
  await start('deletion', user);
  expect(opened()).toEqual(['deletionSuccessScreen']);
  expect(await providerCalls()).not.toContain('selectDevice');
});
