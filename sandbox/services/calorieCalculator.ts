/*
 * Works out how many kilocalories a person needs a day from gender, age, height, weight and
 * activity level. The single route turns the record into the metric figures that needAtRest takes,
 * scales the result by the activity factor and answers with the rounded number. The result is kept
 * under the account only when the record carries no associateId.
 */
import dayjs from 'dayjs';
import { Hono } from 'hono';
import { DAY_FIRST, dayOf } from '@/base/dates';
import { mergeFeetAndInches } from '@/base/height';
import type { CalorieAssessmentRecord } from '@/services/requests/assessments';
import { keepResult } from '../data/healthResults';
import { signedIn } from '../sessions';
import { personBy } from '../state';

/** By how much each level raises what the body needs at rest. */
const activity: Record<string, number> = {
  Sedentary: 1.2,
  'Lightly active': 1.375,
  'Moderately active': 1.55,
  'Very active': 1.725,
  'Extra active': 1.9,
  'Professional athlete': 2.3,
};

type Body = { gender: string; age: number; centimetres: number; kilograms: number };

/** The equation of Mifflin and St Jeor, in kilocalories a day. */
const needAtRest = ({ gender, age, centimetres, kilograms }: Body) =>
  10 * kilograms + 6.25 * centimetres - 5 * age + (gender === 'Male' ? 5 : -161);

export const calorieCalculator = new Hono()
  .basePath('/daily-assessment/v1/calorie-calculator')
  .use(signedIn)
  .post('/save', async (c) => {
    const record = await c.req.json<CalorieAssessmentRecord>();
    const person = personBy(record.uuid);
    const age = dayjs().diff(dayOf(record.dateOfBirth, DAY_FIRST), 'year', true);
    const [feet = '', inches = ''] = record.height.split('.');
    const height = Number(mergeFeetAndInches(feet, inches));
    const { gender, weight: kilograms } = record;
    // A man of 30 with 170 cm and 70 kg needs 700 + 1062.5 - 150 + 5 = 1617.5 at rest, and
    // Sedentary makes that 1941. An unknown level gives NaN.
    const need = Math.round(
      needAtRest({ gender, age: Math.floor(age), centimetres: height * 30.48, kilograms }) *
        (activity[record.activityLevel] ?? Number.NaN),
    );
    // Written as !(x > 0) because NaN fails such comparisons: an unknown activity level is refused
    // here, as is a birth date in the future.
    if (!person || !(age >= 0) || !(need > 0)) return c.json({ success: false }, 400);
    if (!record.associateId)
      keepResult(person.profile.uuid, 'Calorie Calculator', {
        result: `${need} kcal`,
        bmiWeight: kilograms,
        bmiHeight: height,
      });
    return c.json({ success: true, data: need });
  });
