/** @jest-environment node */
import { liveSandbox } from '@/testing/liveSandbox';
import type { ResponseStub } from './control';
import { issueTokens } from './sessions';

const amina = '7a2d3b20-7b3e-11ee-8c99-0242ac120002';
const rahim = '8b3e4c30-7b3e-11ee-8c99-0242ac120002';
const profile = '/profile-service/v1/user-profile';
const policy = '/policy-service/api/v1';

let sandbox: Awaited<ReturnType<typeof liveSandbox>>;
beforeAll(async () => {
  sandbox = await liveSandbox();
});
beforeEach(() => sandbox.reset());
afterAll(() => sandbox.close());

type Extras = { json?: object; form?: Record<string, string>; headers?: Record<string, string> };

/** Sends a request as Amina. */
function request(method: string, path: string, { json, form, headers }: Extras = {}) {
  const parts = Object.entries(form ?? {}).map(
    ([name, value]) => `--part\r\nContent-Disposition: form-data; name="${name}"\r\n\r\n${value}\r\n`,
  );
  return fetch(sandbox.at + path, {
    method,
    body: form ? `${parts.join('')}--part--\r\n` : JSON.stringify(json),
    headers: {
      Authorization: `Bearer ${issueTokens(amina).access_token}`,
      'Content-Type': form ? 'multipart/form-data; boundary=part' : 'application/json',
      ...headers,
    },
  });
}
const read = async (path: string) => (await request('GET', path)).json();
const stubAll = (stub: Partial<ResponseStub>) => sandbox.stubResponse({ method: '*', path: '*', ...stub });

async function untilLogged(count: number) {
  const end = Date.now() + 20_000;
  while ((await sandbox.sent()).length < count) if (Date.now() > end) throw new Error('the request was not logged');
}

describe('requests about another user', () => {
  const own = { uuid: amina, id: '2', policyNumber: '10000003', member: '104' };
  const foreign = { uuid: rahim, id: '3', policyNumber: '10000001', member: '101' };

  test.each<[string, (who: typeof own) => Parameters<typeof request>]>([
    ['uuid in the path', ({ uuid }) => ['GET', `${profile}/${uuid}`]],
    ['prefixed uuid in the path', ({ uuid }) => ['GET', `${profile}/version3_${uuid}/associates`]],
    ['uuid in the query', ({ uuid }) => ['GET', `/home-dashboard/v2/my-health?uuid=version3_${uuid}`]],
    ['uuid deep in JSON', ({ uuid }) => ['POST', '/notification/v1/register-device', { json: { to: [{ uuid }] } }]],
    ['uuid in a form', ({ uuid }) => ['POST', '/support/v1/email-notification', { form: { uuid } }]],
    ['uuid in the header', ({ uuid }) => ['PUT', '/auth/v1/register/user', { headers: { 'X-referenceid': uuid } }]],
    ['profile id', ({ id }) => ['GET', `/diabetic-service/v1/${id}/blood-sugar-tracker`]],
    ['policy in the path', ({ policyNumber }) => ['GET', `${policy}/policy/policy-info/${policyNumber}`]],
    ['policy in the query', ({ policyNumber }) => ['GET', `${policy}/url/referrer?policyNumber=${policyNumber}`]],
    [
      'policy in the JSON of a form',
      ({ policyNumber }) => [
        'POST',
        '/policy-service/api/v2/policy/statements/report',
        { form: { request: JSON.stringify({ policyNumber }) } },
      ],
    ],
    ['member in the path', ({ member }) => ['DELETE', `${profile}/${amina}/associate/${member}`]],
    ['member to change', ({ member }) => ['PUT', `${profile}/${amina}/associate`, { json: { id: Number(member) } }]],
    ['member in the query', ({ member }) => ['GET', `/diabetic-service/v1/blood-sugar?associateId=${member}`]],
  ])('%s: rejected and flagged even with a stubbed response, unless it belongs to the caller', async (_, about) => {
    await stubAll({ status: 200, body: {} });
    const refusal = await request(...about(foreign));
    expect([refusal.status, await refusal.json()]).toEqual([403, { message: 'Forbidden: another user' }]);
    expect((await request(...about(own))).status).toBe(200);
    expect((await sandbox.sent()).map(({ foreignUser }) => foreignUser)).toEqual([true, undefined]);
  });

  test.each<[string, ...Parameters<typeof request>]>([
    ['an unknown uuid', 'GET', '/notification/v1/notification-center/0b0e4c30-7b3e-11ee-8c99-0242ac120002', {}],
    ['a login as someone else', 'POST', '/auth/v1/otp/sendOtp', { json: { uuid: rahim } }],
    ['adding a policy that is taken', 'POST', `${policy}/register/policy`, { json: { policyNumber: '10000001' } }],
  ])('%s is not rejected as a request about another user', async (_, method, path, extras) => {
    expect((await request(method, path, extras)).status).not.toBe(403);
  });
});

