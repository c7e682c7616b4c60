/*
 * Checks the facts as short strings, each made of a label or key and its value, with the current
 * day fixed so that ages stay the same.
 */
import type { UserProfile } from '@/base/profile';
import type { HealthInformationItem } from '@/services/requests/homeDashboard';
import { loaderFacts } from './loaderFacts';

/**
 * Months count from zero, so this is 15 June.
 */
const today = new Date(2026, 5, 15);
const told = (profile: UserProfile, health: Partial<HealthInformationItem>[] = [], isFull = true) =>
  loaderFacts(profile, health as HealthInformationItem[], { isFull, today }).map(
    ({ key, label, value }) => `${label ?? key} ${value}`,
  );
/**
 * These three are listed even for an empty profile, with undefined as their value.
 */
const none = ['profile undefined', 'Age undefined', 'gender undefined'];

// The birthday itself counts as a full year, the day before does not, and an impossible date gives
// no age.
test.each([
  ['15/06/1990', '36'],
  ['16/06/1990', '35'],
  ['31/02/1990', undefined],
])('a user born on %s is shown as %s years old', (dateOfBirth, age) =>
  expect(told({ dateOfBirth })[1]).toBe(`Age ${age}`),
);

test('the short list leaves out the health results', () => {
  expect(told({ gender: 'Female', height: 5.5 }, [], false)).toEqual([...none.slice(0, 2), 'gender Female']);
});

test('height and weight are shown when they are known', () => {
  // Half a foot is 6 inches; 5.99 feet rounds to 12 inches, which carry over to 6 feet.
  expect(told({ height: 5.5, weight: 61 })).toEqual([...none, 'Height 5 Ft 6 in', 'Weight 61 kg']);
  expect(told({ height: 5.99 })).toEqual([...none, 'Height 6 Ft 0 in']);
});

test.each([
  [{ result: '24.5', bmiHeight: 5.5 }, ['BMI Acceptable']],
  [{ result: '31', bmiWeight: 90 }, ['BMI Overweight']],
  [{ result: '24.995', bmiWeight: 90 }, []],
  [{ result: '' }, ['BMI ']],
])('the BMI item %j gives the facts %j', (item, facts) => {
  const health = [
    { name: 'BMI Calculator', ...item },
    { name: 'Cardiac Assessment', result: '' },
  ];
  expect(told({}, health)).toEqual([...none, ...facts]);
});
