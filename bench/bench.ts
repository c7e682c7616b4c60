// Compares Kestrel with a blank app of the same stack: `npm run bench` builds both and measures them in turns.
import { execSync } from 'node:child_process';
import { readdirSync, statSync } from 'node:fs';
import type { Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { resolve } from 'node:path';
import { type Browser, chromium, type Page } from 'playwright-core';
import { chromiumPath } from '../e2e/support/browser';
import { press, stubResponse, tab, type } from '../e2e/support/steps';
import { hospitals } from '../sandbox/data/hospitals';
import { startSandbox } from '../sandbox/server';
import { signedInStore } from '../sandbox/sessions';

const STARTS = 15;
const folders = { blank: 'bench/blank', kestrel: '.' };
type App = keyof typeof folders;
const names = Object.keys(folders) as App[];
const buildOf = (app: App, platform: string) => `.expo/bench/${app}-${platform}`;

function build(app: App, platform: string) {
  const folder = resolve(buildOf(app, platform));
  execSync(`expo export --platform ${platform} --output-dir ${folder}`, {
    cwd: folders[app],
    stdio: ['ignore', 'ignore', 'inherit'],
  });
}

const sizeOf = (folder: string) =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .map((path) => statSync(`${folder}/${path}`))
    .reduce((sum, file) => sum + (file.isFile() ? file.size : 0), 0);

const urlOf = (server: Server) => `http://localhost:${(server.address() as AddressInfo).port}`;

async function openPage(browser: Browser, server: Server, store: Record<string, string> = {}) {
  const page = await browser.newPage({ viewport: { width: 360, height: 740 } });
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: 4 }); // a phone-like processor
  await page.addInitScript((entries) => Object.assign(localStorage, entries), store);
  await page.goto(urlOf(server), { waitUntil: 'commit' });
  return page;
}

/** Milliseconds from a cold start to the first text or image, and the bytes of code loaded until then. */
async function start(browser: Browser, server: Server) {
  const page = await openPage(browser, server);
  const painted = await page.waitForFunction(() => performance.getEntriesByName('first-contentful-paint')[0]);
  const ms = await painted.evaluate((paint) => paint?.startTime ?? 0);
  const code = await page.evaluate(() =>
    performance
      .getEntriesByType('resource')
      .filter(({ name }) => name.endsWith('.js'))
      .reduce((sum, file) => sum + (file as PerformanceResourceTiming).decodedBodySize, 0),
  );
  await page.close();
  return { ms, code };
}

/** Milliseconds from navigating to a screen to its first frame, with its code loaded: every fifth screen, or `--all`. */
async function openScreens(browser: Browser, server: Server) {
  const page = await openPage(browser, server, signedInStore('rahim.khan@example.test'));
  await page.getByRole('tab').first().waitFor();
  const open = (route: string) =>
    page.evaluate(
      (name) =>
        new Promise<number>((done) => {
          const started = performance.now();
          new MutationObserver((_, observer) => {
            observer.disconnect();
            requestAnimationFrame(() => setTimeout(() => done(performance.now() - started)));
          }).observe(document.body, { subtree: true, childList: true });
          setTimeout(done, 2000, 0); // nothing to render: the screen redirected at once
          window.phone.open?.(name);
        }),
      route,
    );
  const opened: { route: string; ms: number }[] = [];
  const routes = await page.evaluate(() => window.phone.routes?.() ?? []);
  const step = process.argv.includes('--all') ? 1 : 5;
  for (const route of routes.filter(
    (name, index) => index % step === 0 && !['dashboard', 'AppLaunch'].includes(name),
  )) {
    await visit(route); // fetches the code
    opened.push({ route, ms: await visit(route) });
  }
  await page.close();
  return opened.sort((a, b) => b.ms - a.ms);

  async function visit(route: string) {
    const ms = await open(route);
    await page.waitForTimeout(500);
    await open('dashboard');
    await page.waitForTimeout(300);
    return ms;
  }
}

/** Waits until no request has begun or ended for a second. */
async function quiet(page: Page) {
  const count = () => page.evaluate(() => performance.getEntriesByType('resource').length);
  for (let before = -1; before !== (await count()); await page.waitForTimeout(1000)) before = await count();
}

