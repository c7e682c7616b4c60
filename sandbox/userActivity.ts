import { Hono } from 'hono';
import { hasVisited, withVisit } from '../src/base/profile';
import { signedIn } from './sessions';
import { personBy } from './state';

export const userActivity = new Hono()
  .basePath('/user-activity')
  .post('/api/v2/save-user-audit-log', (c) => c.json({ success: true })) // logins report before they have a session
  .get('/v1/promo-content', (c) => c.json({ success: false })) // before a login nobody is signed in
  .use(signedIn)
  .post('/v1/user-clicks/:uuid', (c) => c.json({ success: true }))
  .post('/v1/save', async (c) => {
    const { uuid, activityCategory, activitySubCategory } = await c.req.json<Record<string, string>>();
    const person = personBy(uuid);
    if (!person || !activityCategory) return c.json({ message: 'Unknown user or activity.' }, 400);
    if (hasVisited(person.profile, activityCategory)) return c.json({ message: 'Activity already visited.' }, 400);
    const { uuid: id } = person.profile;
    person.profile = { ...withVisit(person.profile, activityCategory, activitySubCategory ?? 'Disclaimer'), uuid: id };
    return c.json({ status: 'success' });
  });
