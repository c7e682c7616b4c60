/*
 * Plays whole assessments against the real question sets and checks the outcome, the recorded
 * answers and the position on resuming. `walk` turns a line of text into calls of the engine,
 * feeding the progress from each step into the next. The tables thus read as user journeys, and
 * the later tests start from the progress that an earlier walk or a saved record produced.
 */
import { lookup } from '@/state/LocalizationProvider';
import { bd } from '@/translations/bd';
import { atStart, currentQuestion, onNext, onPressBackArrow, onSkip, recordOf, setSavedAnswersLocally } from './engine';
import { getGoodQuestionsSet, getRestlessQuestionsSet } from './questions';

// Answers are recorded in English, so the tests can use the Bangla question sets throughout.
const translate = ((namespace: string, key: string) =>
  lookup({ language: 'bd', packageMetadata: bd }, namespace, key)) as Parameters<typeof getGoodQuestionsSet>[0];
const sets = { good: getGoodQuestionsSet(translate, 'Amina'), restless: getRestlessQuestionsSet(translate, 'Amina') };

/** Plays comma-separated steps: English answer texts, "Skip" or "Back". */
function walk(steps: string, progress = atStart) {
  let outcome: string | undefined;
  for (const step of steps.split(', ')) {
    // No step may follow an outcome, so a table row with too many answers fails here.
    expect(outcome).toBeUndefined();
    // Going back from the first question yields no progress, which a walk treats as the start.
    if (step === 'Back') progress = onPressBackArrow(progress, sets) ?? atStart;
    else {
      // Matches the English `option`, not the displayed label. A text that the current question
      // does not offer throws, so a typing error cannot pass as a skip.
      const chosen = currentQuestion(progress, sets).data.find(({ option }) => option === step);
      if (!chosen && step !== 'Skip') throw new Error(`"${step}" answers no "${currentQuestion(progress, sets).key}"`);
      ({ progress, outcome } = chosen ? onNext(progress, sets, chosen) : onSkip(progress, sets));
    }
  }
  // The first nine entries of the record are the answers, from `feel` to `talkToSomeOne`, so this
  // slice relies on their order. Empty strings mark unanswered questions and are dropped; false is
  // kept, because it is a real "No".
  const answered = Object.entries(recordOf(progress, sets, 'U', !!outcome)).slice(0, 9);
  return { progress, outcome, record: Object.fromEntries(answered.filter(([, value]) => value !== '')) };
}

// Columns are the steps, the outcome and the expected answers apart from `feel`. The outcome can
// differ from the first answer: "Good" with 5-6 hours and trouble sleeping ends as "Restless".
test.each([
  ['Unwell', 'Unwell', {}],
  ['Good, 7-8 hours, No, No', 'Good', { lastNightSleep: '7-8 hours', troubleInSleep: false, exercise: false }],
  ['Good, Skip, Skip', 'Good', { lastNightSleep: 'skipped' }],
  [
    'Good, 5-6 hours, Yes, 7-8 hours',
    'Restless',
    { lastNightSleep: '5-6 hours', troubleInSleep: true, averageSleepTime: '7-8 hours' },
  ],
  [
    'Good, 7-8 hours, Yes, 7-8 hours, Yes, I did not exercise, Everyday',
    'Good',
    {
      lastNightSleep: '7-8 hours',
      troubleInSleep: true,
      averageSleepTime: '7-8 hours',
      exercise: true,
      exerciseTime: 'I did not exercise',
      exerciseWeekly: 'Everyday',
    },
  ],
  ['Restless, Skip, Skip, Great', 'Restless', { lastNightSleep: 'skipped', exercise: true, presentFuturLife: 'Great' }],
  [
    'Restless, Skip, No, Bad, Yes',
    'Restless',
    { lastNightSleep: 'skipped', exercise: false, presentFuturLife: 'Bad', talkToSomeOne: true },
  ],
  [
    'Restless, Skip, No, Terrible, Skip',
    'Restless',
    { lastNightSleep: 'skipped', exercise: false, presentFuturLife: 'Terrible' },
  ],
])('the answers %s end with the outcome %s', (steps, outcome, record) => {
  const feel = steps.split(', ')[0];
  expect(walk(steps)).toMatchObject({ outcome, record: { feel, ...record } });
  // `toMatchObject` ignores extra keys, so the count catches answers that should not be recorded.
  // The added 1 stands for `feel`.
  expect(Object.keys(walk(steps).record)).toHaveLength(Object.keys(record).length + 1);
});

