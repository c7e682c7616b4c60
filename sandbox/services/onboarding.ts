/*
 * Reports and stores a user's onboarding answers, and serves the questions and a searchable list
 * of hospitals. Saved answers are kept in a map that the questionnaire route writes and
 * onboardingProgress reads, with sample answers standing in until something is saved. The signedIn
 * middleware is registered before the routes, so it runs ahead of them.
 */
import { Hono } from 'hono';
import type { OnboardingAnswers, OnboardingProgress } from '@/services/requests/onboarding';
import { questions } from '../data/onboardingQuestions';
import { regions } from '../data/regions';
import { signedIn } from '../sessions';
import { personBy, resettable } from '../state';

type Saved = NonNullable<OnboardingProgress['questionsAnswered']>;

const saved = resettable(() => new Map<string, Saved>());

const sample: Saved = [
  { id: 1, answers: [{ id: 2, text: 'Female' }] },
  { id: 2, answers: [{ text: 'Dhaka' }] },
  { id: 3, answers: [{ id: 1, text: 'I am starting a career' }] },
];

/** A user's progress. Each account starts with the number of answers in its record. */
export function onboardingProgress(uuid: string): OnboardingProgress {
  const person = personBy(uuid);
  const answered = person?.answered ?? 0;
  // The key is the uuid in the person's record, the same one the save route writes under. An
  // unknown user finds nothing here and gets a count of 0 and an empty list.
  const own = saved.now.get(person?.profile.uuid ?? '');
  return {
    progressInfo: { numberOfQuestionAnswered: own?.length ?? answered, stage: null },
    questionsAnswered: own ?? sample.slice(0, answered),
  };
}

/**
 * An empty list of questions fails, as does an entry without an id or whose answers are not an
 * array. An empty answers array passes.
 */
const isComplete = ({ category, questions: given }: Partial<OnboardingAnswers>) =>
  category === 'onboarding' && !!given?.length && given.every(({ id, answers }) => id && Array.isArray(answers));

const hospitals = regions.flatMap((city) => [`${city} General Hospital`, `${city} Mother & Child Hospital`]);

export const onboarding = new Hono()
  .basePath('/customer-onboarding')
  .use(signedIn)
  .get('/v1/:uuid/notification-info', (c) => c.json(onboardingProgress(c.req.param('uuid'))))
  .get('/v1/questionnaires', (c) => c.json({ questions }))
  .on(['POST', 'PUT'], '/v1/:uuid/onboarding-questionnaire', async (c) => {
    const uuid = personBy(c.req.param('uuid'))?.profile.uuid;
    if (!uuid) return c.json({ message: 'Unknown user' }, 404);
    const body = await c.req.json<OnboardingAnswers>();
    if (!isComplete(body)) return c.json({ message: 'Invalid answers' }, 400);
    // A save replaces the earlier answers as a whole. An answer without an id would give NaN,
    // which `|| undefined` turns into no id, the form free text has in the sample.
    saved.now.set(
      uuid,
      body.questions.map(({ id, answers }) => ({
        id: Number(id),
        answers: answers.map((item) => ({ id: Number(item.id) || undefined, text: item.answer })),
      })),
    );
    return c.json({ message: 'Saved' });
  })
  .get('/v1/general-hospitals', (c) => {
    const { country, search = '', page = '0', size = '100' } = c.req.query();
    const found = hospitals.filter(
      (name) => country === 'Zerodavoze' && name.toLowerCase().includes(search.toLowerCase()),
    );
    // Pages count from 0: page 2 with size 10 starts at entry 20. The total below counts the
    // matches before they are cut into pages.
    const start = Number(page) * Number(size);
    return c.json({
      hospitals: found.slice(start, start + Number(size)).map((name) => ({ name })),
      totalNumberOfRecords: found.length,
    });
  });
