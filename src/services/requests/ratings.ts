/*
 * Asks whether a user should rate a feature, fetches the follow-up questions for the stars given,
 * and saves the rating. The first two requests differ in their fixed `type`, "MAIN" and
 * "SECONDARY". The chosen pile's id goes back in the feedback as it came.
 */
import { call } from './call';
import { flag, list, number, type Read, record, required, text, textOrNumber } from './readers';

/**
 * If `data` is missing, `showTnps` reads as false, so the user is not asked on the strength of an
 * incomplete answer.
 */
const primaryQuestion = record({
  success: flag,
  data: record({
    /** Whether this user should rate this feature now. */
    showTnps: flag,
    primaryQuestion: text,
    primaryQuestionBn: text,
  }),
});
export type TnpsPrimaryQuestion = Read<typeof primaryQuestion>;

/**
 * A name in one language is enough; the other reads as "". Without any name, or without an id, the
 * pile is dropped.
 */
const feedbackPile = record({ id: required(textOrNumber), pileName: text, pileNameBn: text }, [
  'pileName',
  'pileNameBn',
]);
export type TnpsFeedbackPile = Read<typeof feedbackPile>;

/** What is asked of those who give `ratingStart` to `ratingEnd` stars, both included. */
const ratingBand = record({
  ratingStart: required(number),
  ratingEnd: required(number),
  question: text,
  questionBn: text,
  feedbackPile: list(feedbackPile),
});
export type TnpsRatingBand = Read<typeof ratingBand>;

export type TnpsFeedback = {
  uuid?: string;
  feature: string;
  rating: number;
  feedbackDescription: string;
  /** One, or null for none. */
  pileIds: [TnpsFeedbackPile['id'] | null];
};

export const getShowTnpsCheck = (uuid: string, feature: string) =>
  call('GET', 'tnpsService', 'showTnpsCheck', { query: { uuid, feature, type: 'MAIN' }, read: primaryQuestion });

/**
 * Bands that lack either limit are dropped, so a rating may match none, and the caller must allow
 * for that.
 */
export const getTnpsData = (feature: string) =>
  call('GET', 'tnpsService', 'tnpsQuestionDetails', {
    query: { feature, type: 'SECONDARY' },
    read: record({ success: flag, data: list(ratingBand) }),
  });

export const saveTnpsData = (body: TnpsFeedback) => call('POST', 'tnpsService', 'tnpsSaveFeedback', { body });
