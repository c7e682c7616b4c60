import { markedRuns } from './markedRuns';

test.each([
  ['**a** and **b**', [['a'], ' and ', ['b']]],
  ['5 * 3 ** 2', ['5 * 3 ** 2']],
  ['a****b', ['a', [''], 'b']],
  ['***a***', [['*a'], '*']],
  ['x **a\nb** y', ['x **a\nb** y']],
  ['**a\nb**', [['a\nb']]],
])('%j: text between double asterisks is bold', (text, expected) => {
  expect(markedRuns(text).map((run) => (run.isBold ? [run.text] : run.text))).toEqual(expected);
});
