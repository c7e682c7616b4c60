import { dayFirstToMonthFirst, isBirthDate, monthFirstToDayFirst } from './dates';

beforeEach(() => void jest.useFakeTimers({ now: new Date(2026, 2, 10, 8) }));
afterEach(() => void jest.useRealTimers());

test.each([
  ['03/10/2026', true],
  ['03/11/2026', false],
  ['02/29/2024', true],
  ['02/29/2023', false],
  ['15/03/1990', false],
  ['3/5/1990', false],
  ['05', false],
  ['', false],
  [undefined, false],
])('%j is a valid date of birth: %s', (date, isOne) => {
  expect(isBirthDate(date)).toBe(isOne);
});

test('converts between month-first and day-first dates, and rejects other text', () => {
  expect(monthFirstToDayFirst('03/15/1990')).toBe('15/03/1990');
  expect(dayFirstToMonthFirst('15/03/1990')).toBe('03/15/1990');
  expect(dayFirstToMonthFirst(null)).toBe('');
});
