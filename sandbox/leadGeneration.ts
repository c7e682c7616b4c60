import { Hono } from 'hono';
import { signedIn } from './sessions';
import { personBy } from './state';

export const leadGeneration = new Hono()
  .basePath('/leadgeneration/v1')
  .use(signedIn)
  .get('/show-lead/:uuid', (c) => c.json({ showLead: personBy(c.req.param('uuid')) !== undefined }));
