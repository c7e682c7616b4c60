import { finishedAnswers, partialAnswers } from './onboardingAnswers';
import {
  answersKeys,
  firstPosition,
  hasChildren,
  type OnboardingAnswerMap,
  type OnboardingStep,
  restoredAnswers,
  stepsOf,
} from './questionnaireFrontEnd';

const questions = answersKeys.map((key, index) => ({
  id: index + 1,
  text: key,
  textInBd: key,
  type: 'multiple_choice' as const,
  answers: [],
}));
const steps = stepsOf(questions);

const career = [{ id: 1, answer: 'career' }];
const children = [{ id: 5, answer: 'children' }];

/** Walks the whole questionnaire and returns what each header shows. */
function headers(currentLifeEvent: typeof career) {
  const answers: OnboardingAnswerMap = {};
  const seen: string[] = [];
  let step = steps[0];
  while (step) {
    const { key, current, final, next }: OnboardingStep = step;
    seen.push(current ? `${current}/${final?.(hasChildren(answers))}` : key);
    answers[key] = key === 'currentLifeEvent' ? currentLifeEvent : [];
    step = next && steps[next(answers)];
  }
  return seen.join(' ');
}

test('having children adds one question', () => {
  expect(headers(career)).toBe('1/5 2/5 3/5 4/5 5/5 careToShare 1/3 2/3 3/3');
  expect(headers(children)).toBe('1/5 2/5 3/5 3/6 4/6 5/6 careToShare 1/3 2/3 3/3');
});

const saved = (ids: number[], lifeEvent = 1) =>
  ids.map((id) => ({ id, answers: [{ id: id === 3 ? lifeEvent : 1, text: 'a' }] }));

test.each([
  ['nothing answered', [], 0, 0],
  ['left at the city', saved([1]), 1, 1],
  ['left at the life events', saved([1, 2]), 2, 2],
  ['no children', saved([1, 2, 3]), 3, 4],
  ['children, number not given yet', saved([1, 2, 3], 5), 3, 3],
  ['children, number given', saved([1, 2, 3, 4], 5), 4, 4],
  ['number of children given, then changed to no children', saved([1, 2, 3, 4, 5]), 5, 5],
  ['first part, no children', saved([1, 2, 3, 5, 6]), 5, 6],
  ['second part, children', saved([1, 2, 3, 4, 5, 6, 7], 5), 7, 7],
  ['finished before', saved([1, 2, 3, 4, 5, 6, 7, 8, 9]), 9, 0],
])('a saved questionnaire resumes at the right step: %s', (_case, answered, count, position) => {
  expect(firstPosition(count, restoredAnswers(steps, answered))).toBe(position);
});

test('a saved answer without an option is restored without one', () => {
  const answered = [
    { id: 2, answers: [{ text: 'Dhaka' }] },
    { id: 99, answers: [] },
  ];
  expect(restoredAnswers(steps, answered)).toEqual({ location: [{ answer: 'Dhaka' }] });
});

const skipped = [{ answer: 'skipped' }];

test('builds the request bodies of a finished and of an abandoned questionnaire', () => {
  const answers: OnboardingAnswerMap = { location: [{ answer: 'Dhaka' }], gender: career, diagnosis: 'skipped' };
  expect(partialAnswers(answers)).toEqual({
    category: 'onboarding',
    questions: [
      { id: 1, answers: career },
      { id: 2, answers: [{ answer: 'Dhaka' }] },
      { id: 8, answers: skipped },
    ],
  });
  const { questions: all } = finishedAnswers(answers);
  expect(all.map(({ id }) => id)).toEqual(['1', '2', '3', '4', '5', '6', '7', '8', '9']);
  expect(all[0]?.answers).toEqual(career);
  expect(all[3]?.answers).toEqual(skipped);
});
