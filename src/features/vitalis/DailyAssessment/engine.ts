/*
 * Runs the daily assessment as functions that take a Progress and the two question sets and return
 * a new Progress. The last number in the trail picks the current question, and the recorded feel
 * picks the set it is read from. Answering or skipping extends the trail or ends the run, and
 * going back shortens it. A saved record becomes a Progress again on resuming, so what recordOf
 * writes must stay readable for setSavedAnswersLocally.
 */
import type { DailyAssessmentRecord } from '@/services/requests/assessments';
import { type DailyQuestion, type DailyQuestionOption, END, type QuestionKey } from './questions';

/** As recorded: English texts, or booleans for yes/no questions. */
type Answers = Partial<Record<QuestionKey, string | boolean>>;
export type Progress = {
  answers: Answers;
  /** The questions asked so far; the last one is on the screen. */
  trail: number[];
  /** The id of the saved record being resumed. */
  id?: DailyAssessmentRecord['id'];
};
export type Outcome = 'Good' | 'Restless' | 'Unwell';
/** `outcome` is set when the assessment is over. */
export type Step = { progress: Progress; outcome?: Outcome };
export type Sets = { good: DailyQuestion[]; restless: DailyQuestion[] };

const SKIPPED = 'skipped';
export const atStart: Progress = { answers: {}, trail: [1] };

/**
 * Before feel is answered this falls back to the good set. That works because both sets open with
 * the same feel question, so qid 1 fits either.
 */
export const setOf = ({ feel }: Answers, sets: Sets) => (feel === 'Restless' ? sets.restless : sets.good);

/**
 * A qid is the 1-based place in the set, hence the minus 1: a trail of [1, 2, 5] reads index 4,
 * exercise. An empty trail falls back to the first question.
 */
export const currentQuestion = ({ answers, trail }: Progress, sets: Sets) =>
  setOf(answers, sets)[(trail.at(-1) ?? 1) - 1] as DailyQuestion;

const recorded = ({ value, option }: DailyQuestionOption) => (typeof value === 'boolean' ? value : option);

function removeAnswerByKey(answers: Answers, ...keys: (QuestionKey | undefined)[]): Answers {
  return Object.fromEntries(Object.entries(answers).filter(([key]) => !keys.includes(key as QuestionKey)));
}

function hoursOf(key: QuestionKey, answers: Answers, sets: Sets) {
  const question = setOf(answers, sets).find((asked) => asked.key === key);
  return Number(question?.data.find(({ option }) => option === answers[key])?.value);
}

/** A skipped or missing answer is NaN, so the comparison is false. */
const hasSleptLess = (answers: Answers, sets: Sets) =>
  hoursOf('lastNightSleep', answers, sets) < hoursOf('averageSleepTime', answers, sets);

/**
 * Sleeping less than usual overrides the stated feeling: with 5 hours last night and 7 on average,
 * a user who chose Good ends as Restless.
 */
const outcomeOf = (answers: Answers, sets: Sets) =>
  hasSleptLess(answers, sets) ? 'Restless' : (answers.feel as Outcome);

export function onNext(progress: Progress, sets: Sets, chosen: DailyQuestionOption): Step {
  const { key } = currentQuestion(progress, sets);
  const answers = { ...progress.answers, [key]: recorded(chosen) };
  // Unwell needs its own check because its option does carry a next question, 2, in both sets.
  if (!chosen.nextQuestion || answers.feel === 'Unwell')
    return { progress: { ...progress, answers }, outcome: outcomeOf(answers, sets) };
  return {
    progress: { ...progress, answers, trail: [...progress.trail, chosen.nextQuestion] },
    outcome: hasSleptLess(answers, sets) ? 'Restless' : undefined,
  };
}

export function onSkip(progress: Progress, sets: Sets): Step {
  const { key, skip = END } = currentQuestion(progress, sets);
  if (skip === END) {
    const answers = removeAnswerByKey(progress.answers, key);
    return { progress: { ...progress, answers }, outcome: outcomeOf(answers, sets) };
  }
  // The mark keeps the question in the saved record as passed, so that resuming follows its skip
  // target; exercise is recorded as true instead.
  const answers = { ...progress.answers, [key]: key === 'exercise' ? true : SKIPPED };
  return { progress: { ...progress, answers, trail: [...progress.trail, skip] } };
}

/** Returns undefined on the first question. Going back clears the previous question's answer. */
export function onPressBackArrow(progress: Progress, sets: Sets): Progress | undefined {
  const trail = progress.trail.slice(0, -1);
  if (!trail.length) return undefined;
  // Both questions are looked up with the answers still in place: clearing feel first would switch
  // a restless run to the good set.
  const left = currentQuestion(progress, sets);
  const before = currentQuestion({ ...progress, trail }, sets);
  return { ...progress, trail, answers: removeAnswerByKey(progress.answers, left.key, before.key) };
}

/** Resumes a saved record after its last answer; an unreadable record starts over. */
export function setSavedAnswersLocally(savedAnswers: unknown, sets: Sets): Progress {
  const [saved] = (Array.isArray(savedAnswers) ? savedAnswers : []) as (Partial<DailyAssessmentRecord> | undefined)[];
  if (saved?.feel !== 'Good' && saved?.feel !== 'Restless') return atStart;
  const answers: Answers = {};
  const trail: number[] = [];
  let next: number | undefined;
  for (const { qid, key, data, skip } of setOf({ feel: saved.feel }, sets)) {
    const field = saved[key];
    if (field === undefined || field === null || field === '') continue;
    // Comparing as strings accepts a boolean saved as text: 'true' matches the option whose value
    // is true, and recorded turns it back into a boolean.
    const chosen = data.find(({ option, value }) => option === field || String(value) === String(field));
    answers[key] = chosen ? recorded(chosen) : field;
    trail.push(qid);
    // Overwritten on each pass, so the last answered question decides where to resume.
    next = field === SKIPPED ? skip : chosen?.nextQuestion;
  }
  // If the last answer has no next question, its question is asked again.
  return { answers, trail: next && next !== END ? [...trail, next] : trail, id: saved.id };
}

/** The record to save: a completed assessment, or one abandoned at the current question. */
export function recordOf(progress: Progress, sets: Sets, profileUuid: string, isCompleted: boolean) {
  const { answers, id } = progress;
  const set = setOf(answers, sets);
  const text = (key: QuestionKey) => String(answers[key] ?? '');
  // An unfinished record stores 100 minus the current question's percent, so stopping at '16%'
  // gives '84%'. Skipped questions marked in answers count as answered, because their key is
  // present.
  const record: DailyAssessmentRecord = {
    feel: text('feel'),
    lastNightSleep: text('lastNightSleep'),
    troubleInSleep: answers.troubleInSleep ?? '',
    exercise: answers.exercise ?? '',
    exerciseTime: text('exerciseTime'),
    exerciseWeekly: text('exerciseWeekly'),
    averageSleepTime: text('averageSleepTime'),
    presentFuturLife: text('presentFuturLife'),
    talkToSomeOne: answers.talkToSomeOne ?? '',
    status: isCompleted ? 'Completed' : 'In Progress',
    stage: isCompleted ? '100%' : `${100 - Number.parseInt(currentQuestion(progress, sets).percent ?? '0', 10)}%`,
    numberOfQuestions: isCompleted ? 1 : set.length + 1,
    numberOfQuestionAnswered: isCompleted ? 1 : set.filter(({ key }) => key in answers).length,
    profileUuid,
  };
  return id === undefined ? record : { ...record, id };
}
