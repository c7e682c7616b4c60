/*
 * Builds the two lists of questions that the assessment runs through. One table holds the wording
 * and answers of each question, and two step tables say in which order a set asks them and where
 * answers and skips lead. questionsOf joins them once it is given a translator and a first name,
 * so the lists must be built again after a change of language. Labels are translated, while the
 * recorded option comes from the English file and stays the same in all languages.
 */
import type { useLocalization } from '@/state/LocalizationProvider';
import english from '@/translations/en/dailyhealthassessment';
import type { PictureProps } from '@/ui/photos/Picture';

type Translate = ReturnType<typeof useLocalization>['translate'];
type Value = string | number | boolean;
/** The translation keys without their common prefix. */
type Key = keyof typeof english extends infer Full
  ? Full extends `dailyhealthassessment_${infer Rest}`
    ? Rest
    : 0
  : 0;
/**
 * Keys without the prefix turn into 0 in Key; dropping the 0 leaves only names that give a real
 * key when the prefix is put back.
 */
type TextKey = Exclude<Key, 0>;

export type DailyQuestionOption = {
  label: string;
  /** What is recorded: the English text, whatever the language. */
  option: string;
  /** For sleep questions this is in hours, so that two answers can be compared. */
  value: Value;
  /** When omitted, the answer ends the assessment. */
  nextQuestion?: number;
  icon?: PictureProps['source'];
};
export type DailyQuestion = {
  /** The number within the set; answers and skips always lead to a higher one. */
  qid: number;
  key: QuestionKey;
  question: string;
  /** The section title, shown above the question. */
  pageRef: string;
  /** How much of the set is done when the question is shown. */
  percent?: string;
  data: DailyQuestionOption[];
  /** Where a skip leads: to a question, or to `END`. */
  skip?: number;
};
/**
 * Must stay above every qid; the longer set has 9 questions. On an answer it becomes a missing
 * nextQuestion, but a skip keeps the number, so code that handles skips has to compare with END.
 */
export const END = 99;

const faces = {
  good: require('./pictures/good.svg'),
  restless: require('./pictures/restless.svg'),
  unwell: require('./pictures/unwell.svg'),
  great: require('./pictures/great.svg'),
  okay: require('./pictures/okay.svg'),
  terrible: require('./pictures/terrible.svg'),
};

type Answer = [text: TextKey, value: Value, icon?: PictureProps['source']];
type Content = { section?: TextKey; title?: TextKey; answers: Answer[] };

/**
 * Shared by last night's and average sleep, so equal choices carry equal hours and the two answers
 * can be compared as numbers.
 */
const durations: Answer[] = [
  ['sleep_duration_option_1', 5],
  ['sleep_duration_option_2', 6],
  ['sleep_duration_option_3', 7],
  ['sleep_duration_option_4', 8],
];
const yesNo: Answer[] = [
  ['sleep_trouble_option_1', true],
  ['sleep_trouble_option_2', false],
];

const contents = {
  feel: {
    answers: [
      ['wellness_status_option_1', 'good', faces.good],
      ['wellness_status_option_2', 'restless', faces.restless],
      ['wellness_status_option_3', 'unwell', faces.unwell],
    ],
  },
  lastNightSleep: { section: 'sleep_quality_page_header', title: 'sleep_duration_page_title', answers: durations },
  troubleInSleep: { section: 'sleep_quality_page_header', title: 'sleep_trouble_page_title', answers: yesNo },
  averageSleepTime: { section: 'sleep_quality_page_header', title: 'sleep_average_title', answers: durations },
  exercise: { section: 'exercise_page_header', title: 'exercise_duration_page_title', answers: yesNo },
  exerciseTime: {
    section: 'exercise_page_header',
    title: 'exercise_yesterday_page_title',
    answers: [
      ['exercise_yesterday_option_1', 1],
      ['exercise_yesterday_option_2', 2],
      ['exercise_yesterday_option_3', 3],
      ['exercise_yesterday_option_4', 4],
    ],
  },
  exerciseWeekly: {
    section: 'exercise_page_header',
    title: 'exercise_per_week_page_title',
    answers: [
      ['exercise_per_week_option_1', 1],
      ['exercise_per_week_option_2', 2],
      ['exercise_per_week_option_3', 3],
      ['exercise_per_week_option_4', 4],
      ['exercise_per_week_option_5', 5],
    ],
  },
  presentFuturLife: {
    section: 'mental_health_page_header',
    title: 'mental_health_page_title',
    answers: [
      ['mental_health_option_1', 1, faces.great],
      ['mental_health_option_2', 2, faces.good],
      ['mental_health_option_3', 3, faces.okay],
      ['mental_health_option_4', 4, faces.restless],
      ['mental_health_option_5', 5, faces.terrible],
    ],
  },
  talkToSomeOne: { section: 'mental_health_page_header', title: 'speak_feeling_page_title', answers: yesNo },
} satisfies Record<string, Content>;

