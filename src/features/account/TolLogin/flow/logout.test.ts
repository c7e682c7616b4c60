/*
 * Checks how a logout ends the session at the issuer and on the phone, where it leads, and what
 * stays when a request fails. Each test begins with a signed-in user whose issuer is PING, and the
 * table tests then change the issuer, mode or holder type. Navigation is reduced to `mockReset`,
 * so its calls show whether and where the user was sent. The sandbox supplies the recorded
 * requests and the failing or delayed responses.
 */
import { waitFor } from '@testing-library/react-native';
import { keyValueStore } from '@/platform/keyValueStore';
import { secureStore } from '@/platform/secureStore';
import { liveSandbox } from '@/testing/liveSandbox';
import { OrvantaToast, useToasts } from '@/ui/feedback/OrvantaToast/OrvantaToast';
import { testHost } from './testHost';

const mockReset = jest.fn();
jest.mock('@/state/navigation', () => ({
  // The arrow reads `mockReset` at the call. The factory can run while the imports load, before
  // that constant has its value.
  resetTo: (...args: unknown[]) => mockReset(...args),
  closeSignedInPages() {},
}));

let sandbox: Awaited<ReturnType<typeof liveSandbox>>;
let logout: typeof import('./logout').logout;
let host: ReturnType<typeof testHost>;

beforeAll(async () => {
  sandbox = await liveSandbox();
  ({ logout } = await import('./logout'));
});
afterAll(() => {
  OrvantaToast.onPress();
  sandbox.close();
});

const uuid = '7a2d3b20-7b3e-11ee-8c99-0242ac120002';

beforeEach(async () => {
  await sandbox.reset();
  mockReset.mockClear();
  OrvantaToast.onPress();
  host = testHost();
  await keyValueStore.set('@isAppIntroDone', 'true');
  await keyValueStore.set('isPromoBanner', 'true');
  // Shaped like a JWT, of which only the middle part holds readable content: the uuid in base64
  // JSON.
  await secureStore.set('@Token', `x.${btoa(JSON.stringify({ uuid }))}.x`);
  await secureStore.set('@RefreshToken', `refresh.${uuid}.1`);
  // In lower case on purpose: `logout` converts the issuer to upper case before it compares.
  await secureStore.set('@Issuer', 'ping');
});

const notice = { showLoggedOutNotification: true };
const isSignedIn = async () => Boolean(await secureStore.get('@Token'));

// The login screen needs both the mode `logout` and a finished introduction. In the last row
// VITALIS with NON_POLICY drops the mode, so the registration page opens although the introduction
// is done.
test.each([
  ['ping', 'logout', '', 'true', ['loginScreen', notice]],
  ['PING', 'logout', '', 'false', ['registrationPolicyCheck', notice]],
  ['PING', undefined, 'NON_POLICY', 'false', ['registrationPolicyCheck', notice]],
  ['PING', 'accountDeletion', '', 'true', ['deletionSuccessScreen']],
  ['VITALIS', 'logout', 'PERSONAL', 'true', ['loginScreen', notice]],
  ['VITALIS', 'logout', 'NON_POLICY', 'true', ['registrationPolicyCheck', notice]],
] as const)(
  'issuer %s, mode %s, holder type %p, introduction %s: the logout navigates to %j',
  async (issuer, mode, holder, introduction, end) => {
    await secureStore.set('@Issuer', issuer);
    await keyValueStore.set('@isAppIntroDone', introduction);
    await logout({ ...host, policyHolderType: holder }, mode);

    expect(mockReset.mock.calls).toEqual([end]);
    expect([await isSignedIn(), host.seen.isLoading]).toEqual([false, false]);
    expect(host.setProfile).toHaveBeenCalledWith(null);
    // A deletion keeps the banner flag, while the other modes remove it. The introduction flag
    // survives each of them.
    expect(await keyValueStore.get('isPromoBanner')).toBe(mode === 'accountDeletion' ? 'true' : null);
    expect(await keyValueStore.get('@isAppIntroDone')).toBe(introduction);
  },
);

