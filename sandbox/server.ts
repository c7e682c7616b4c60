import { existsSync } from 'node:fs';
import { createServer } from 'node:http';
import { getRequestListener } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { type Context, Hono } from 'hono';
import { cors } from 'hono/cors';
import { authService } from './authService';
import { bloodSugar } from './bloodSugar';
import { calorieCalculator } from './calorieCalculator';
import { cardiacAssessment } from './cardiacAssessment';
import { carePathways } from './carePathways';
import { control, firstFolder, journal, release } from './control';
import { customerPortal } from './customerPortal';
import { dailyAssessment } from './dailyAssessment';
import { diabetesAssessment } from './diabetesAssessment';
import { doctorConsultation } from './doctorConsultation';
import { family } from './family';
import { namesAnotherUser } from './foreignUser';
import { healthMart } from './healthMart';
import { homeDashboard } from './homeDashboard';
import { flowCookie, identityProvider } from './identityProvider';
import { leadGeneration } from './leadGeneration';
import { lifeCard } from './lifeCard';
import { meeting } from './meeting';
import { notificationService } from './notificationService';
import { onboarding } from './onboarding';
import { policyService } from './policyService';
import { productService } from './productService';
import { profileService } from './profileService';
import { ramadan } from './ramadan';
import { ratingService } from './ratingService';
import { olderRegistration, securityService } from './securityService';
import { supportService } from './supportService';
import { surveyVendor } from './surveyVendor';
import { attachTelemedicine, telemedicine } from './telemedicine';
import { userActivity } from './userActivity';
import { webPages } from './webPages';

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

/** The first folders of the paths that answer with data. */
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
