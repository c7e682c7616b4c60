import { Hono } from 'hono';
import { regions } from './regions';
import { signedIn } from './sessions';
import { personBy } from './state';

export const leadGeneration = new Hono()
  .basePath('/leadgeneration/v1')
  .use(signedIn)
  .get('/geographic/regions', (c) => c.json({ regions: c.req.query('country') === 'Zerodavoze' ? regions : [] }))
  .get('/show-lead/:uuid', (c) => c.json({ showLead: personBy(c.req.param('uuid')) !== undefined }));
