import { matching } from './matching';

const names = [{ name: 'St. Mary (Dhaka)' }, { name: "Cox's Bazar" }, { name: 'Dhaka' }];

// A row is drawn only when its bold part stands in the name as it was typed.
test.each([
  ['', 3, ''],
  ['DHAKA ', 2, 'DHAKA'],
  ['st mary', 1, ''],
  ['Dhaka.', 2, ''],
  ['(', 3, '('],
  ['BAZ*', 1, ''],
  ['mary (d', 1, 'mary (d'],
  ['Khulna', 0, undefined],
])('"%s" finds %i', (search, count, bold) => {
  const rows = matching(names, search);
  expect(rows).toHaveLength(count);
  expect(rows[0]?.found).toBe(bold);
});
