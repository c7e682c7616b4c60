import { type Glasses, glassesOf, withGoal, withOneMore } from './glasses';

test.each([
  ['no row', undefined, { drunk: 0, goal: 8 }],
  ['a valid row', { watergoal: 10, consumption: '3' }, { drunk: 3, goal: 10 }],
  ['a row without a goal', { watergoal: 0, consumption: '2' }, { drunk: 2, goal: 8 }],
  ['unreadable values', { watergoal: 6, consumption: '-1' }, { drunk: 0, goal: 6 }],
])('reads a stored day: %s', (_name, row, expected) => expect(glassesOf(row)).toEqual(expected));

test.each<[string, (day: Glasses) => Glasses, Glasses, Glasses]>([
  ['adding a glass below the goal', withOneMore, { drunk: 7, goal: 8 }, { drunk: 8, goal: 8 }],
  ['adding a glass at the goal', withOneMore, { drunk: 8, goal: 8 }, { drunk: 8, goal: 8 }],
  ['lowering the goal', withGoal(3), { drunk: 5, goal: 8 }, { drunk: 3, goal: 3 }],
  ['raising the goal', withGoal(5), { drunk: 3, goal: 3 }, { drunk: 3, goal: 5 }],
])('keeps the glasses within the goal: %s', (_name, change, before, after) => expect(change(before)).toEqual(after));
