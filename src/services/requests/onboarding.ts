import { call } from './call';
import { list, nullable, number, optional, type Read, record, required, text, textOrNumber } from './readers';

const question = record({
  id: textOrNumber,
  text,
  textInBd: text,
  /** "single_choice" or "multiple_choice"; steps that search for a name have types of their own. */
  type: text,
  answers: list(record({ id: required(textOrNumber), text, textInBd: text }, ['text', 'textInBd'])),
});
export type OnboardingQuestion = Read<typeof question>;
/** A question is known by its position, so a missing one keeps its place in the list. */
const questions = list({ ...question, fits: () => true });

/** One answer: the text is English in both languages, and an answer picked from a search has no id. */
export type OnboardingAnswerItem = { id?: number | string; answer: string };
export type OnboardingAnswers = {
  category: 'onboarding';
  /** A finished questionnaire sends the ids as text, one that was left early as numbers. */
  questions: { id: number | string; answers: OnboardingAnswerItem[] }[];
};
/** The questionnaire's progress as the server stores it. */
const onboardingProgress = record({
  progressInfo: optional(record({ numberOfQuestionAnswered: number, stage: nullable(textOrNumber) })),
  questionsAnswered: optional(list(record({ id: required(number), answers: list(record({ id: number, text })) }))),
});
export type OnboardingProgress = Read<typeof onboardingProgress>;
const onboarding = { category: 'onboarding' };

/** Pages count from 0. Falsy arguments are left out, so page "0" is sent and the number 0 is not. */
export const getOnboardingHospitals = (country = '', search = '', page: string | number = '0', size = 100) =>
  call('GET', 'customerOnboarding', 'searchHospitals', {
    query: {
      country: country || undefined,
      search: search || undefined,
      page: page || undefined,
      size: size || undefined,
    },
    read: record({ hospitals: list(record({ name: required(text) })), totalNumberOfRecords: number }),
  });

/** POST for a new run, PUT for one that was resumed. */
export const saveQuestionaire = (uuid: string, body: OnboardingAnswers, method: 'POST' | 'PUT' = 'POST') =>
  call(method === 'POST' ? 'POST' : 'PUT', 'customerOnboarding', 'saveOnboardQuest', { path: { uuid }, body });

export const getQuestionaire = () =>
  call('GET', 'customerOnboarding', 'fetchOnboardQuest', { query: onboarding, read: record({ questions }) });

export const getNotificationInfo = (uuid: string) =>
  call('GET', 'customerOnboarding', 'getNotificationInfo', {
    path: { uuid },
    query: onboarding,
    read: onboardingProgress,
  });

export const getHealthCheckPoint = () => call('GET', 'customerOnboarding', 'healthCheckPoint');
