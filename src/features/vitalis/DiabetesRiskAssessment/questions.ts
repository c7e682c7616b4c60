import type { useLocalization } from '@/state/LocalizationProvider';
import type { TextKey } from '@/translations';

type Translate = ReturnType<typeof useLocalization>['translate'];
type Text = TextKey<'diabetesriskassessment'>;

/** `option` is recorded, in English whatever the language; `value` is shown. */
export type DiabetesOption = { option: string; value: string; point: number };
export type DiabetesQuestion = {
  key: QuestionKey;
  question: string;
  /** Omitted for date of birth and waist, which are typed. */
  data?: DiabetesOption[];
};

/** The key prefix of a title that has variants for the user and for a family member. */
type Title = Text extends infer Full ? (Full extends `${infer Stem}_self` ? Stem : never) : never;

type Row = [option: string, text: Text, point: number];

const yesNo = (yes: number, no: number): Row[] => [
  ['Yes', 'option_yes', yes],
  ['No', 'option_no', no],
];

/** In display order, keyed by the server's field names. */
const questions = {
  dateOfBirth: { title: 'dob_title' },
  gender: {
    title: 'gender_title',
    options: [
      ['Male', 'gender_option_male', 3],
      ['Female', 'gender_option_female', 0],
    ],
  },
  placeOfBirth: {
    title: 'birth_place_title',
    options: [
      ['Zerodavoze', 'birth_place_category_1', 2],
      ['Asia, Middle East, North Africa, Southern Europe', 'birth_place_category_2', 2],
      ['Other', 'birth_place_category_3', 0],
    ],
  },
  hasFamilyHistoryOfDiabetes: { title: 'diabetes_history_title', options: yesNo(3, 0) },
  isExistingDiabetesPatient: { title: 'blood_sugar_title', options: yesNo(6, 0) },
  isTakingMedication: { title: 'blood_pressure_title', options: yesNo(2, 0) },
  isSmoker: { title: 'smoke_title', options: yesNo(2, 0) },
  eatVegetablesOrFruits: {
    title: 'food_habit_title',
    options: [
      ['Every day', 'food_habit_option_1', 0],
      ['Not every day', 'food_habit_option_2', 1],
    ],
  },
  hasRegularExercise: { title: 'exercise_title', options: yesNo(0, 2) },
  waistMeasurement: { title: 'waist_title' },
} satisfies Record<string, { title: Title; options?: Row[] }>;

export type QuestionKey = keyof typeof questions;

export const diabetesQuestions = (isMyself: boolean, translate: Translate) =>
  (Object.keys(questions) as QuestionKey[]).map((key): DiabetesQuestion => {
    const { title, options }: { title: Title; options?: Row[] } = questions[key];
    return {
      key,
      question: translate('diabetesriskassessment', `${title}_${isMyself ? 'self' : 'family'}`),
      data: options?.map(([option, text, point]) => ({
        option,
        value: translate('diabetesriskassessment', text),
        point,
      })),
    };
  });
