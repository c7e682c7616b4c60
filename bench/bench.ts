// Kestrel beside a blank app of the same stack: `npm run bench` builds both and measures them in turns.
import { execSync } from 'node:child_process';
import { readdirSync, statSync } from 'node:fs';
import type { Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { resolve } from 'node:path';
import { type Browser, chromium } from 'playwright-core';
import { chromiumPath } from '../e2e/browser';
import { startSandbox } from '../sandbox/server';

const STARTS = 15;
const apps = {
  blank: { folder: 'bench/blank', firstScreen: 'text=Blank' },
  kestrel: { folder: '.', firstScreen: 'img[alt=Kestrel]' },
};
type App = keyof typeof apps;
const names = Object.keys(apps) as App[];
const buildOf = (app: App, platform: string) => `.expo/bench/${app}-${platform}`;

function build(app: App, platform: string) {
  const folder = resolve(buildOf(app, platform));
  execSync(`expo export --platform ${platform} --output-dir ${folder}`, {
    cwd: apps[app].folder,
    stdio: ['ignore', 'ignore', 'inherit'],
  });
}

const sizeOf = (folder: string) =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .map((path) => statSync(`${folder}/${path}`))
    .reduce((sum, file) => sum + (file.isFile() ? file.size : 0), 0);

/** A phone-like processor opens the app for the first time: milliseconds to the first screen, and bytes of code until then. */
async function start(browser: Browser, app: App, server: Server) {
  const page = await browser.newPage({ viewport: { width: 360, height: 740 } });
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  await page.goto(`http://localhost:${(server.address() as AddressInfo).port}`, { waitUntil: 'commit' });
  await page.locator(apps[app].firstScreen).waitFor();
  const measured = await page.evaluate(() => ({
    ms: performance.getEntriesByName('first-contentful-paint')[0]?.startTime ?? performance.now(),
    code: performance
      .getEntriesByType('resource')
      .filter(({ name }) => name.endsWith('.js'))
      .reduce((sum, file) => sum + (file as PerformanceResourceTiming).decodedBodySize, 0),
  }));
  await page.close();
  return measured;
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
    for (const app of names) starts[app].push(await start(browser, app, servers[app]));
  await browser.close();
  for (const app of names) servers[app].close();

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
}
main();
