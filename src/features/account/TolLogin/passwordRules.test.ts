import { checkPassword, PARTS, problemOfConfirmation, problemOfPassword } from './passwordRules';

const user = 'Rahim.Khan@example.test';

test.each([
  [undefined, 'missing', '1234'],
  ['', 'incomplete', ''],
  ['password', 'incomplete', '13'],
  ['Dhaka24', 'incomplete', '234'],
  ['Dhaka2024x', undefined, '1234'],
  ['Abcdefg1', undefined, '1234'],
  ['xPSSWORD1', 'forbidden', '1234'],
  ['rahim.KHAN1', 'forbidden', '1234'],
])('the password %p has the error %p and meets the rules %p', (password, problem, parts) => {
  expect(problemOfPassword(password, user)).toBe(problem);
  const held = Object.values(PARTS).map((holds, index) => (password === undefined || holds(password) ? index + 1 : ''));
  expect(held.join('')).toBe(parts);
});

test('forbidden words are named as they are written, the user name last', () => {
  expect(checkPassword('ORVANTApassword1', user)).toEqual(['Orvanta', 'Password']);
  expect(checkPassword('rahim.khan1', user)).toEqual(['Rahim.Khan']);
  expect(checkPassword('Dhaka2024x', '')).toEqual([]);
});

test.each([
  [undefined, undefined, 'missing'],
  [undefined, 'Dhaka2024x', 'missing'],
  ['', 'Dhaka2024x', 'different'],
  ['', '', 'missing'],
  ['Dhaka2024', 'Dhaka2024x', 'different'],
  ['Dhaka2024x', 'Dhaka2024x', undefined],
])('confirming with %p the password %p gives the error %p', (confirmation, password, problem) => {
  expect(problemOfConfirmation(confirmation, password)).toBe(problem);
});
