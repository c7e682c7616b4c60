import type { DiabetesAssessmentRecord } from '@/services/requests/assessments';
import type { QuestionKey } from './questions';

// The items, points and limits of the AUSDRISK tool, without its question about descent.

/** Where the low band ends, the moderate one begins and ends, and the high one begins. */
export const lowValue = 5;
export const ModerateVlaue = lowValue + 1;
export const ModerateEnd = 11;
export const HighValue = ModerateEnd + 1;

export type Risk = 'LOW' | 'MODERATE' | 'HIGH';
export const riskOf = (score: number): Risk => (score <= lowValue ? 'LOW' : score <= ModerateEnd ? 'MODERATE' : 'HIGH');

/** The recorded answer and the points that it adds to the score. */
export type DiabetesAnswer = { option: string; point: number };
export type DiabetesAnswers = Partial<Record<QuestionKey, DiabetesAnswer>>;

export const scoreOf = (answers: DiabetesAnswers) => Object.values(answers).reduce((sum, { point }) => sum + point, 0);

const truth: Record<string, boolean> = { Yes: true, No: false };

/** The record sent to the server. `associateId` identifies a family member. */
export function recordOf(answers: DiabetesAnswers, associateId: DiabetesAssessmentRecord['associateId'] = null) {
  const given = Object.entries(answers).map(([key, { option }]) => [key, truth[option] ?? option]);
  return {
    ...Object.fromEntries(given),
    riskScore: String(scoreOf(answers)),
    associateId,
  } as DiabetesAssessmentRecord;
}
