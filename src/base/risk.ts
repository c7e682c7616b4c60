import { activePrimaryDarkColor, secondaryRedishColor, secondaryTealishColor, secondaryYellowishColor } from './theme';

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

const byRisk = { Low: colors.GREEN, Moderate: colors.YELLOW, High: colors.RED };

const colorsOf: Record<string, Record<string, string>> = {
  'bmi assessment': {
    [Underweight]: colors.RED,
    [Acceptable]: colors.GREEN,
    [IncreasedRisk]: colors.YELLOW,
    [Overweight]: colors.RED,
  },
  'diabetes risk assessment': byRisk,
  'cardiac assessment': byRisk,
};

/** The colour of an assessment's result, by the English words of both. */
export const checkRangColor = (result: string, assessment: string) => colorsOf[assessment.toLowerCase()]?.[result];