describe('stubbed responses', () => {
  const body = { ok: true, data: { name: 'A', rows: [{ tags: ['x'] }] } };

  test.each<[ResponseStub['spoil'], unknown]>([
    ['nullLeaves', { name: null, rows: [{ tags: [null] }] }],
    ['missingLeaves', { rows: [{ tags: [] }] }],
    ['nullLists', { name: 'A', rows: null }],
    ['listsAsObjects', { name: 'A', rows: {} }],
    ['nullItems', { name: 'A', rows: [null, { tags: [null, 'x'] }] }],
  ])('%s changes values at every depth, except the kept fields', async (spoil, data) => {
    await stubAll({ body, spoil, keep: ['ok'] });
    expect(await read(profile)).toEqual({ ok: true, data });
  });

  test.each<[ResponseStub['spoil'], number, RegExp, RegExp]>([
    ['error', 500, /json/, /message/],
    ['empty', 200, /json/, /^{}$/],
    ['webPage', 200, /html/, /Wi-Fi/],
    ['noContent', 204, /^(?!.*json)/, /^$/],
  ])('%s replaces the response and keeps it readable cross-origin', async (spoil, status, type, text) => {
    await stubAll({ spoil });
    const response = await request('GET', `${profile}/${amina}`);
    expect(response.status).toBe(status);
    expect(response.headers.get('Content-Type') ?? '').toMatch(type);
    expect(response.headers.get('Access-Control-Allow-Origin')).toBe('*');
    expect(await response.text()).toMatch(text);
  });

  test('offline fails the request before it takes effect', async () => {
    await stubAll({ spoil: 'offline', times: 1 });
    await expect(request('DELETE', `${profile}/${amina}/associate/104`)).rejects.toThrow();
    expect(await read(`${profile}/${amina}/associates`)).toHaveLength(1);
  });

  test('someNulls picks about a quarter of the fields, the same for the same seed', async () => {
    const rows = Array.from({ length: 400 }, (_, id) => ({ id }));
    const withSeed = async (seed: number): Promise<{ id: unknown }[]> => {
      await stubAll({ body: rows, spoil: 'someNulls', seed });
      return read(profile);
    };
    const first = await withSeed(1);
    expect(first.filter(({ id }) => id === null).length / rows.length).toBeCloseTo(0.25, 1);
    expect(await withSeed(1)).toEqual(first);
    expect(await withSeed(2)).not.toEqual(first);
  });

  test.each(['/', '/_expo/static/js/web/index.js', '/arogga', '/pictures/rahim.png', '/survey', '/external_api.js'])(
    'a wildcard pattern skips %s, but its exact path matches',
    async (path) => {
      for (const wide of ['*', '/*']) await stubAll({ path: wide, status: 418 });
      expect((await request('GET', path)).status).not.toBe(418);
      await stubAll({ path, status: 418 });
      expect((await request('GET', path)).status).toBe(418);
    },
  );

  test.each<[string, () => Promise<unknown>]>([
    ['a release', () => sandbox.release()],
    ['a reset', () => sandbox.reset()],
  ])('a held response is computed at once and delivered by %s', async (_, end) => {
    const family = `${profile}/${amina}/associates`;
    await stubAll({ path: family, hold: true });
    const arrived = jest.fn();
    const late = read(family).finally(arrived);
    await untilLogged(1);
    await sandbox.release('/another/*');
    await request('DELETE', `${profile}/${amina}/associate/104`);
    expect(arrived).not.toHaveBeenCalled();
    await end();
    expect(await late).toHaveLength(1);
    expect((await request('GET', family)).status).toBe(200);
  });

  test('delayMs alone delivers the real response late', async () => {
    await stubAll({ delayMs: 100 });
    const start = Date.now();
    expect(await read(`${profile}/${amina}`)).toMatchObject({ firstName: 'Amina' });
    expect(Date.now() - start).toBeGreaterThanOrEqual(95);
  });
});
