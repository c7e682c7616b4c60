import { keyValueStore } from '@/platform/keyValueStore';
import { secureStore } from '@/platform/secureStore';
import { keepSession, removeSession } from './session';

jest.mock('./navigation', () => ({ closeSignedInPages: jest.fn(), resetTo: jest.fn() }));

const tokens = { access_token: 'access', refresh_token: 'refresh' };
const stored = () =>
  Promise.all([
    ...(['@Token', '@RefreshToken', '@Issuer'] as const).map(secureStore.get),
    ...(['@NORMALLOGIN', '@NONREGLOGIN', '@IDLETIMESTAMP'] as const).map(keyValueStore.get),
  ]);

test('a login does not inherit the time limits of an earlier guest session', async () => {
  const then = '2024-03-01T10:00:00+06:00';
  await keepSession(tokens, 'VITALIS', { '@NONREGLOGIN': then, '@NORMALLOGIN': then });
  await keepSession(tokens, 'PING');
  expect(await stored()).toEqual(['access', 'refresh', 'PING', null, null, null]);
});

test('a logout while a session is being stored removes all of it', async () => {
  await Promise.all([keepSession(tokens, 'PING'), removeSession()]);
  expect(await stored()).toEqual([null, null, null, null, null, null]);
});

test.each([
  ['login', () => keepSession(tokens, 'PING')],
  ['logout', () => removeSession()],
])('the policy that the previous user selected does not outlive a %s', async (_, change) => {
  await keyValueStore.set('@policyData', '{"policyNumber":"10000001"}');
  await change();
  expect(await keyValueStore.get('@policyData')).toBeNull();
});
