import dayjs from 'dayjs';
import { DAY_FIRST, MONTH_FIRST } from '@/base/dates';
import { lookup } from '@/state/LocalizationProvider';
import { bd } from '@/translations/bd';
import { getPoints as agePoints } from './age';
import { dateOfBirthSchema, waistMeasurementSchema } from './answerRules';
import { diabetesQuestions, type QuestionKey } from './questions';
import { type DiabetesAnswers, recordOf, riskOf } from './score';
import { getPoints as waistPoints } from './waist';

// Uses Bangla throughout: neither the points nor the record may depend on the language.
const translate = ((namespace: string, key: string) =>
  lookup({ language: 'bd', packageMetadata: bd }, namespace, key)) as Parameters<typeof diabetesQuestions>[1];
const questions = diabetesQuestions(true, translate);

const bornYearsAgo = (years: number, daysMore = 0) => dayjs().subtract(years, 'year').subtract(daysMore, 'day');

test.each([
  [34, 0],
  [35, 2],
  [44, 2],
  [45, 4],
  [54, 4],
  [55, 6],
  [64, 6],
  [65, 8],
  [0, 0],
])('an age of %i gives %i points, from the birthday to the day before the next one', (age, points) => {
  expect(agePoints(bornYearsAgo(age).format(MONTH_FIRST))).toBe(points);
  expect(agePoints(bornYearsAgo(age + 1, -1).format(MONTH_FIRST))).toBe(points);
});

test.each([
  ['Zerodavoze', 'Male', { 35.43: 0, 35.44: 4, 39.37: 4, 39.38: 7 }],
  ['Asia, Middle East, North Africa, Southern Europe', 'Female', { 31.49: 0, '31.50': 4, 35.43: 4, 35.44: 7 }],
  ['Other', 'Male', { 37: 0, 40.15: 0, 40.16: 4, '43.30': 4, 43.31: 7 }],
  ['Other', 'Female', { 34.64: 0, 34.65: 4, 39.37: 4, 39.38: 7 }],
])('scores the waist by birthplace and gender: %s, %s', (placeOfBirth, gender, points) => {
  const given = Object.keys(points).map((inches) => [inches, waistPoints(inches, gender, placeOfBirth)]);
  expect(Object.fromEntries(given)).toEqual(points);
});

/** `choices` are the option indexes, from the gender question to the exercise question. */
function answersOf(choices: number[], age: number, inches: string) {
  const born = bornYearsAgo(age);
  const answers: DiabetesAnswers = {
    dateOfBirth: { option: born.format(DAY_FIRST), point: agePoints(born.format(MONTH_FIRST)) },
  };
  questions.slice(1, 9).forEach(({ key, data }, index) => {
    answers[key] = data?.[choices[index] ?? 0];
  });
  return {
    ...answers,
    waistMeasurement: {
      option: inches,
      point: waistPoints(inches, answers.gender?.option, answers.placeOfBirth?.option),
    },
  };
}

test.each([
  ['the lowest answers', [1, 2, 1, 1, 1, 1, 0, 0], 20, '25', '0', 'LOW'],
  ['a man of 50 with diabetes in the family', [0, 0, 0, 1, 1, 1, 0, 0], 50, '38', '16', 'HIGH'],
  ['the highest answers', [0, 1, 0, 0, 0, 0, 1, 1], 70, '45.5', '36', 'HIGH'],
])('calculates the score and risk for %s', (_, choices, age, inches, riskScore, risk) => {
  expect(recordOf(answersOf(choices, age, inches), 7)).toMatchObject({ riskScore, associateId: 7 });
  expect(riskOf(Number(riskScore))).toBe(risk);
});

test('the record has English values, and booleans for yes and no', () => {
  const answers = answersOf([1, 1, 0, 1, 0, 1, 1, 0], 40, '34.5');
  expect(recordOf(answers)).toEqual({
    dateOfBirth: bornYearsAgo(40).format(DAY_FIRST),
    gender: 'Female',
    placeOfBirth: 'Asia, Middle East, North Africa, Southern Europe',
    hasFamilyHistoryOfDiabetes: true,
    isExistingDiabetesPatient: false,
    isTakingMedication: true,
    isSmoker: false,
    eatVegetablesOrFruits: 'Not every day',
    hasRegularExercise: true,
    waistMeasurement: '34.5',
    riskScore: '14',
    associateId: null,
  } satisfies Record<QuestionKey | 'riskScore' | 'associateId', unknown>);
});

test.each([
  [5, 'LOW'],
  [6, 'MODERATE'],
  [11, 'MODERATE'],
  [12, 'HIGH'],
])('a score of %i is %s', (score, risk) => expect(riskOf(score)).toBe(risk));

test('rejects invalid answers', () => {
  const problemsOf = (schema: (text: string) => string | undefined, texts: string[]) =>
    Object.fromEntries(texts.map((text) => [text, schema(text)]));
  const missing = translate('diabetesriskassessment', 'field_error');
  const number = 'Please enter a valid number.';
  expect(problemsOf(waistMeasurementSchema(translate), ['', '0.99', '1', '34.5', '99.99', '100', '12.', '.5'])).toEqual(
    {
      '': missing,
      0.99: "Please enter a value equal to or greater than '1'.",
      1: undefined,
      34.5: undefined,
      99.99: undefined,
      100: number,
      '12.': number,
      '.5': number,
    },
  );
  const today = dayjs().format(MONTH_FIRST);
  const tomorrow = dayjs().add(1, 'day').format(MONTH_FIRST);
  const noDay = translate('diabetesriskassessment', 'dob_field_error');
  expect(problemsOf(dateOfBirthSchema(translate), ['', today, tomorrow, '02/31/1980', '03/1'])).toEqual({
    '': missing,
    [today]: undefined,
    [tomorrow]: noDay,
    '02/31/1980': noDay,
    '03/1': noDay,
  });
});
