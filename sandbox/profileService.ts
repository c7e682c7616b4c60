import { Hono } from 'hono';
import { signedIn } from './sessions';
import { personBy } from './state';

export const profileService = new Hono()
  .basePath('/profile-service')
  .use(signedIn)
  .get('/v1/user-profile/:uuid', (c) => c.json(personBy(c.req.param('uuid'))?.profile ?? {}));
