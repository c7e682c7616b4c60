import { filterTransactions, handleUniqueList } from './filterTransactions';

const paid = (receiptNumber: string, filterDate?: string, paymentMethod?: string, paymentType = 'Renewal') => ({
  receiptNumber,
  filterDate,
  paymentMethod,
  paymentType,
});
const rows = [
  paid('A', '03-02-2024', 'EFT'),
  paid('B', '02-01-2024', 'Cash'),
  paid('C', '01-01-2024', 'EFT', 'Initial'),
  paid('D', undefined, undefined, 'Initial'),
];
const options = (...values: string[]) => values.map((value) => ({ label: value, value }));

test.each([
  ['one day, month first', ['01/02/2024', '01/02/2024'], 'B'],
  ['a reversed range matches nothing', ['02/03/2024', '01/01/2024'], ''],
  ['a half-typed date is ignored', ['1', ''], 'ABCD'],
  ['no dates keep every payment', [undefined, undefined], 'ABCD'],
  ['a start date without an end date', ['01/02/2024', undefined], 'AB'],
] as const)('filters payments by date: %s', (_, [from, to], kept) => {
  expect(
    filterTransactions(rows, from, to)
      ?.map(({ receiptNumber }) => receiptNumber)
      .join(''),
  ).toBe(kept);
});

test('the method and type filters apply together', () => {
  const kept = filterTransactions(rows, '', '', options('EFT', 'Cash'), options('Initial'));
  expect(kept?.map(({ receiptNumber }) => receiptNumber)).toEqual(['C']);
  expect(filterTransactions(undefined)).toBeUndefined();
});

test('each payment method is listed once', () => {
  expect(handleUniqueList(rows, 'paymentMethod')).toEqual(options('EFT', 'Cash'));
});
