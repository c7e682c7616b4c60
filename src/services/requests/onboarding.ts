import { call } from './call';

export type OnboardingQuestion = {
  id: number;
  text: string;
  textInBd: string;
  /** Steps that search for a name have types of their own. */
  type: 'single_choice' | 'multiple_choice' | 'search' | 'information';
  answers: { id: number; text: string; textInBd: string }[];
};
/** One answer: the text is English in both languages, and what was searched for has no id. */
export type OnboardingAnswerItem = { id?: number; answer: string };
export type OnboardingAnswers = {
  category: 'onboarding';
  /** A finished questionnaire sends the ids as text, one that was left early as numbers. */
  questions: { id: number | string; answers: OnboardingAnswerItem[] }[];
};
/** What the server keeps of a run. */
export type OnboardingProgress = {
  progressInfo?: { numberOfQuestionAnswered: number; stage?: string | number | null };
  questionsAnswered?: { id: number; answers: { id?: number; text: string }[] }[];
};
const onboarding = { category: 'onboarding' };

/** Pages are counted from 0. Only what is given is sent, so that page "0" is and the number 0 is not. */
export const getOnboardingHospitals = (country = '', search = '', page: string | number = '0', size = 100) =>
  call<{ hospitals?: { name: string }[]; totalNumberOfRecords?: number }>(
    'GET',
    'customerOnboarding',
    'searchHospitals',
    {
      query: {
        country: country || undefined,
        search: search || undefined,
        page: page || undefined,
        size: size || undefined,
      },
    },
  );

/** POST for a new run, PUT for one that was resumed. */
export const saveQuestionaire = (uuid: string, body: OnboardingAnswers, method: 'POST' | 'PUT' = 'POST') =>
  call(method === 'POST' ? 'POST' : 'PUT', 'customerOnboarding', 'saveOnboardQuest', { path: { uuid }, body });

export const getQuestionaire = () =>
  call<{ questions?: OnboardingQuestion[] }>('GET', 'customerOnboarding', 'fetchOnboardQuest', { query: onboarding });

export const getNotificationInfo = (uuid: string) =>
  call<OnboardingProgress>('GET', 'customerOnboarding', 'getNotificationInfo', { path: { uuid }, query: onboarding });

export const getHealthCheckPoint = () => call('GET', 'customerOnboarding', 'healthCheckPoint');
