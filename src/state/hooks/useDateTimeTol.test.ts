/*
 * Checks the Bangla text for several patterns, and the empty result for an unsupported pattern or
 * unreadable input. An undefined format means the default, DD/MM/YYYY.
 */
import { useDateTimeTol } from './useDateTimeTol';

test.each([
  ['15/08/2024', 'DD MMMM, YYYY', undefined, '15 আগস্ট, 2024'],
  ['15/08/2024', 'dddd', undefined, 'বৃহস্পতিবার'],
  ['March', 'MM', 'MMMM', 'মা'],
  ['Thu', 'ddd', 'ddd', 'বৃহস্পতি'],
  ['Week 3', 'week', undefined, 'সপ্তাহ 3'],
  ['15/08/2024', 'YYYY', undefined, ''],
  ['no date', 'DD MMM', undefined, ''],
  ['Xyz', 'ddd', 'ddd', ''],
])('formats %s as %s in Bangla', (text, pattern, format, expected) => {
  expect(useDateTimeTol(text, pattern, format)).toBe(expected);
});
