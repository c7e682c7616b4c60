import { Hono } from 'hono';
import { signedIn } from './sessions';
import { personBy } from './state';

export const onboarding = new Hono()
  .basePath('/customer-onboarding')
  .use(signedIn)
  .get('/v1/:uuid/notification-info', (c) =>
    c.json({ progressInfo: { numberOfQuestionAnswered: personBy(c.req.param('uuid'))?.answered ?? 0 } }),
  );
