import dayjs from 'dayjs';
import { mergeFeetAndInches } from '@/base/height';
import { dateOfBirthSchema, recordOf } from './journey';

const translate = ((_: string, key: string) => key) as Parameters<typeof dateOfBirthSchema>[0];

const answered = (feet: number, inches: number) => ({
  gender: 'Male',
  dob: '06/30/1978',
  enterHeightWeight: { height: mergeFeetAndInches(feet, inches), weight: '71' },
  calorieactivitylevel: 'Sedentary',
});

test.each([
  [5, 1, '5.1'],
  [5, 10, '5.10'],
  [9, 11, '9.11'],
  [5, 0, '5.0'],
])('%s feet %s inches are sent as "%s"', (feet, inches, height) => {
  expect(recordOf(answered(feet, inches), { relationship: 'Myself', id: 4 }, 'U')).toEqual({
    uuid: 'U',
    associateId: '',
    gender: 'Male',
    dateOfBirth: '30/06/1978',
    height,
    weight: 71,
    activityLevel: 'Sedentary',
  });
});

test("a family member's record carries both the user's and the member's id", () => {
  expect(recordOf(answered(5, 1), { relationship: 'Son', id: 102 }, 'U')).toMatchObject({
    uuid: 'U',
    associateId: 102,
  });
});

const day = (daysFromNow: number) => dayjs().add(daysFromNow, 'day').format('MM/DD/YYYY');

test.each([
  ['', 'field_error'],
  ['3', 'dob_field_error'],
  ['02/31/1980', 'dob_field_error'],
  [day(1), 'dob_field_error'],
  [day(0), undefined],
])('validates the date of birth "%s": %s', (date, error) => {
  expect(dateOfBirthSchema(translate)(date)).toBe(error);
});