/**
 * Because satisfies checks the table without widening it, this is the union of the nine names and
 * not just string.
 */
export type QuestionKey = keyof typeof contents;

type Step = {
  key: QuestionKey;
  percent?: string;
  /** The next question: one for all answers, or one per answer. */
  next: number | number[];
  skip?: number;
};

/**
 * Targets in next and skip are 1-based places in this list, so inserting a step means renumbering
 * the targets that point past it. A next list follows the order of the answers: for
 * troubleInSleep, yes leads to 4 and no to 5, which passes over the average sleep question.
 */
const goodSteps: Step[] = [
  { key: 'feel', next: 2 },
  { key: 'lastNightSleep', percent: '16%', next: 3, skip: 5 },
  { key: 'troubleInSleep', percent: '33%', next: [4, 5], skip: 5 },
  { key: 'averageSleepTime', percent: '33%', next: 5 },
  { key: 'exercise', percent: '49%', next: [6, END], skip: END },
  { key: 'exerciseTime', percent: '66%', next: 7, skip: 7 },
  { key: 'exerciseWeekly', percent: '83%', next: END, skip: END },
];
/**
 * The first seven steps keep the order of the good set, but the exercise paths go on to question 8
 * instead of ending. For presentFuturLife the first three answers end the set and the last two
 * lead to 9.
 */
const restlessSteps: Step[] = [
  { key: 'feel', next: 2 },
  { key: 'lastNightSleep', percent: '12%', next: 3, skip: 5 },
  { key: 'troubleInSleep', percent: '25%', next: [4, 5], skip: 5 },
  { key: 'averageSleepTime', percent: '25%', next: 5 },
  { key: 'exercise', percent: '37%', next: [6, 8], skip: 8 },
  { key: 'exerciseTime', percent: '50%', next: 7, skip: 7 },
  { key: 'exerciseWeekly', percent: '62%', next: 8, skip: 8 },
  { key: 'presentFuturLife', percent: '75%', next: [END, END, END, 9, 9] },
  { key: 'talkToSomeOne', percent: '87%', next: END, skip: END },
];

const questionsOf = (steps: Step[]) => (translate: Translate, firstName: string) => {
  const text = (key: TextKey) => translate('dailyhealthassessment', `dailyhealthassessment_${key}`);
  // With an empty firstName, trimEnd removes a space left at the end of the first part before the
  // second is joined on.
  const greeting = `${text('screen_header_text_part_1')}${firstName}`.trimEnd() + text('screen_header_text_part_2');
  return steps.map(({ key, percent, next, skip }, index): DailyQuestion => {
    // The annotation makes section and title optional on every entry; feel has neither, so it gets
    // the greeting and an empty pageRef.
    const { section, title, answers }: Content = contents[key];
    return {
      qid: index + 1,
      key,
      question: title ? text(title) : greeting,
      pageRef: section ? text(section) : '',
      percent,
      data: answers.map(([answer, value, icon], place) => {
        const nextQuestion = Array.isArray(next) ? next[place] : next;
        return {
          label: text(answer),
          option: english[`dailyhealthassessment_${answer}`],
          value,
          nextQuestion: nextQuestion === END ? undefined : nextQuestion,
          icon,
        };
      }),
      skip,
    };
  });
};

/** For a user who feels good. */
export const getGoodQuestionsSet = questionsOf(goodSteps);
/** For a user who feels restless; includes questions on mental health. */
export const getRestlessQuestionsSet = questionsOf(restlessSteps);
