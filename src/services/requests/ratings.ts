import { call } from './call';

export type TnpsPrimaryQuestion = {
  success?: boolean;
  data?: {
    /** This user is to rate this feature now. */
    showTnps?: boolean;
    primaryQuestion?: string;
    primaryQuestionBn?: string;
  };
};
export type TnpsFeedbackPile = { id: number; pileName: string; pileNameBn: string };
/** What is asked of those who give `ratingStart` to `ratingEnd` stars, both included. */
export type TnpsRatingBand = {
  ratingStart: number;
  ratingEnd: number;
  question: string;
  questionBn: string;
  feedbackPile: TnpsFeedbackPile[];
};
export type TnpsFeedback = {
  uuid?: string;
  feature: string;
  rating: number;
  feedbackDescription: string;
  /** One, or null for none. */
  pileIds: [number | null];
};

export const getShowTnpsCheck = (uuid: string, feature: string) =>
  call<TnpsPrimaryQuestion>('GET', 'tnpsService', 'showTnpsCheck', { query: { uuid, feature, type: 'MAIN' } });

export const getTnpsData = (feature: string) =>
  call<{ success?: boolean; data?: TnpsRatingBand[] }>('GET', 'tnpsService', 'tnpsQuestionDetails', {
    query: { feature, type: 'SECONDARY' },
  });

export const saveTnpsData = (body: TnpsFeedback) => call('POST', 'tnpsService', 'tnpsSaveFeedback', { body });
