import { Hono } from 'hono';
import { signedIn } from './sessions';

export const homeDashboard = new Hono()
  .basePath('/home-dashboard/v2')
  .use(signedIn)
  .get('/prerequisite/icons/:uuid', (c) =>
    c.json({ data: { isRamadanCardShow: true, dailyAssessmentCompleted: false } }),
  );
