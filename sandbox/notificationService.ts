import { Hono } from 'hono';
import { signedIn } from './sessions';

export const notificationService = new Hono()
  .basePath('/notification/v1')
  .use(signedIn)
  .post('/register-device', (c) => c.json({ success: true }))
  .post('/notification-queue/event', (c) => c.json({ success: true }));
