/*
 * Keeps one daily assessment per user and tells the home tab how far it has got. Saving replaces
 * the user's record as a whole, and todaysAssessment reads it from the same map: no record gives
 * the starting figures, a completed one gives undefined. Water reminder logs are checked and
 * acknowledged but not stored.
 */
import { Hono } from 'hono';
import type { DailyAssessmentRecord } from '@/services/requests/assessments';
import type { WaterReminderLog } from '@/services/requests/water';
import { signedIn } from '../sessions';
import { personBy, resettable } from '../state';

type Saved = DailyAssessmentRecord & { id: number };

/** Today's assessment of each user. */
const assessments = resettable(() => new Map<string, Saved>());
let lastId = 0;

/** What the home tab shows of it: nothing once it is completed. */
export function todaysAssessment(uuid: string) {
  const saved = assessments.now.get(uuid);
  if (saved?.status === 'Completed') return undefined;
  return {
    progressInfo: {
      numberOfQuestion: saved?.numberOfQuestions ?? 8,
      numberOfQuestionAnswered: saved?.numberOfQuestionAnswered ?? 0,
      stage: saved?.stage ?? '0%',
    },
    dailyAssessmentAnsweredList: saved ? [saved] : [],
  };
}

export const dailyAssessment = new Hono()
  .basePath('/daily-assessment/v1')
  .use(signedIn)
  .post('/save', async (c) => {
    const record = await c.req.json<DailyAssessmentRecord>();
    const { profileUuid, feel, id } = record;
    if (!personBy(profileUuid) || !feel) return c.json({ message: 'Unknown user, or no answer.' }, 400);
    const known = assessments.now.get(profileUuid);
    // A record may come without an id even when one is stored, but an id that is sent must be the
    // stored one.
    if (id !== undefined && id !== known?.id) return c.json({ message: 'Unknown assessment.' }, 404);
    // The first save draws a new id and later ones keep it, since ++lastId runs only when nothing
    // is known.
    assessments.now.set(profileUuid, { ...record, id: known?.id ?? ++lastId });
    return c.json({ success: true });
  })
  .post('/water-reminder-log/save', async (c) => {
    const { uuId, startTime, endtime } = await c.req.json<WaterReminderLog>();
    if (!personBy(uuId) || !startTime || !endtime) return c.json({ message: 'Unknown user, or no times.' }, 400);
    return c.json({ success: true });
  });
