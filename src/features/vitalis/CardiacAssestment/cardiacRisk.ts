import { bodyMassIndex } from '@/base/risk';
import { CARDIAC_RESULTS, type CardiacBandContent, type Translate } from './cardiacResults';
import { CONSTANTS, type Risk } from './constants';

export type CardiacRiskResult = {
  risk: Risk;
  /** The ten-year risk; set only when the risk chart was used. */
  percentage?: string;
  data: CardiacBandContent;
};

const RESULT_MAPPING = {
  L1: { risk: 'Low', percentage: '<5%' },
  L2: { risk: 'Low', percentage: '5-9%' },
  M: { risk: 'Moderate', percentage: '10-15%' },
  H1: { risk: 'High', percentage: '16-19%' },
  H2: { risk: 'High', percentage: '20-24%' },
  H3: { risk: 'High', percentage: '25-29%' },
  H4: { risk: 'High', percentage: '>30%' },
} as const;

type Code = keyof typeof RESULT_MAPPING;
type AgeGroup = 'AG_1' | 'AG_2' | 'AG_3' | 'AG_4';
type Blocks = Record<AgeGroup, Code[][]>;
type ByHabit = Record<'NON_SMOKER' | 'SMOKER', Blocks>;
type Chart = Record<'NON_DIABETIC' | 'DIABETIC', Record<'WOMAN' | 'MAN', ByHabit>>;

/** One string per blood pressure row, highest first; each has one code per cholesterol column, lowest first. */
const block = (...rows: string[]) => rows.map((row) => row.split(' ') as Code[]);

export const CARDIAC_RISK: Chart = {
  NON_DIABETIC: {
    WOMAN: {
      NON_SMOKER: {
        AG_1: block('L1 L1 L2 L2 L2', 'L1 L1 L1 L1 L2', 'L1 L1 L1 L1 L1', 'L1 L1 L1 L1 L1'),
        AG_2: block('L2 L2 L2 M M', 'L1 L2 L2 L2 L2', 'L1 L1 L1 L2 L2', 'L1 L1 L1 L1 L1'),
        AG_3: block('L2 M M M H1', 'L2 L2 M M M', 'L2 L2 L2 L2 M', 'L1 L1 L2 L2 L2'),
        AG_4: block('M H1 H1 H2 H2', 'M M M H1 H1', 'L1 L1 M M M', 'L1 L1 L1 L1 M'),
      },
      SMOKER: {
        AG_1: block('L2 L2 M M M', 'L2 L2 L2 L2 L2', 'L1 L1 L2 L2 L2', 'L1 L1 L1 L1 L1'),
        AG_2: block('M M H1 H1 H2', 'L2 M M M H1', 'L2 L2 L2 M M', 'L1 L2 L2 L2 L2'),
        AG_3: block('H1 H2 H2 H3 H3', 'M H1 H1 H2 H2', 'M M M H1 H1', 'L2 L2 M M M'),
        AG_4: block('H2 H3 H3 H4 H4', 'H1 H2 H2 H3 H3', 'M H1 H1 H2 H2', 'M M M H1 H1'),
      },
    },
    MAN: {
      NON_SMOKER: {
        AG_1: block('L1 L2 L2 L2 L2', 'L1 L1 L1 L2 L2', 'L1 L1 L1 L1 L1', 'L1 L1 L1 L1 L1'),
        AG_2: block('L2 M M M H1', 'L2 L2 M M M', 'L2 L2 L2 L2 L2', 'L1 L1 L2 L2 L2'),
        AG_3: block('H1 H1 H2 H2 H2', 'M M H1 H1 H2', 'L2 M M M M', 'L2 L2 L2 M M'),
        AG_4: block('H2 H3 H3 H4 H4', 'H1 H2 H2 H3 H3', 'M H1 H1 H2 H2', 'M M M M H1'),
      },
      SMOKER: {
        AG_1: block('L2 M M M M', 'L2 L2 L2 M M', 'L1 L2 L2 L2 L2', 'L1 L1 L1 L2 L2'),
        AG_2: block('H1 H1 H2 H2 H3', 'M M H1 H1 H2', 'L2 M M M H1', 'L2 L2 L2 M M'),
        AG_3: block('H3 H3 H4 H4 H4', 'H2 H2 H3 H3 H4', 'H1 H1 H2 H2 H3', 'M M H1 H1 H1'),
        AG_4: block('H4 H4 H4 H4 H4', 'H3 H4 H4 H4 H4', 'H2 H3 H3 H4 H4', 'H1 H2 H2 H3 H3'),
      },
    },
  },
  DIABETIC: {
    WOMAN: {
      NON_SMOKER: {
        AG_1: block('L2 L2 M M M', 'L2 L2 L2 M M', 'L1 L2 L2 L2 L2', 'L1 L1 L1 L2 L2'),
        AG_2: block('M H1 H1 H2 H2', 'M M M H1 H1', 'L2 L2 M M M', 'L2 L2 L2 L2 M'),
        AG_3: block('H1 H2 H3 H3 H4', 'M H1 H2 H2 H3', 'M M H1 H1 H2', 'L2 M M M M'),
        AG_4: block('H3 H3 H4 H4 H4', 'H2 H2 H3 H3 H4', 'H1 H1 H2 H2 H3', 'M M H1 H1 H2'),
      },
      SMOKER: {
        AG_1: block('M H1 H1 H2 H2', 'M M M H1 H1', 'L2 M M M M', 'L2 L2 L2 L2 M'),
        AG_2: block('H2 H3 H3 H4 H4', 'H1 H2 H2 H3 H3', 'M H1 H1 H2 H2', 'M M M H1 H1'),
        AG_3: block('H4 H4 H4 H4 H4', 'H3 H3 H4 H4 H4', 'H2 H2 H3 H3 H4', 'M H1 H2 H2 H2'),
        AG_4: block('H4 H4 H4 H4 H4', 'H4 H4 H4 H4 H4', 'H3 H4 H4 H4 H4', 'H2 H2 H3 H3 H4'),
      },
    },
    MAN: {
      NON_SMOKER: {
        AG_1: block('L2 L2 M M M', 'L2 L2 L2 L2 M', 'L1 L2 L2 L2 L2', 'L1 L1 L1 L1 L2'),
        AG_2: block('M H1 H1 H2 H2', 'M M M H1 H1', 'L2 M M M M', 'L2 L2 L2 L2 M'),
        AG_3: block('H2 H3 H3 H4 H4', 'H1 H2 H2 H3 H3', 'M H1 H1 H2 H2', 'M M M H1 H1'),
        AG_4: block('H4 H4 H4 H4 H4', 'H3 H3 H4 H4 H4', 'H2 H2 H3 H3 H4', 'M H1 H2 H2 H3'),
      },
      SMOKER: {
        AG_1: block('M H1 H1 H2 H2', 'M M M H1 H1', 'L2 L2 M M M', 'L2 L2 L2 L2 M'),
        AG_2: block('H2 H3 H4 H4 H4', 'H1 H2 H3 H3 H4', 'M H1 H2 H2 H2', 'M M M H1 H1'),
        AG_3: block('H4 H4 H4 H4 H4', 'H3 H4 H4 H4 H4', 'H2 H3 H4 H4 H4', 'H1 H2 H2 H3 H3'),
        AG_4: block('H4 H4 H4 H4 H4', 'H4 H4 H4 H4 H4', 'H4 H4 H4 H4 H4', 'H3 H3 H4 H4 H4'),
      },
    },
  },
};

