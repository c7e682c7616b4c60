import dayjs from 'dayjs';
import { bloodPressureSchema, cholesterolSchema, dateOfBirthSchema } from './answerRules';

const translate = ((_: string, key: string) => key) as Parameters<typeof cholesterolSchema>[0];

test.each([
  ['cholesterol', '', 'field_error'],
  ['cholesterol', '-', 'field_error'],
  ['cholesterol', '0', 'error_min_value_1'],
  ['cholesterol', '71', 'cholestrol_value_err'],
  ['cholesterol', '72', undefined],
  ['cholesterol', '90.', 'cholestrol_value_err'],
  ['cholesterol', '1e2', 'cholestrol_value_err'],
  ['cholesterol', '309', undefined],
  ['cholesterol', '310', 'cholestrol_value_err'],
  ['pressure', '119', 'bp_value_error'],
  ['pressure', '120', undefined],
  ['pressure', '999', undefined],
])('validates the %s value "%s": %s', (measurement, text, error) => {
  const rule = measurement === 'pressure' ? bloodPressureSchema : cholesterolSchema;
  expect(rule(translate)(text)).toBe(error);
});

const born = (years: number, days = 0) => dayjs().subtract(years, 'year').add(days, 'day').format('MM/DD/YYYY');

test.each([
  ['turning 35 tomorrow', born(35, 1), 'age_error'],
  ['turning 35 today', born(35), undefined],
  ['turning 75 tomorrow', born(75, 1), undefined],
  ['turning 75 today', born(75), 'age_error'],
  ['a day that does not exist', '02/31/1980', 'dob_field_error'],
  ['an incomplete date', '05', 'dob_field_error'],
  ['an empty field', '', 'field_error'],
])('validates the date of birth: %s', (_, date, error) => {
  expect(dateOfBirthSchema(translate)(date)).toBe(error);
});
