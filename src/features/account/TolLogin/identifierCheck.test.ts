import { keyValueStore } from '@/platform/keyValueStore';
import { liveSandbox } from '@/testing/liveSandbox';

let sandbox: Awaited<ReturnType<typeof liveSandbox>>;
let identifierCheck: typeof import('./identifierCheck').identifierCheck;

beforeAll(async () => {
  sandbox = await liveSandbox();
  ({ identifierCheck } = await import('./identifierCheck'));
});
beforeEach(async () => {
  await sandbox.reset();
  await keyValueStore.removeMany([...(await keyValueStore.keys())]);
});
afterEach(() => jest.restoreAllMocks());
afterAll(() => sandbox.close());

const answerWith = (status: number, errorCode: string, desc = '') =>
  sandbox.stubResponse({
    method: 'GET',
    path: '/auth/v2/login',
    status,
    body: { errors: { errorCode, desc } },
    times: 1,
  });
const checksSent = async () => (await sandbox.sent()).filter(({ path }) => path === '/auth/v2/login').length;

test.each([
  ['amina@example.test', { isWelcome: true }],
  ['pending@example.test', { sheet: 'deletion' }],
  ['10000003', { sheet: 'other', title: 'This is a policy number' }],
  ['99999999', { refusal: 'LGN005' }],
  ['nobody', { refusal: 'LGN003' }],
  ['nobody+1&x=#@example.test', { refusal: 'LGN007' }],
  ['locked@example.test', { refusal: 'LGN012' }],
  ['maintenance@example.test', { sheet: 'maintenance' }],
])('returns the right verdict for %s', async (identifier, verdict) => {
  expect(await identifierCheck()(identifier)).toMatchObject(verdict);
  expect((await sandbox.sent())[0]?.query).toEqual({ id: identifier });
});

test('maintenance and a rejection are reported together, and an unknown error reports neither', async () => {
  const check = identifierCheck();
  await answerWith(503, 'LGN007');
  expect(await check('amina@example.test')).toMatchObject({ sheet: 'maintenance', refusal: 'LGN007' });
  await answerWith(400, 'LGN001');
  expect(await check('pending@example.test')).toMatchObject({ isWelcome: true });
  await answerWith(500, 'OTHER');
  expect(await check('amina@example.test')).toEqual({ isUnclear: true });
});

test('seven unknown identifiers lock the phone for 600 seconds, the next one locks it again', async () => {
  const clock = jest.spyOn(Date, 'now').mockReturnValue(1_700_000_000_000);
  const check = identifierCheck();
  for (let attempt = 1; attempt <= 7; attempt++) await check(`nobody${attempt}@example.test`);
  expect(await check('amina@example.test')).toEqual({ refusal: 'LOCKED' });
  clock.mockReturnValue(1_700_000_599_000);
  expect(await identifierCheck()('amina@example.test')).toEqual({ refusal: 'LOCKED' });
  expect(await checksSent()).toBe(7);

  clock.mockReturnValue(1_700_000_600_000);
  expect(await check('nobody8@example.test')).toMatchObject({ refusal: 'LGN007' });
  expect(await check('amina@example.test')).toEqual({ refusal: 'LOCKED' });
});

test('a known identifier resets the stored attempt count', async () => {
  const check = identifierCheck();
  for (let attempt = 1; attempt <= 6; attempt++) await check('nobody@example.test');
  expect(await keyValueStore.get('notRegErrCount')).toBe('6');
  expect(await check('amina@example.test')).toEqual({ isWelcome: true });
  expect(await keyValueStore.get('notRegErrCount')).toBeNull();
});
