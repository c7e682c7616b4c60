import { call } from './call';

export type OnboardingQuestion = {
  id: number;
  text: string;
  textInBd: string;
  type: 'single_choice' | 'multiple_choice';
  answers: { id: number; text: string; textInBd: string }[];
};
export type OnboardingAnswers = {
  category: 'onboarding';
  questions: { id: number; answers: { id?: number; answer: string }[] }[];
};
type Progress = { progressInfo?: { numberOfQuestionAnswered: number; stage?: string | number | null } };
const onboarding = { category: 'onboarding' };

/** Pages are counted from 0. Only what is given is sent, so that page "0" is and the number 0 is not. */
export const getOnboardingHospitals = (country = '', search = '', page: string | number = '0', size = 100) =>
  call<{ hospitals?: { name: string }[]; totalNumberOfRecords?: number }>(
    'GET',
    'customerOnboarding',
    'searchHospitals',
    [],
    [],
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
  call(method === 'POST' ? 'POST' : 'PUT', 'customerOnboarding', 'saveOnboardQuest', ['uuid'], [uuid], { body });

export const getQuestionaire = () =>
  call<{ questions?: OnboardingQuestion[] }>('GET', 'customerOnboarding', 'fetchOnboardQuest', [], [], {
    query: onboarding,
  });

export const getNotificationInfo = (uuid: string) =>
  call<Progress>('GET', 'customerOnboarding', 'getNotificationInfo', ['uuid'], [uuid], { query: onboarding });

export const getHealthCheckPoint = () => call('GET', 'customerOnboarding', 'healthCheckPoint');
