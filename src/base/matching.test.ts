import { matching } from './matching';

const names = [{ name: 'St. Mary (Dhaka)' }, { name: "Cox's Bazar" }, { name: 'Dhaka' }];

// A row renders only when its name contains the bold part exactly.
test.each([
  ['', 3, ''],
  ['DHAKA ', 2, 'DHAKA'],
  ['st mary', 1, ''],
  ['Dhaka.', 2, ''],
  ['(', 3, '('],
  ['BAZ*', 1, ''],
  ['mary (d', 1, 'mary (d'],
  ['Khulna', 0, undefined],
])('searching for "%s" finds %i names', (search, count, bold) => {
  const rows = matching(names, search);
  expect(rows).toHaveLength(count);
  expect(rows[0]?.found).toBe(bold);
});
