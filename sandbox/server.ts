import { createServer } from 'node:http';
import { getRequestListener } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { cors } from 'hono/cors';
import { authService } from './authService';
import { control, journal } from './control';
import { flowCookie, identityProvider } from './identityProvider';
import { profileService } from './profileService';

/** At `/` it serves the browser build, from `dist/` unless another folder is given. */
export function startSandbox(port: number, build = 'dist') {
  const app = new Hono();
  app.use('*', cors({ origin: '*', exposeHeaders: ['X-Sandbox-Set-Cookie'] }));
  app.route('/sandbox', control);
  app.use('*', flowCookie, journal);
  for (const service of [authService, identityProvider, profileService]) app.route('/', service);
  app.use('*', serveStatic({ root: build }));

  const server = createServer(getRequestListener(app.fetch));
  return new Promise<typeof server>((resolve, reject) =>
    server.once('error', reject).listen(port, () => resolve(server)),
  );
}
