import type { OnboardingAnswers } from '@/services/requests/onboarding';
import { answersKeys, type OnboardingAnswerMap } from './questionnaireFrontEnd';

const skipped = [{ answer: 'skipped' }];
const listOf = (answer: OnboardingAnswerMap[keyof OnboardingAnswerMap] = 'skipped') =>
  answer === 'skipped' ? skipped : answer;

/** The end of a run: all nine questions, whether they were asked or not. */
export const finishedAnswers = (answers: OnboardingAnswerMap): OnboardingAnswers => ({
  category: 'onboarding',
  questions: answersKeys.slice(0, 9).map((key, index) => ({ id: `${index + 1}`, answers: listOf(answers[key]) })),
});

/** A run that is left early: only what was answered or skipped. */
export const partialAnswers = (answers: OnboardingAnswerMap): OnboardingAnswers => ({
  category: 'onboarding',
  questions: answersKeys.flatMap((key, index) =>
    answers[key] ? [{ id: index + 1, answers: listOf(answers[key]) }] : [],
  ),
});
