import type { UserProfile } from '../../../base/profile';
import type { HealthInformationItem } from '../../../services/requests/homeDashboard';
import { loaderFacts } from './loaderFacts';

const today = new Date(2026, 5, 15);
const told = (profile: UserProfile, health: Partial<HealthInformationItem>[] = [], isFull = true) =>
  loaderFacts(profile, health as HealthInformationItem[], { isFull, today }).map(({ key, value }) => `${key} ${value}`);
const none = ['profile undefined', 'age undefined'];

test.each([
  ['15/06/1990', '36'],
  ['16/06/1990', '35'],
  ['31/02/1990', undefined],
])('born on %s: %s years', (dateOfBirth, age) => expect(told({ dateOfBirth })[1]).toBe(`age ${age}`));

test('the short list leaves out what was measured', () => {
  expect(told({ gender: 'Female', height: 5.5 }, [], false)).toEqual([...none, 'gender Female']);
});

test('height and weight are told where they are known', () => {
  expect(told({ height: 5.5, weight: 61 })).toEqual([...none, 'height 5 Ft 6 in', 'weight 61 kg']);
  expect(told({ height: 5.99 })).toEqual([...none, 'height 6 Ft 0 in']);
});

test.each([
  [{ result: '24.5', bmiHeight: 5.5 }, ['bmi Acceptable']],
  [{ result: '31', bmiWeight: 90 }, ['bmi Overweight']],
  [{ result: '24.995', bmiWeight: 90 }, []],
  [{ result: '' }, ['bmi ']],
])('the BMI item %j tells %j', (item, facts) => {
  const health = [
    { name: 'BMI Calculator', ...item },
    { name: 'Cardiac Assessment', result: '' },
  ];
  expect(told({}, health)).toEqual([...none, ...facts]);
});