// Columns after the steps are the current question, the stage, the length of the path and the
// number of answers. Going back uncounts an answer: the third row returns to question 3 with 2
// answers, just like the first.
test.each([
  ['Good, 5-6 hours', 3, '67%', 8, 2],
  ['Good, 7-8 hours, Yes, 5-6 hours', 5, '51%', 8, 4],
  ['Good, 7-8 hours, Yes, Back', 3, '67%', 8, 2],
  ['Restless, Skip, Skip, Terrible', 9, '13%', 10, 4],
  // Taking another branch discards the answers of the abandoned one.
  ['Restless, Skip, Skip, Back, Back, Back, Good, Skip', 5, '51%', 8, 2],
])('quitting after %s records the progress', (steps, question, stage, numberOfQuestions, numberOfQuestionAnswered) => {
  const { progress, outcome } = walk(steps);
  expect(outcome).toBeUndefined();
  // The last entry of the trail is the question on screen.
  expect(progress.trail.at(-1)).toBe(question);
  expect(recordOf(progress, sets, 'U', false)).toMatchObject({
    status: 'In Progress',
    stage,
    numberOfQuestions,
    numberOfQuestionAnswered,
  });
});

test('a final answer that failed to save does not affect the next choice', () => {
  // This walk reached an outcome with "No" to exercise. Continuing from its progress acts out a
  // failed save, and choosing "Skip" instead must leave no trace of that "No".
  const failed = walk('Good, Skip, No').progress;
  expect(walk('Skip', failed).record).toEqual({ feel: 'Good', lastNightSleep: 'skipped' });
  const tired = walk('Good, 5-6 hours, Yes, 7-8 hours').progress;
  expect(walk('No', tired).outcome).toBe('Restless');
});

/**
 * Mimics a stored record in which nothing after `feel` was asked; both empty strings and null
 * count as unanswered. Each row overrides some of these fields.
 */
const unasked = { lastNightSleep: '', troubleInSleep: '', averageSleepTime: '', exercise: '', exerciseTime: null };
// The trail is rebuilt by replaying saved answers until one is missing or unusable. "All night" is
// not among the options, so that record stops at question 2, and a record with "Unwell" starts
// over at question 1.
test.each([
  [{ feel: 'Good', lastNightSleep: '5-6 hours', troubleInSleep: 'skipped' }, [1, 2, 3, 5]],
  [{ feel: 'Good', lastNightSleep: '5-6 hours', troubleInSleep: true }, [1, 2, 3, 4]],
  [{ feel: 'Restless', lastNightSleep: 'skipped', exercise: true }, [1, 2, 5, 6]],
  [{ feel: 'Good', lastNightSleep: 'skipped', exercise: false }, [1, 2, 5]],
  [{ feel: 'Good', lastNightSleep: 'All night' }, [1, 2]],
  [{ feel: '' }, [1]],
  [{ feel: 'Unwell' }, [1]],
  [undefined, [1]],
])('the saved record %j resumes at the last question of %j', (saved, trail) => {
  const progress = setSavedAnswersLocally([saved && { ...unasked, ...saved, id: 7 }], sets);
  expect(progress.trail).toEqual(trail);
  // The id is kept only if there is something to resume; otherwise the new answers are not tied to
  // the old record.
  expect(progress.id).toBe(trail.length > 1 ? 7 : undefined);
});

test('a resumed assessment keeps its record id and its answers', () => {
  const saved = { ...unasked, feel: 'Good', lastNightSleep: '5-6 hours', troubleInSleep: true, id: 7 };
  const { outcome, progress } = walk('More than 8 hours', setSavedAnswersLocally([saved], sets));
  expect(outcome).toBe('Restless');
  // `toEqual` checks the whole record, including the empty strings for unasked questions. A
  // completed record reports 1 of 1 questions and 100%, although four answers were given here.
  expect(recordOf(progress, sets, 'U', true)).toEqual({
    feel: 'Good',
    lastNightSleep: '5-6 hours',
    troubleInSleep: true,
    averageSleepTime: 'More than 8 hours',
    exercise: '',
    exerciseTime: '',
    exerciseWeekly: '',
    presentFuturLife: '',
    talkToSomeOne: '',
    status: 'Completed',
    stage: '100%',
    numberOfQuestions: 1,
    numberOfQuestionAnswered: 1,
    profileUuid: 'U',
    id: 7,
  });
});
