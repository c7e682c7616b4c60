import {
  activePrimaryDarkColor,
  secondaryRedishColor,
  secondaryTealishColor,
  secondaryYellowishColor,
} from './theme/theme';

export const colors = {
  GREEN: secondaryTealishColor,
  RED: secondaryRedishColor,
  YELLOW: secondaryYellowishColor,
  BLUE: activePrimaryDarkColor,
} as const;

export const BMI_UNDERWEIGHT_START = 0;
export const BMI_ACCEPTABLE_START = 18.5;
export const BMI_ACCEPTABLE_END = 24.99;
export const BMI_INCREASED_RISK_START = 25;
export const BMI_INCREASED_RISK_END = 29.99;
export const BMI_UPPER_BOUND = 100;
export const bmiOverWeightValue = 29.9;

export const Underweight = 'Underweight';
export const Acceptable = 'Acceptable';
export const IncreasedRisk = 'Increased Risk';
export const Overweight = 'Overweight';

/** The BMI bands that every page uses. The limits have two decimals, like a computed BMI. */
export const BmiBands = [
  {
    name: Underweight,
    color: colors.RED,
    min: BMI_UNDERWEIGHT_START,
    max: BMI_ACCEPTABLE_START,
    holds: (bmi: number) => bmi < BMI_ACCEPTABLE_START,
  },
  {
    name: Acceptable,
    color: colors.GREEN,
    min: BMI_ACCEPTABLE_START,
    max: BMI_ACCEPTABLE_END,
    holds: (bmi: number) => bmi >= BMI_ACCEPTABLE_START && bmi <= BMI_ACCEPTABLE_END,
  },
  {
    name: IncreasedRisk,
    color: colors.YELLOW,
    min: BMI_INCREASED_RISK_START,
    max: BMI_INCREASED_RISK_END,
    holds: (bmi: number) => bmi >= BMI_INCREASED_RISK_START && bmi <= BMI_INCREASED_RISK_END,
  },
  {
    name: Overweight,
    color: colors.RED,
    min: BMI_INCREASED_RISK_END,
    max: BMI_UPPER_BOUND,
    holds: (bmi: number) => bmi > BMI_INCREASED_RISK_END,
  },
] as const;

export type BmiBand = (typeof BmiBands)[number]['name'];

/** Returns nothing for a non-number or a value between two bands. */
export const bmiBandOf = (bmi: number | string | null | undefined) =>
  BmiBands.find(({ holds }) => holds(Number.parseFloat(`${bmi}`)))?.name;

/** From feet as a decimal and kilograms, with two decimals. */
export const bodyMassIndex = (height: number | string, weight: number | string) =>
  (Number(weight) / (Number(height) * 0.3048) ** 2).toFixed(2);

const byRisk = { Low: colors.GREEN, Moderate: colors.YELLOW, High: colors.RED };

const colorsOf: Record<string, Record<string, string>> = {
  'bmi assessment': Object.fromEntries(BmiBands.map(({ name, color }) => [name, color])),
  'diabetes risk assessment': byRisk,
  'cardiac assessment': byRisk,
};

/** The colour of a result, looked up by the English names of the assessment and the result. */
export const checkRangColor = (result: string, assessment: string) => colorsOf[assessment.toLowerCase()]?.[result];
