import dayjs from 'dayjs';
import { dayOf, monthFirstToDayFirst } from '@/base/dates';
import type { AnswerOption } from '@/features/vitalis/Assessments/AssessmentOptions';
import type { PersonAnswers } from '@/features/vitalis/Assessments/PersonStep';
import { isMyself, type JourneyParams, type SelectedProfile } from '@/features/vitalis/Assessments/selectedProfile';
import type { CardiacAssessmentRecord } from '@/services/requests/assessments';
import type { Translate } from './cardiacResults';
import { type CardiacRiskResult, calculateRisk, cardioVascularRiskAssesment } from './cardiacRisk';
import { CONSTANTS } from './constants';

/** The assessed person's data, as the steps need it. */
export function getTransformedData(profile: SelectedProfile = {}) {
  const { id, membership = '', ...person } = profile;
  const { BASIC, STANDARD, PREMIUM } = CONSTANTS;
  const tier = membership.toLowerCase();
  return {
    ...person,
    associateId: id,
    myself: isMyself(profile),
    membership: [BASIC, STANDARD, PREMIUM].some((name) => name.toLowerCase() === tier) ? tier : BASIC,
  };
}

export type AssessedMember = ReturnType<typeof getTransformedData>;

export type CardiacAnswers = PersonAnswers & {
  /** Digits, like `upperBloodPressure`; undefined if the question was skipped. */
  cholesterolLevel?: string;
  upperBloodPressure?: string;
  /** "Yes" or "No". Without a cholesterol level it means diabetes in the family. */
  isDiabetes?: string;
  isSmoke?: string;
};

export const yesNoOptions = (translate: Translate): AnswerOption[] => [
  { value: 'Yes', option: translate('cardiacassessment', 'diabetes_option_yes') },
  { value: 'No', option: translate('cardiacassessment', 'diabetes_option_no') },
];

export type CardiacJourneyStep = {
  key: keyof CardiacAnswers;
  headerTitle: string;
  current: number;
  final: number;
  /** Index of the previous step; the first one has none. */
  prev?: number;
  /** Index of the next step; the last ones have none. */
  next?: number;
  nextIfSkipped?: number;
};

/** Skipping cholesterol replaces the remaining questions with height, weight and family history. */
export function getCardiacJourneyData(myself: boolean, translate: Translate): CardiacJourneyStep[] {
  const question = (
    key:
      | 'dob'
      | 'gender'
      | 'cholesterol'
      | 'diabetes'
      | 'blood_pressure'
      | 'smoke'
      | 'height_weight'
      | 'diabetes_history',
  ) => translate('cardiacassessment', `${key}_title_${myself ? 'self' : 'family'}`);
  return [
    { key: 'dob', headerTitle: question('dob'), current: 1, final: 6, next: 1 },
    { key: 'gender', headerTitle: question('gender'), current: 2, final: 6, prev: 0, next: 2 },
    {
      key: 'cholesterolLevel',
      headerTitle: question('cholesterol'),
      current: 3,
      final: 6,
      prev: 1,
      next: 3,
      nextIfSkipped: 6,
    },
    { key: 'isDiabetes', headerTitle: question('diabetes'), current: 4, final: 6, prev: 2, next: 4 },
    { key: 'upperBloodPressure', headerTitle: question('blood_pressure'), current: 5, final: 6, prev: 3, next: 5 },
    { key: 'isSmoke', headerTitle: question('smoke'), current: 6, final: 6, prev: 4 },
    { key: 'enterHeightWeight', headerTitle: question('height_weight'), current: 3, final: 4, prev: 2, next: 7 },
    { key: 'isDiabetes', headerTitle: question('diabetes_history'), current: 4, final: 4, prev: 6 },
  ];
}

/** Uses the risk chart if its inputs are present, otherwise BMI; undefined if the answers suffice for neither. */
export function getCalculatedRisk(answers: CardiacAnswers, translate: Translate): CardiacRiskResult | undefined {
  const { dob, gender, cholesterolLevel, upperBloodPressure, isDiabetes, isSmoke, enterHeightWeight } = answers;
  if (cholesterolLevel && upperBloodPressure)
    return calculateRisk(
      {
        isDiabetic: isDiabetes === 'Yes',
        gender,
        isSmoke: isSmoke === 'Yes',
        age: dayjs().diff(dayOf(dob), 'year'),
        bloodPressure: upperBloodPressure,
        cholesterol: cholesterolLevel,
      },
      translate,
    );
  if (!enterHeightWeight || !isDiabetes) return undefined;
  return cardioVascularRiskAssesment({ ...enterHeightWeight, isFamilyHistory: isDiabetes === 'Yes' }, translate);
}

/** The record sent to the server. `associateId` identifies a family member. */
export const recordOf = (
  answers: CardiacAnswers,
  { risk, data }: CardiacRiskResult,
  associateId?: number,
): CardiacAssessmentRecord => ({
  dateOfBirth: monthFirstToDayFirst(answers.dob),
  gender: answers.gender ?? '',
  hasDiabetes: answers.isDiabetes === 'Yes',
  isSmoker: answers.isSmoke === 'Yes',
  cholesterolLevel: answers.cholesterolLevel || 0,
  upperBloodPressure: answers.upperBloodPressure || 0,
  height: answers.enterHeightWeight?.height ?? null,
  weight: answers.enterHeightWeight?.weight ?? null,
  diseaseRisk: risk,
  doComments: data.do.join(','),
  dontComments: data.donts.join(','),
  ...(associateId !== undefined && { associateId: String(associateId) }),
});

/** The result screen's parameters, which a consultation passes back when it ends. */
export type CardiacResultParams = Pick<SelectedProfile, 'firstName' | 'lastName' | 'relationship' | 'id'> & {
  myself: boolean;
  risk_calculation: Pick<CardiacRiskResult, 'risk' | 'percentage'>;
  /** Where to return to. */
  prevRoute?: { name?: string; tab?: string };
};

export function resultParams(
  { selectedProfile = {}, prevRoute, tabName }: JourneyParams,
  { risk, percentage }: CardiacRiskResult,
): CardiacResultParams {
  const { firstName, lastName, relationship, id } = selectedProfile;
  return {
    firstName,
    lastName,
    relationship,
    id,
    myself: getTransformedData(selectedProfile).myself,
    risk_calculation: { risk, percentage },
    prevRoute: { name: prevRoute, tab: tabName },
  };
}
