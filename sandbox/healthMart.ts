import { readFileSync } from 'node:fs';
import { Hono } from 'hono';

const loginBanner = readFileSync('sandbox/pictures/loginBanner.png', 'base64');

export const healthMart = new Hono()
  .basePath('/health-mart')
  .get('/v1/banner-config/get', (c) => c.json({ data: { source: loginBanner } }));
