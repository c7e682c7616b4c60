/*
 * Checks the defaults, rounding up and down, and a progress of zero.
 */
import { percentage } from './percentage';

test.each([
  [undefined, undefined, '25%'],
  [1, 3, '33%'],
  [2, 3, '67%'],
  [1, 8, '13%'],
  [0, 4, '0%'],
])('step %s of %s gives a progress of %s', (current, final, expected) => {
  expect(percentage(current, final)).toBe(expected);
});
