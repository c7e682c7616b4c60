import { waitFor } from '@testing-library/react-native';
import { announceUserChange } from '@/base/userChange';
import { secureStore } from '@/platform/secureStore';
import { liveSandbox } from '@/testing/liveSandbox';
import { isConnectionFailure } from './failure';

let sandbox: Awaited<ReturnType<typeof liveSandbox>>;
let client: typeof import('./httpClient');

beforeAll(async () => {
  sandbox = await liveSandbox();
  client = await import('./httpClient');
});
afterAll(() => sandbox.close());

const session = { '@Token': 'old', '@RefreshToken': 'refresh-old', '@Issuer': 'PING' };
type Session = Partial<typeof session>;
const keys = Object.keys(session) as (keyof Session)[];

const store = (entries: Session) =>
  Promise.all(keys.map((key) => (entries[key] ? secureStore.set(key, entries[key]) : secureStore.remove(key))));
const stored = async () => {
  const entries = await Promise.all(keys.map(async (key) => [key, await secureStore.get(key)]));
  return Object.fromEntries(entries.filter(([, value]) => value));
};

/** Fails the given number of requests to /things, then lets them succeed. */
async function refuseThings(times: number, status = 401) {
  await sandbox.stubResponse({ method: 'GET', path: '/things', status: 200, body: 'things' });
  if (times) await sandbox.stubResponse({ method: 'GET', path: '/things', status, body: 'refused', times });
}
const renewal = (status = 200, delayMs = 0) =>
  sandbox.stubResponse({
    method: 'POST',
    path: '*/*token*',
    status,
    body: { access_token: 'new', refresh_token: 'refresh-new' },
    delayMs,
  });
const getThings = () => client.axiosPrivate.get(`${sandbox.at}/things`);
const sent = async () =>
  (await sandbox.sent()).map(({ path, headers }) => [path, headers.authorization, headers['x-bearer-issuer']]);

afterEach(() => jest.restoreAllMocks());
beforeEach(async () => {
  await sandbox.reset();
  await store(session);
});

const basic = `Basic ${btoa('kestrel-app:sandbox')}`;

test.each([
  ['PING', '/as/token.oauth2', undefined, 'refresh-old', '&client_id=kestrel'],
  ['VITALIS', '/auth/oauth2/token', basic, 'refresh-new', ''],
  ['ping', '/auth/oauth2/token', basic, 'refresh-new', ''],
])('a session of %s is renewed once at %s', async (issuer, path, authorization, refreshToken, rest) => {
  await store({ ...session, '@Issuer': issuer });
  await refuseThings(1);
  await renewal();
  expect((await getThings()).data).toBe('things');
  expect(await sent()).toEqual([
    ['/things', 'Bearer old', issuer],
    [path, authorization, undefined],
    ['/things', 'Bearer new', issuer],
  ]);
  expect((await sandbox.sent())[1]?.body).toBe(`grant_type=refresh_token&refresh_token=refresh-old${rest}`);
  expect(await stored()).toEqual({ '@Token': 'new', '@RefreshToken': refreshToken, '@Issuer': issuer });
});

test.each([
  ['a second 401 after the renewal', 2, 401, 200, ['/things', '/as/token.oauth2', '/things'], 'new'],
  ['a failed renewal', 2, 401, 500, ['/things', '/as/token.oauth2', '/things'], 'old'],
  ['an error other than 401', 1, 403, 200, ['/things'], 'old'],
])('%s reaches the caller', async (_name, times, status, renewalStatus, paths, token) => {
  await refuseThings(times, status);
  await renewal(renewalStatus);
  await expect(getThings()).rejects.toMatchObject({ response: { status, data: 'refused' } });
  expect((await sent()).map(([path]) => path)).toEqual(paths);
  expect(await stored()).toEqual({ ...session, '@Token': token });
});

test('concurrent requests that get a 401 each renew the session and are each replayed', async () => {
  await store({ ...session, '@Issuer': 'VITALIS' });
  await refuseThings(2);
  await renewal(200, 50);
  const answers = await Promise.all([getThings(), getThings()]);
  expect(answers.map(({ data }) => data)).toEqual(['things', 'things']);
  expect((await sent()).filter(([path]) => path === '/auth/oauth2/token')).toHaveLength(2);
});

test.each<[string, Session]>([
  ['a logout', {}],
  ['the login of someone else', { '@Token': 'theirs', '@RefreshToken': 'refresh-theirs', '@Issuer': 'VITALIS' }],
])('a renewal that ends after %s stores and sends nothing', async (_name, now) => {
  await refuseThings(1);
  await renewal(200, 200);
  const reads = jest.spyOn(secureStore, 'get');
  const request = getThings();
  request.catch(() => {});
  await waitFor(() => expect(reads.mock.calls.filter(([key]) => key === '@Issuer')).toHaveLength(2)); // the renewal is in flight
  await store(now);
  await expect(request).rejects.toMatchObject({ response: { status: 401 } });
  expect((await sent()).map(([path]) => path)).toEqual(['/things', '/as/token.oauth2']);
  expect(await stored()).toEqual(now);

  await getThings();
  expect((await sent()).at(-1)).toEqual(['/things', now['@Token'] && 'Bearer theirs', now['@Issuer']]);
});

test('a renewal response without a token stores nothing', async () => {
  await refuseThings(2);
  await sandbox.stubResponse({ method: 'POST', path: '*/*token*', status: 200, body: {} });
  await expect(getThings()).rejects.toMatchObject({ response: { status: 401 } });
  expect(await stored()).toEqual(session);
});

test("a Wi-Fi portal's page counts as a lost connection", async () => {
  await sandbox.stubResponse({
    method: 'GET',
    path: '/things',
    status: 200,
    body: '<!DOCTYPE html><p>Log in to the Wi-Fi',
  });
  for (const request of [getThings, () => client.getData(`${sandbox.at}/things`)])
    expect(isConnectionFailure(await request().catch((failure) => failure))).toBe(true);
});

test.each([200, 500])('a response with status %i for the previous user is dropped', async (status) => {
  await sandbox.stubResponse({ method: 'GET', path: '/things', status, body: 'theirs', times: 1 });
  const settled = jest.fn();
  await new Promise<void>((resolve) => {
    const transformResponse = () => resolve(announceUserChange()); // the user changes as the response arrives
    client.axiosPrivate.get(`${sandbox.at}/things`, { transformResponse }).then(settled, settled);
  });
  await refuseThings(0);
  expect((await getThings()).data).toBe('things');
  expect(settled).not.toHaveBeenCalled();
});

test('a token without its issuer is no session, but the screen and device headers are still sent', async () => {
  await store({ '@Token': 'old' });
  await refuseThings(0);
  await getThings();
  const [request] = await sandbox.sent();
  expect(request?.headers).not.toHaveProperty('authorization');
  expect(JSON.parse(request?.headers['consumer-info'] ?? '')).toMatchObject({ routes: '', os: 'ios' });
});

test('a plain request sends no session headers', async () => {
  await refuseThings(0);
  const { data } = await client.requestAPI(`${sandbox.at}/things`, { left: 'out' }, undefined, false);
  expect(data.data).toBe('things');
  const [request] = await sandbox.sent();
  expect(request).toMatchObject({ method: 'GET', body: '' });
  expect(request?.headers).not.toHaveProperty('authorization');
  expect(request?.headers).not.toHaveProperty('consumer-info');
});
