import { coverageText, expiryText } from './coverage';

test.each([
  ['Accidental death', '৳ 520,000.00'],
  ['WAIVER of Premium due to disability', 'Yes'],
  ['Rider: Monthly income benefit due to death (Adult Applicant)', 'Yes'],
  ['Monthly Income Benefit due to death (Adult Applicant)', '৳ 520,000.00'],
  [undefined, '৳ 520,000.00'],
])('the coverage %p shows the amount as %s', (detailedDescription, text) => {
  expect(coverageText({ detailedDescription, coverageAmount: 520000 })).toBe(text);
});

test.each([
  ['2034-01-04', '05 Jan 2034', 'Exp : 04 Jan, 2034 '],
  ['2034-01-05', '05 Jan 2034', undefined],
  ['2035-01-01', '05 Jan 2034', undefined],
  ['', '05 Jan 2034', undefined],
  ['2034-01-04', undefined, undefined],
])('a rider that expires on %p, in a policy that matures on %p, shows %p', (expiryDate, maturityDate, text) => {
  expect(expiryText({ expiryDate }, maturityDate)).toBe(text);
});
