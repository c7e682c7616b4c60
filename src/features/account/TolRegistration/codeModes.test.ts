import { secureStore } from '@/platform/secureStore';
import type { useLocalization } from '@/state/LocalizationProvider';
import { lookup } from '@/state/LocalizationProvider';
import { liveSandbox } from '@/testing/liveSandbox';
import { en } from '@/translations/en';
import { signedInStore } from '../../../../sandbox/sessions';
import type { CodeHost, OtpScreenParams } from './codeModes';

const mockPages: [name: string, params?: object][] = [];
jest.mock('@/state/navigation', () => {
  const open = (...page: [string, object?]) => mockPages.push(page);
  return { open, closeSignedInPages() {}, resetAboveLogin: open };
});

const amina = '7a2d3b20-7b3e-11ee-8c99-0242ac120002';
const WRONG = '000000';
const RIGHT = '123456';

let sandbox: Awaited<ReturnType<typeof liveSandbox>>;
let modeOf: typeof import('./codeModes').modeOf;
let seen: { errors: (string | undefined)[]; locks: string[]; data: object };
let host: CodeHost;

beforeAll(async () => {
  sandbox = await liveSandbox();
  ({ modeOf } = await import('./codeModes'));
});
afterAll(() => sandbox.close());

beforeEach(async () => {
  await sandbox.reset();
  mockPages.length = 0;
  seen = { errors: [], locks: [], data: {} };
  const texts = { packageMetadata: en, language: 'en' };
  host = {
    getData: () => undefined,
    keepingRecord: (logIn) => logIn(),
    isInFront: () => true,
    setData: (part) => Object.assign(seen.data, part),
    translate: ((namespace: string, key: string) => lookup(texts, namespace, key)) as ReturnType<
      typeof useLocalization
    >['translate'],
    showError: (text) => seen.errors.push(text),
    lock: (title) => seen.locks.push(title),
    reportSubmit: () => {},
    wrongCodes: { current: 0 },
  };
  const session = signedInStore('amina@example.test');
  for (const key of ['@Token', '@RefreshToken', '@Issuer'] as const)
    await secureStore.set(key, session[`secure:${key}`]);
});

const login: OtpScreenParams = { module: { from: 'LoginCorp', title: 'Login', uuid: amina } };
const newPolicy: OtpScreenParams = {
  policyNumber: 'P1001',
  module: { from: 'AddPolicy', title: 'Add Policy', uuid: 'r1', profileUuid: amina },
};
const receipt: OtpScreenParams = {
  policyNumber: '10000003',
  module: { from: 'PolicyTracker', title: 'Confirm Document Receipt', uuid: amina, profileUuid: amina },
};

test.each([
  ['login', RIGHT, 'registrationAccountPrompt', { loggedIn: true }, login],
  [
    'login by date of birth',
    RIGHT,
    'registrationAccountPrompt',
    { loggedIn: false },
    { ...login, isPersonalPolicy: true },
  ],
  ['new policy', RIGHT, 'AddPolicyFinalScreen', { isSuccess: true, policyNumber: 'P1001' }, newPolicy],
  ['new policy', WRONG, 'AddPolicyFinalScreen', { isSuccess: false, policyNumber: 'P1001' }, newPolicy],
  ['delivered document', RIGHT, 'DocumentOtpSuccessScreen', undefined, receipt],
])('%s: the code %s leads to %s', async (_name, code, page, pageParams, params) => {
  const mode = modeOf(params);
  expect((await mode.resend(params)).status).toBe(200);
  await mode.verify(code, params, host);
  expect(mockPages).toEqual([pageParams ? [page, expect.objectContaining(pageParams)] : [page]]);
  expect(seen.locks).toEqual([]);
});

test.each([
  ['login', login],
  ['new policy', newPolicy],
  ['delivered document', receipt],
])('%s: a late response opens nothing and signs nobody in', async (_name, params) => {
  const token = await secureStore.get('@Token');
  await modeOf(params).resend(params);
  await modeOf(params).verify(RIGHT, params, { ...host, isInFront: () => false });
  expect([mockPages, await secureStore.get('@Token')]).toEqual([[], token]);
});

test('an OTP login counts wrong codes itself, and stores tokens only where allowed', async () => {
  const mode = modeOf(login);
  await secureStore.remove('@Token');
  await mode.resend(login);
  for (let attempt = 1; attempt <= 6; attempt++) await mode.verify(WRONG, login, host);
  expect(seen.errors.filter(Boolean)).toEqual(
    [4, 3, 2, 1, 0].map((left) => `Please enter a valid OTP. You have ${left} attempt(s) left.`),
  );
  expect(seen.locks).toEqual(['You have reached the maximum number of attempts of wrong OTP']);

  const byBirthday = { ...login, isPersonalPolicy: true, module: { ...login.module, from: 'LoginPers' } };
  await mode.resend({ module: { uuid: amina } });
  await sandbox.stubResponse({
    method: 'POST',
    path: '/auth/oauth2/token',
    status: 200,
    body: { access_token: 'a', refresh_token: 'r' },
  });
  await mode.verify(RIGHT, byBirthday, host);
  expect(await secureStore.get('@Token')).toBeNull();
  expect(seen.data).toEqual({ policyHolderType: 'PERSONAL', uuid: amina });
  await mode.verify(RIGHT, login, host);
  expect(await secureStore.get('@Token')).toBe('a');
});

test.each([
  ['Please enter a valid OTP. You have: 2', 'Please enter a valid OTP. You have 2 attempt(s) left.'],
  [undefined, 'Invalid verification code'],
])('the remaining attempts are read from the server message "%s"', async (message, text) => {
  const params = { module: { title: 'Account Registration', uuid: 'r1' } };
  const body = { errors: { errorCode: 'OTP001' }, message };
  await sandbox.stubResponse({ method: 'POST', path: '/auth/v1/otp/validate', status: 400, body });
  await modeOf(params).verify(WRONG, params, host);
  expect(seen.errors).toEqual([text]);
});

test('a rejected receipt shows its error under the code boxes; an unknown title sends nothing', async () => {
  await modeOf(receipt).verify(WRONG, receipt, {
    ...host,
    translate: (_namespace: string, key: PropertyKey) => String(key),
  });
  expect(seen.errors).toEqual(['invalid_verification_code']);
  const sent = (await sandbox.sent()).length;
  await modeOf({}).verify(RIGHT, { module: { uuid: 'r1' } }, host);
  expect((await sandbox.sent()).length).toBe(sent);
});
