import dayjs from 'dayjs';
import { dayOf } from '../../../base/dates';
import type { DiabetesAssessmentRecord } from '../../../services/requests/assessments';
import type { QuestionKey } from './questions';

// The items, points and limits of the AUSDRISK tool, without its question about descent.

/** The highest scores of the low and the moderate band; what is above is high. */
export const lowValue = 5;
export const ModerateEnd = 11;
export const HighValue = ModerateEnd + 1;

export type Risk = 'LOW' | 'MODERATE' | 'HIGH';
export const riskOf = (score: number): Risk => (score <= lowValue ? 'LOW' : score <= ModerateEnd ? 'MODERATE' : 'HIGH');

/** As it is recorded, and what it adds to the score. */
export type DiabetesAnswer = { value: string; point: number };
export type DiabetesAnswers = Partial<Record<QuestionKey, DiabetesAnswer>>;

/** By completed years; the date is "MM/DD/YYYY". */
export function agePoints(dateOfBirth: string) {
  const age = dayjs().diff(dayOf(dateOfBirth), 'year');
  return [35, 45, 55, 65].filter((limit) => age >= limit).length * 2;
}

/** In centimetres, both of them within the middle band. People of Asian birth are at risk from a smaller waist on. */
const waistLimits: Record<'asian' | 'general', Partial<Record<string, [from: number, to: number]>>> = {
  asian: { Male: [90, 100], Female: [80, 90] },
  general: { Male: [102, 110], Female: [88, 100] },
};

export function waistPoints(inches: string, { gender, placeOfBirth }: DiabetesAnswers) {
  const limits = waistLimits[placeOfBirth?.value === 'Other' ? 'general' : 'asian'][gender?.value ?? ''];
  const centimetres = Number(inches) * 2.54;
  if (!limits || centimetres < limits[0]) return 0;
  return centimetres <= limits[1] ? 4 : 7;
}

export const scoreOf = (answers: DiabetesAnswers) => Object.values(answers).reduce((sum, { point }) => sum + point, 0);

const truth: Record<string, boolean> = { Yes: true, No: false };

/** What the server keeps. `associateId` is that of a family member. */
export function recordOf(answers: DiabetesAnswers, associateId: DiabetesAssessmentRecord['associateId'] = null) {
  const given = Object.entries(answers).map(([key, { value }]) => [key, truth[value] ?? value]);
  return {
    ...Object.fromEntries(given),
    riskScore: String(scoreOf(answers)),
    associateId,
  } as DiabetesAssessmentRecord;
}
