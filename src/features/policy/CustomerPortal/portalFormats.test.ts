import {
  CheckHajjTakafulPolicy,
  checkStringORNumber,
  checkWorstPolicyStatus,
  duePremium,
  EftDateFormate,
  formatMoney,
  TotalPremiumPaidParcentage,
  wholeTaka,
} from './portalFormats';

test.each<[unknown, string]>([
  [1234567.5, 'BDT 1,234,567.50'],
  [-500, 'BDT 500.00-'],
  [0, 'BDT 0.00'],
  [999.995, 'BDT 1,000.00'],
  [0.125, 'BDT 0.13'],
  [1.005, 'BDT 1.00'],
  ['1,500,000', 'BDT 1,500,000.00'],
  [' 42.5 taka', 'BDT 42.50'],
  [null, '–'],
  ['as described', '–'],
])('formats %p taka as %s', (amount, text) => {
  expect(formatMoney(amount)).toBe(text);
});

test('a boolean second argument, even false, selects the taka sign', () => {
  expect([formatMoney(1000, true), formatMoney(1000, false), formatMoney(1000, null)]).toEqual([
    '৳ 1,000.00',
    '৳ 1,000.00',
    'BDT 1,000.00',
  ]);
});

test('cards round to whole taka, halves upwards', () => {
  expect(['520000', -1500, 1499.5, 999].map(wholeTaka)).toEqual(['৳520,000', '৳1,500-', '৳1,500', '৳999']);
  expect(['15,00,000', 'soon', undefined].map(wholeTaka)).toEqual(['৳1,500,000', '–', '–']);
});

test.each([
  ['123', 'Higher'],
  [5000000, 'Higher'],
  ['12.5', '12.5'],
  ['', ''],
  [undefined, undefined],
])('a face amount of %p gives %p', (value, result) => {
  expect(checkStringORNumber(value)).toBe(result);
});

test("the service's texts decide which details a policy shows", () => {
  expect(['Hajj Savings', 'Family Takaful', 'HAJJ PLAN', undefined].map(CheckHajjTakafulPolicy)).toEqual([
    true,
    true,
    false,
    false,
  ]);
  expect(
    ['Please call 12345 for details.', 'Please call us at 12345.', '', undefined].map(checkWorstPolicyStatus),
  ).toEqual([true, false, false, false]);
});

test('the paid percentage counts whole premiums and handles a missing total', () => {
  const shares = [
    { paidPremium: 12, totalPaidPremium: 40 },
    { paidPremium: '7.9', totalPaidPremium: '21' },
    { paidPremium: 3, totalPaidPremium: 0 },
    {},
  ];
  expect(shares.map(TotalPremiumPaidParcentage)).toEqual(['30.00', '33.33', '0.00', '0.00']);
});

test('formats the date of an automatic debit', () => {
  expect(['2024-01-05T12:00:00', 'soon', undefined].map(EftDateFormate)).toEqual(['5 Jan-2024', 'soon', '']);
});

test('the next premium is shown only when the service sends all its parts', () => {
  const [lead, label, date] = ['Next premium ', 'Due Date', '31 Dec 2026'];
  expect(duePremium('Next premium _৳15,200.6_Due Date_31-Dec-2026')).toEqual({ lead, amount: '৳15,201', label, date });
  expect(['Policy has lapsed', 'Due Date soon', '', null].map(duePremium)).toEqual(Array(4).fill(undefined));
});
