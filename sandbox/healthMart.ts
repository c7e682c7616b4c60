import { Hono } from 'hono';
import { picture } from './pictures';

export const healthMart = new Hono()
  .basePath('/health-mart')
  .get('/v1/banner-config/get', (c) => c.json({ data: { source: picture('loginBanner') } }))
  .post('/v1/vendors/page-visited-log', (c) => c.json({ success: true }));
