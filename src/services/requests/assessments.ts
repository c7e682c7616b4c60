import { call } from './call';
import { anything, flag, number, record, required } from './readers';

type Id = string | number;

export type DiabetesAssessmentRecord = {
  /** "DD/MM/YYYY", like the dates below. */
  dateOfBirth: string;
  gender: string;
  placeOfBirth: string;
  hasFamilyHistoryOfDiabetes: boolean;
  isExistingDiabetesPatient: boolean;
  isTakingMedication: boolean;
  isSmoker: boolean;
  eatVegetablesOrFruits: string;
  hasRegularExercise: boolean;
  /** Inches as typed. */
  waistMeasurement: string;
  riskScore: string;
  associateId?: Id | null;
};
export type CardiacAssessmentRecord = {
  dateOfBirth: string;
  gender: string;
  hasDiabetes: boolean;
  isSmoker: boolean;
  /** The text as typed, or 0 when not given; the same for the next field. */
  cholesterolLevel: string | 0;
  upperBloodPressure: string | 0;
  height: string | null;
  weight: string | null;
  diseaseRisk: string;
  doComments: string;
  dontComments: string;
  associateId?: string;
};
export type CalorieAssessmentRecord = {
  uuid?: string;
  /** "" for the user. */
  associateId: Id;
  gender: string;
  dateOfBirth: string;
  /** Feet, a dot and inches: "5.10" is five feet ten. */
  height: string;
  weight: number;
  activityLevel: string;
};

export const saveAssesment = (body: Partial<DiabetesAssessmentRecord>, uuid: string) =>
  call('POST', 'diabeticAssesment', 'saveAssesment', { path: { uuid }, body, read: anything });

export const saveCardiacAssessment = (uuid: string, body: Partial<CardiacAssessmentRecord> = {}) =>
  call('POST', 'cardiacAssessment', 'saveCardiacAssessment', { path: { uuid }, body, read: anything });

/** `data` in the response is the daily need in kilocalories. */
export const saveCaloriecAssessment = (body: Partial<CalorieAssessmentRecord> = {}) =>
  call('POST', 'calorieAssessment', 'saveCalorieAssessment', {
    body,
    read: record({ success: flag, data: required(number) }),
  });

/** The answers are the English texts; a question that was not asked is "". */
export type DailyAssessmentRecord = {
  feel: string;
  lastNightSleep: string;
  troubleInSleep: string | boolean;
  exercise: string | boolean;
  exerciseTime: string;
  exerciseWeekly: string;
  averageSleepTime: string;
  presentFuturLife: string;
  talkToSomeOne: string | boolean;
  status: 'Completed' | 'In Progress';
  /** "100%" when completed, else the share that is left. */
  stage: string;
  numberOfQuestions: number;
  numberOfQuestionAnswered: number;
  profileUuid: string;
  /** The id of the saved record that is being continued. */
  id?: Id;
};

export const saveDailyAssessment = (body: DailyAssessmentRecord) =>
  call('POST', 'dailyAssessmentService', 'postAssessment', { body });
