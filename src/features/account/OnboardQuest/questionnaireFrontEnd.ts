import type { OnboardingAnswerItem, OnboardingProgress, OnboardingQuestion } from '@/services/requests/onboarding';

export const answersKeys = [
  'gender',
  'location',
  'currentLifeEvent',
  'childrenCount',
  'recreationActivity',
  'medicalTreatment',
  'healthyFamily',
  'diagnosis',
  'familyHealthHistory',
  'careToShare',
] as const;
type Key = (typeof answersKeys)[number];

/** The answered and skipped questions. Entries stay when a changed answer leads to other questions. */
export type OnboardingAnswerMap = Partial<Record<Key, OnboardingAnswerItem[] | 'skipped'>>;

/** A step's callback: its answers, or a validation error. */
export type OnNext = (answers: OnboardingAnswerItem[], error?: string) => void;

export type OnboardingRouteParams = {
  questions?: OnboardingQuestion[] | null;
  /** The answers of an earlier run that is being resumed. */
  answeredQuestions?: OnboardingProgress['questionsAnswered'];
  /** The number of those answers. */
  resumeJourney?: number;
};

type Entry = {
  id: number;
  key: Key;
  /** The step's number in its header and, for runs without and with children, the last one. */
  current?: number;
  final?: (withChildren: boolean) => number;
  /** Positions in this table. */
  next?: (answers: OnboardingAnswerMap) => number;
  prev?: (answers: OnboardingAnswerMap) => number;
  showSkipBtn?: boolean;
};

/** The life event that brings the question for the number of children. */
const RAISING_CHILDREN = 5;

export function hasChildren({ currentLifeEvent = [] }: OnboardingAnswerMap) {
  return currentLifeEvent !== 'skipped' && currentLifeEvent.some(({ id }) => Number(id) === RAISING_CHILDREN);
}

/** The server's question at a position belongs to the entry at the same one. */
export const questionnaireFrontEnd: Entry[] = [
  { id: 1, key: 'gender', current: 1, final: () => 5, next: () => 1 },
  { id: 2, key: 'location', current: 2, final: () => 5, next: () => 2, prev: () => 0 },
  {
    id: 3,
    key: 'currentLifeEvent',
    current: 3,
    final: () => 5,
    next: (answers) => (hasChildren(answers) ? 3 : 4),
    prev: () => 1,
  },
  { id: 4, key: 'childrenCount', current: 3, final: () => 6, next: () => 4, prev: () => 2 },
  {
    id: 5,
    key: 'recreationActivity',
    current: 4,
    final: (withChildren) => (withChildren ? 6 : 5),
    next: () => 5,
    prev: (answers) => (hasChildren(answers) ? 3 : 2),
  },
  {
    id: 6,
    key: 'medicalTreatment',
    current: 5,
    final: (withChildren) => (withChildren ? 6 : 5),
    next: () => 9,
    prev: () => 4,
  },
  { id: 7, key: 'healthyFamily', current: 1, final: () => 3, next: () => 7, prev: () => 9, showSkipBtn: true },
  { id: 8, key: 'diagnosis', current: 2, final: () => 3, next: () => 8, prev: () => 6, showSkipBtn: true },
  { id: 9, key: 'familyHealthHistory', current: 3, final: () => 3, prev: () => 7, showSkipBtn: true },
  { id: 10, key: 'careToShare', next: () => 6, prev: () => 5 },
];

export type OnboardingStep = Omit<Entry, 'id'> & OnboardingQuestion;

/** A position without a question has no step; only the page between the two parts needs none. */
export const stepsOf = (questions: OnboardingRouteParams['questions']) =>
  questionnaireFrontEnd.map((entry, position): OnboardingStep | undefined => {
    const question = questions?.[position];
    if (question?.text) return { ...entry, ...question };
    return entry.key === 'careToShare'
      ? { ...entry, text: '', textInBd: '', type: 'information', answers: [] }
      : undefined;
  });

/** Converts saved answers to the format that a run uses. */
export function restoredAnswers(
  steps: ReturnType<typeof stepsOf>,
  answeredQuestions: OnboardingRouteParams['answeredQuestions'],
) {
  const answers: OnboardingAnswerMap = {};
  for (const saved of answeredQuestions ?? []) {
    const step = steps.find((known) => Number(known?.id) === saved.id);
    if (step) answers[step.key] = saved.answers.map(({ id, text }) => (id ? { id, answer: text } : { answer: text }));
  }
  return answers;
}

/** An unfinished run resumes; a finished one restarts with its answers prefilled. */
export const isResumed = (answered: number) => answered >= 1 && answered <= 8;

export function firstPosition(answered: number, answers: OnboardingAnswerMap) {
  if (!isResumed(answered)) return 0;
  if (!answers.currentLifeEvent) return answersKeys.findIndex((key) => !answers[key]);
  // The number of children counts when it was asked, also when the answer that led there was taken back.
  return hasChildren(answers) || answers.childrenCount ? answered : answered + 1;
}