/** 35 to 44 years, 45 to 54 and so on. A person who turns 75 during the assessment stays in the last group. */
function getAgeGroup(age: number): AgeGroup {
  if (age < 45) return 'AG_1';
  if (age < 55) return 'AG_2';
  return age < 65 ? 'AG_3' : 'AG_4';
}

const MG_PER_DL_IN_MMOL_PER_L = 38.67;

const getRoundedCL = (mgPerDl: string) => Math.ceil(Number.parseInt(mgPerDl, 10) / MG_PER_DL_IN_MMOL_PER_L);

/** The columns are 4 to 8 mmol/L. Lower levels fall into the first column. */
const getCholestrolIndex = (mgPerDl: string) => Math.max(0, getRoundedCL(mgPerDl) - 4);

function getBPIndex(systolic: number) {
  if (systolic > 160) return 0;
  if (systolic > 140) return 1;
  return systolic > 120 ? 2 : 3;
}

export type ChartInput = {
  isDiabetic: boolean;
  /** Anything other than "Male" uses the chart for women. */
  gender?: string;
  isSmoke: boolean;
  age: number;
  /** Systolic, in mmHg. */
  bloodPressure: string;
  /** Total, in mg/dL. */
  cholesterol: string;
};

/** Looks the risk up in the chart, which covers only values that pass validation. */
export function calculateRisk(input: ChartInput, translate: Translate): CardiacRiskResult | undefined {
  const { isDiabetic, gender, isSmoke, age, bloodPressure, cholesterol } = input;
  const blocks =
    CARDIAC_RISK[isDiabetic ? 'DIABETIC' : 'NON_DIABETIC'][gender === 'Male' ? 'MAN' : 'WOMAN'][
      isSmoke ? 'SMOKER' : 'NON_SMOKER'
    ];
  const code = blocks[getAgeGroup(age)][getBPIndex(Number(bloodPressure))]?.[getCholestrolIndex(cholesterol)];
  if (!code) return undefined;
  const result = RESULT_MAPPING[code];
  return { ...result, data: getResultPageData(result.risk, translate) };
}

/** Feet as a decimal, and kilograms. */
type BodyInput = { height: string; weight: string; isFamilyHistory: boolean };

/** The fallback when cholesterol is unknown: uses BMI and family history of diabetes. */
export function cardioVascularRiskAssesment(
  { height, weight, isFamilyHistory }: BodyInput,
  translate: Translate,
): CardiacRiskResult {
  const { LOW_RISK, MODERATE_RISK, HIGH_RISK } = CONSTANTS;
  const bmi = Number(bodyMassIndex(height, weight));
  const [alone, withHistory] =
    bmi < 25 ? [LOW_RISK, LOW_RISK] : bmi < 30 ? [LOW_RISK, MODERATE_RISK] : [MODERATE_RISK, HIGH_RISK];
  const risk = isFamilyHistory ? withHistory : alone;
  return { risk, data: getResultPageData(risk, translate) };
}

const bands = { Low: 'LOW', Moderate: 'MODERATE', High: 'HIGH' } as const;

export const getResultPageData = (risk: Risk, translate: Translate) => CARDIAC_RESULTS(translate)[bands[risk]];