/** Calls to the servers, and the bytes of their responses, from the login page to a loaded home tab. */
async function logIn(browser: Browser, server: Server) {
  const store = { '@isAppIntroDone': 'true', isPromoBanner: 'true', 'secure:@bioskip': 'true' };
  const page = await openPage(browser, server, store);
  await type(page, 'Username (Email)', 'rahim.khan@example.test');
  await press(page, 'Log In');
  await type(page, 'Password', 'Dhaka2024x');
  await press(page, 'Submit');
  await page.getByRole('radio', { name: '(SMS)' }).click();
  await press(page, 'Send OTP');
  await type(page, 'Verification code', '123456');
  await tab(page, 'Home').waitFor();
  await quiet(page);
  const sizes = await page.evaluate(() =>
    (performance.getEntriesByType('resource') as PerformanceResourceTiming[])
      .filter(({ initiatorType }) => ['fetch', 'xmlhttprequest'].includes(initiatorType))
      .map(({ decodedBodySize }) => decodedBodySize),
  );
  await page.close();
  return { calls: sizes.length, bytes: sizes.reduce((sum, size) => sum + size, 0) };
}

/** Milliseconds from navigating to a list of this many hospitals to the first frame with its rows. */
async function openHospitals(browser: Browser, server: Server, count: number) {
  const body = Array.from({ length: count }, (_, id) => ({ ...hospitals[0], id, hospitalName: `Hospital ${id}` }));
  await stubResponse(urlOf(server), { method: 'GET', path: '/life-card/v1/visited-hospitals/*', status: 200, body });
  const page = await openPage(browser, server, signedInStore('rahim.khan@example.test'));
  await tab(page, 'Home').waitFor();
  const times: number[] = [];
  for (let turn = 0; turn < 5; turn++) {
    await quiet(page);
    const ms = await page.evaluate(
      () =>
        new Promise<number>((done) => {
          const started = performance.now();
          new MutationObserver((_, observer) => {
            if (!document.querySelector('[role=radio]')) return;
            observer.disconnect();
            requestAnimationFrame(() => setTimeout(() => done(performance.now() - started)));
          }).observe(document.body, { subtree: true, childList: true });
          window.phone.open?.('SelectHospital');
        }),
    );
    times.push(ms);
    await page.evaluate(() => window.phone.open?.('dashboard'));
  }
  await page.close();
  return median(times);
}

const median = (values: number[]) => values.sort((a, b) => a - b)[values.length >> 1] ?? 0;

async function main() {
  for (const app of names) for (const platform of ['web', 'android']) build(app, platform);
  const browser = await chromium.launch({ executablePath: chromiumPath() });
  const servers = {
    blank: await startSandbox(0, buildOf('blank', 'web')),
    kestrel: await startSandbox(0, buildOf('kestrel', 'web')),
  };
  const starts = { blank: [], kestrel: [] } as Record<App, { ms: number; code: number }[]>;
  for (let turn = 0; turn < STARTS; turn++)
    for (const app of names) starts[app].push(await start(browser, servers[app]));
  const rows = [
    { what: 'start to first screen, ms', of: (app: App) => median(starts[app].map(({ ms }) => ms)), most: 1.5 },
    { what: 'start-up bundle, kB', of: (app: App) => median(starts[app].map(({ code }) => code)) / 1000, most: 1.5 },
    { what: 'size for Android, kB', of: (app: App) => sizeOf(buildOf(app, 'android')) / 1000, most: Infinity },
  ];
  console.log('                            blank  Kestrel    ratio');
  for (const { what, of, most } of rows) {
    const ratio = of('kestrel') / of('blank');
    const columns = [of('blank').toFixed(), of('kestrel').toFixed(), ratio.toFixed(2)].map((text) => text.padStart(9));
    console.log(`${what.padEnd(24)}${columns.join('')}${most < Infinity ? `  (at most ${most})` : ''}`);
    if (ratio > most) process.exitCode = 1;
  }
  const screens = await openScreens(browser, servers.kestrel);
  console.log(
    `opening a screen: ${median(screens.map(({ ms }) => ms)).toFixed()} ms, of ${screens.length}; the slowest:`,
  );
  for (const { route, ms } of screens.slice(0, 5)) console.log(`  ${route.padEnd(32)}${ms.toFixed().padStart(5)} ms`);
  const { calls, bytes } = await logIn(browser, servers.kestrel);
  console.log(`from a login to Home: ${calls} calls, ${(bytes / 1000).toFixed()} kB`);
  const few = await openHospitals(browser, servers.kestrel, 10);
  const many = await openHospitals(browser, servers.kestrel, 1000);
  console.log(
    `opening 10 and 1,000 hospitals: ${few.toFixed()} and ${many.toFixed()} ms, ratio ${(many / few).toFixed(2)}`,
  );
  await browser.close();
  for (const app of names) servers[app].close();
}
main();
