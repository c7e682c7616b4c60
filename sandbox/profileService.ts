import { Hono } from 'hono';
import { signedIn } from './sessions';
import { personBy } from './state';

export const profileService = new Hono()
  .basePath('/profile-service')
  .use(signedIn)
  .get('/v1/user-profile/:uuid', (c) => c.json(personBy(c.req.param('uuid'))?.profile ?? {}))
  .put('/v1/user-deletion/update-status', async (c) => {
    const { uuId } = await c.req.json<{ uuId?: string }>();
    const person = personBy(uuId);
    if (!person) return c.json({ success: false }, 400);
    person.password = undefined; // the account is being deleted
    return c.json({ success: true });
  });
