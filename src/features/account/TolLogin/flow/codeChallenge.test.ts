import { createCodeChallenge } from './codeChallenge';
import { mergeInto } from './flowMemory';

jest.mock('expo-crypto', () => require('node:crypto'));

test('a code challenge is a new random secret between two numbers, long enough for the provider', () => {
  const challenges = Array.from({ length: 200 }, createCodeChallenge);
  for (const challenge of challenges) expect(challenge).toMatch(/^\d{1,16}[a-z0-9]{42}\d{1,16}$/);
  expect(new Set(challenges).size).toBe(200);
});

test('the flow memory is merged in place, without side effects', () => {
  const kept = { request: { id: 'a', devices: [1, 2] }, response: { cookie: 'old', idwUUID: 'x' } };
  const { response } = kept;
  const patch = JSON.parse(
    '{ "request": { "devices": [3] }, "response": { "cookie": "new" }, "__proto__": { "x": 1 } }',
  );
  mergeInto(kept, patch);
  mergeInto(kept, undefined);
  expect(kept).toEqual({ request: { id: 'a', devices: [3] }, response: { cookie: 'new', idwUUID: 'x' } });
  expect(kept.response).toBe(response);
  expect(({} as { x?: number }).x).toBeUndefined();
});
