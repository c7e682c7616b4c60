/*
 * Checks how `getResult` formats entries of several tools, with the language set to Bangla but
 * English label texts. That mix shows which values follow the language and which do not.
 */
import { colors } from '@/base/risk';
import type { HealthInformationItem } from '@/services/requests/homeDashboard';
import en from '@/translations/en/dashboard';
import type { Translate } from './getBMIResultData';
import { getResult } from './getResult';

/**
 * Ignores the namespace and reads the English dashboard texts directly.
 */
const translate = ((_namespace: string, key: keyof typeof en) => en[key]) as Translate;
const entry = (name: string, rest: Partial<HealthInformationItem>): HealthInformationItem => ({
  name,
  nameInBd: '',
  assessmentDate: '2024-03-05T10:30:00',
  ...rest,
});

// In the second case 0.99 of a foot is 11.88 inches, which rounds to 12 and must carry over:
// "6.0", not "5.12". The calorie case keeps its Latin digits although a Bangla result exists. A
// blood pressure of 0 drops the cholesterol too.
test.each<[string, Partial<HealthInformationItem>, object]>([
  ['BMI Calculator', { bmiWeight: 70, bmiHeight: 5.5 }, { result: 'none' }],
  [
    'BMI Calculator',
    { result: '27.1', bmiWeight: 70, bmiHeight: 5.99 },
    {
      result: 'Increased Risk',
      title1Value: '70',
      title1Unit: 'Kg',
      title2Value: '6.0',
      assessmentDate: 'Tue, 05 Mar',
    },
  ],
  [
    'Calorie Calculator',
    { result: '2150', resultInBd: '২১৫০', bmiHeight: 5.5 },
    { result: '2150', indicatorColor: colors.BLUE, title2Value: '5.5', title2Unit: 'feet' },
  ],
  [
    'Cardiac Assessment',
    { result: 'High', resultInBd: 'উচ্চ', bloodPressure: '120/80 mmHg', cholesterol: '190 mg/dL' },
    { result: 'উচ্চ', title1Value: '120/80', title1Unit: 'mmHg', title2Value: '190' },
  ],
  [
    'Cardiac Assessment',
    { result: 'Low', bloodPressure: '0 mmHg', cholesterol: '190 mg/dL' },
    { result: 'Low', title1: 'none' },
  ],
  ['Blood Sugar Level Tracker', { result: '5.6 mmol/L' }, { result: '5.6', resultUnit: 'mmol/L' }],
])('formats the %s result %j', (name, rest, expected) => {
  const result = getResult(entry(name, rest), { language: 'bd', translate });
  // The "none" defaults show through where `getResult` leaves a field out, so a case can assert
  // its absence.
  expect({ result: 'none', title1: 'none', ...result }).toMatchObject(expected);
});
