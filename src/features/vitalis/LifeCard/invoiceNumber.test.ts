import { invoiceProblem } from './invoiceNumber';

test.each([
  ['Inv-2024_17/3.b#9&c', undefined],
  ['', 'empty'],
  ['INV 17', 'sign'],
  ['১২৩', 'sign'],
  ['17\n', 'sign'],
])('validates the invoice number %j', (text, problem) => {
  expect(invoiceProblem(text)).toBe(problem);
});