test('a request that starts during a logout is not sent without a token', async () => {
  const { removeSession } = await import('@/state/session');
  const { getQuestionaire } = await import('@/services/requests/onboarding');
  const { getLoginBanner } = await import('@/services/requests/login');
  // Not awaited yet, so that the next request starts while the removal is still under way.
  const removal = removeSession();
  void getQuestionaire();
  await removal;
  await getLoginBanner();
  // The later banner request shows that the sandbox does record, so the absence of the first one
  // means something.
  expect((await sandbox.sent()).map(({ path }) => path)).toEqual(['/health-mart/v1/banner-config/get']);
});

test('a deletion revokes the token, then reports the user to the profile service', async () => {
  await logout(host, 'accountDeletion');
  const sent = await sandbox.sent();
  // The order counts: a failed revocation must stop the deletion before the profile service hears
  // of it.
  expect(sent.map(({ path, status }) => [path, status])).toEqual([
    ['/as/revoke_token.oauth2', 200],
    ['/profile-service/v1/user-deletion/update-status', 200],
  ]);
  expect(sent[1]?.body).toEqual({ uuId: uuid, email: 'amina@example.test' });
});

// Only the app's own token service makes `logout` reject; the two PING rows resolve after the
// toast. In the last row the token is already revoked, yet the refusal of the profile service
// still keeps the local session.
test.each([
  ['PING', 'logout', 'POST', '/as/revoke_token.oauth2', false],
  ['VITALIS', 'logout', 'POST', '/auth/oauth2/revoke', true],
  ['PING', 'accountDeletion', 'PUT', '/profile-service/*', false],
] as const)(
  'a rejected %s %s keeps the user signed in and reports the failure',
  async (issuer, mode, method, path, rejects) => {
    await secureStore.set('@Issuer', issuer);
    await sandbox.stubResponse({ method, path, status: 500, body: {} });
    const ending = logout(host, mode);
    await (rejects ? expect(ending).rejects.toThrow('something went wrong while logging out...') : ending);
    expect([await isSignedIn(), host.seen.isLoading]).toEqual([true, false]);
    expect(host.setProfile).not.toHaveBeenCalled();
    expect(mockReset).not.toHaveBeenCalled();
    expect(useToasts.getState().toast?.text1).toBe('Please try again later.');
  },
);

test.each(['PING', ''])(
  'with `always` the local session of issuer %p ends, whatever the issuer responds',
  async (issuer) => {
    await secureStore.set('@Issuer', issuer);
    await sandbox.stubResponse({ method: 'POST', path: '/as/revoke_token.oauth2', status: 500, body: {} });
    // The local session ends before the revocation is sent, and the revocation is not awaited, so
    // its error can bring neither a toast nor a return to the signed-in state.
    await logout(host, 'logout', { always: true });
    expect(mockReset).toHaveBeenCalledWith('loginScreen', notice);
    expect([await isSignedIn(), host.seen.isLoading, useToasts.getState().toast]).toEqual([false, false, undefined]);
    expect(host.setProfile).toHaveBeenCalledWith(null);
  },
);

test.each([
  ['PING', '/as/revoke_token.oauth2', 200],
  ['VITALIS', '/auth/oauth2/revoke', 200],
  ['VITALIS', '/auth/oauth2/revoke', 500],
])('a late response to the logout of issuer %s (%s, %i) does not reach the next user', async (issuer, path, status) => {
  const { keepSession } = await import('@/state/session');
  await secureStore.set('@Issuer', issuer);
  await sandbox.stubResponse({ method: 'POST', path, status, body: {}, hold: true });
  const requests = jest.spyOn(globalThis, 'fetch');
  // Left running, because its response is held. The `catch` is for the VITALIS row with status
  // 500, where the logout may reject.
  logout(host, 'logout').catch(() => {});
  // The request has to be out before the next user signs in; otherwise it would not be a late
  // response.
  await waitFor(async () => expect(await sandbox.sent()).toHaveLength(1));

  await keepSession({ access_token: 'next', refresh_token: 'next' }, 'PING');
  await sandbox.release();
  // Waits for the recorded responses, and the `setImmediate` below then lets their handlers run.
  // Without both, the expectations could pass before a late handler had done its harm.
  await Promise.all(requests.mock.results.map(({ value }) => value));
  requests.mockRestore();
  await new Promise(setImmediate);
  expect([await secureStore.get('@Token'), useToasts.getState().toast]).toEqual(['next', undefined]);
  expect(mockReset).not.toHaveBeenCalled();
});
