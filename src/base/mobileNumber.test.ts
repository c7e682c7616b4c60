import { getFormattedPhoneNumber, phoneNumberFormatting } from './mobileNumber';

test.each([
  ['+880 1712345678', '1712 345 678'],
  ['+8801712345678', '+880 171 2345678'],
  ['17', '17  '],
  ['', ''],
  [null, ''],
])('the stored number %j shows as %j', (stored, shown) => {
  expect(getFormattedPhoneNumber(stored)).toBe(shown);
});

/** Types and deletes as a field does, which keeps the length of each text before it was formatted. */
function edit(...edits: ((shown: string) => string)[]) {
  let shown = '';
  let length = 0;
  for (const change of edits) {
    const typed = change(shown);
    shown = phoneNumberFormatting(typed, length);
    length = typed.length;
  }
  return shown;
}
const add = (digits: string) => [...digits].map((digit) => (shown: string) => shown + digit);
const erase = (shown: string) => shown.slice(0, -1);

test('spaces are inserted while typing, never while deleting', () => {
  expect(edit(...add('1712345678'))).toBe('1712 345 678');
  expect(edit(...add('1712345'), erase)).toBe('1712 345');
  expect(edit(...add('1712345'), erase, ...add('678'))).toBe('1712 345678');
  expect(edit(() => '1712345678')).toBe('1712 345 678');
});
