import { existsSync } from 'node:fs';
import { createServer } from 'node:http';
import { getRequestListener } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { type Context, Hono } from 'hono';
import { cors } from 'hono/cors';
import { control, firstFolder, journal, release } from './control';
import { accounts } from './data/accounts';
import { CODE } from './data/oneTimeCodes';
import { namesAnotherUser } from './foreignUser';
import { authService } from './services/authService';
import { bloodSugar } from './services/bloodSugar';
import { calorieCalculator } from './services/calorieCalculator';
import { cardiacAssessment } from './services/cardiacAssessment';
import { carePathways } from './services/carePathways';
import { customerPortal } from './services/customerPortal';
import { dailyAssessment } from './services/dailyAssessment';
import { diabetesAssessment } from './services/diabetesAssessment';
import { doctorConsultation } from './services/doctorConsultation';
import { family } from './services/family';
import { healthMart } from './services/healthMart';
import { homeDashboard } from './services/homeDashboard';
import { flowCookie, identityProvider } from './services/identityProvider';
import { leadGeneration } from './services/leadGeneration';
import { lifeCard } from './services/lifeCard';
import { meeting } from './services/meeting';
import { notificationService } from './services/notificationService';
import { onboarding } from './services/onboarding';
import { policyService } from './services/policyService';
import { productService } from './services/productService';
import { profileService } from './services/profileService';
import { ramadan } from './services/ramadan';
import { ratingService } from './services/ratingService';
import { olderRegistration, securityService } from './services/securityService';
import { supportService } from './services/supportService';
import { surveyVendor } from './services/surveyVendor';
import { attachTelemedicine, telemedicine } from './services/telemedicine';
import { userActivity } from './services/userActivity';
import { webPages } from './services/webPages';

const services = [
  authService,
  bloodSugar,
  calorieCalculator,
  cardiacAssessment,
  carePathways,
  customerPortal,
  dailyAssessment,
  diabetesAssessment,
  doctorConsultation,
  family,
  healthMart,
  homeDashboard,
  identityProvider,
  leadGeneration,
  lifeCard,
  meeting,
  notificationService,
  olderRegistration,
  onboarding,
  policyService,
  productService,
  profileService,
  ramadan,
  ratingService,
  securityService,
  supportService,
  surveyVendor,
  telemedicine,
  userActivity,
  webPages,
];

/** The first path segments of the API routes. */
const apiFolders = new Set(
  services
    .filter((service) => service !== webPages && service !== meeting)
    .flatMap(({ routes }) => routes.map(({ path }) => firstFolder(path))),
);

/** The browser build, web pages, pictures and documents. */
const isFile = ({ req: { method, path } }: Context) =>
  (method === 'GET' && !apiFolders.has(firstFolder(path))) ||
  /^\/(brochures\/|image_service\/files\/|survey(?!\/frequency))/.test(path);

/** At `/` it serves the browser build, from `dist/` unless another folder is given. */
export function startSandbox(port: number, build = 'dist') {
  const app = new Hono();
  app.use('*', cors({ origin: '*', exposeHeaders: ['X-Sandbox-Set-Cookie'] }));
  app.get('/sandbox/accounts', (c) =>
    c.json({ code: CODE, accounts: accounts.map(({ login, password, who }) => ({ login, password, who })) }),
  );
  app.route('/sandbox', control);
  app.use('*', flowCookie, journal({ isFile, namesAnotherUser }));
  for (const service of services) app.route('/', service);
  if (existsSync(build)) app.use('*', serveStatic({ root: build }));

  const server = createServer(getRequestListener(app.fetch));
  // A test that compiles or renders for seconds would reuse an idle connection just as its timeout closes it.
  server.keepAliveTimeout = 0;
  attachTelemedicine(server);
  // The 'close' event is too late: it waits for the held responses.
  const close = server.close.bind(server);
  server.close = (done) => {
    release();
    return close(done);
  };
  return new Promise<typeof server>((resolve, reject) =>
    server.once('error', reject).listen(port, () => resolve(server)),
  );
}
