/*
 * Checks how answers become a risk result and a server record, and how a profile becomes the
 * assessed person. The real calculation runs, with a stub in place of the translations.
 */
import { type CardiacAnswers, getCalculatedRisk, getTransformedData, recordOf } from './journey';

/**
 * Returns the key instead of a text, so no expectation depends on a language.
 */
const translate = ((_: string, key: string) => key) as Parameters<typeof getCalculatedRisk>[1];
/**
 * A full set of chart inputs; the cases below remove or add answers to steer the calculation.
 */
const measured: CardiacAnswers = {
  dob: '06/30/1975',
  gender: 'Male',
  cholesterolLevel: '100',
  upperBloodPressure: '130',
  isDiabetes: 'No',
  isSmoke: 'No',
};
const enterHeightWeight = { height: '6.67', weight: '124' };

test.each<[string, CardiacAnswers, string | undefined, string | undefined]>([
  ['uses the chart even if height and weight were entered too', { ...measured, enterHeightWeight }, 'Low', '5-9%'],
  [
    'uses BMI when cholesterol is skipped, and records the earlier measurements',
    { ...measured, cholesterolLevel: undefined, isDiabetes: 'Yes', enterHeightWeight },
    'High',
    undefined,
  ],
  ['gives no result without cholesterol or BMI', { dob: '06/30/1975', isDiabetes: 'Yes' }, undefined, undefined],
])('the risk calculation %s', (_, answers, risk, percentage) => {
  const result = getCalculatedRisk(answers, translate);
  expect([result?.risk, result?.percentage]).toEqual([risk, percentage]);
  // Covers the skipped cholesterol case: the level is recorded as 0, while the blood pressure
  // entered earlier stays "130" and the numeric id 7 becomes "7".
  if (result && !answers.cholesterolLevel)
    expect(recordOf(answers, result, 7)).toMatchObject({
      cholesterolLevel: 0,
      upperBloodPressure: '130',
      hasDiabetes: true,
      height: '6.67',
      associateId: '7',
    });
});

// A known tier comes out in lower case, a missing one as "Basic".
test.each([
  [
    { relationship: 'Myself', membership: 'PREMIUM' },
    { myself: true, membership: 'premium' },
  ],
  [
    { relationship: 'Son', id: 7 },
    { myself: false, membership: 'Basic', associateId: 7 },
  ],
])('converts the profile %j to the assessed person %j', (person, member) => {
  expect(getTransformedData(person)).toMatchObject(member);
});
