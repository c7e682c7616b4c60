import assert from 'node:assert/strict';
import { existsSync } from 'node:fs';
import type { AddressInfo } from 'node:net';
import { basename } from 'node:path';
import { type Browser, chromium, type Page } from 'playwright-core';
import { startSandbox } from '../../sandbox/server';
import { instrument } from './instrument';

/** Undefined where only Playwright's own download can serve, which it finds by itself. */
export function chromiumPath() {
  const { CHROMIUM_PATH, PATH = '' } = process.env;
  // The headless shell comes first: it needs half the CPU time of a full browser.
  const names = ['chromium-headless-shell', 'chromium', 'chromium-browser', 'google-chrome'];
  const inPath = names.flatMap((name) => PATH.split(':').map((folder) => `${folder}/${name}`));
  const forMac = '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome';
  return CHROMIUM_PATH ?? [...inPath, forMac].find(existsSync);
}

/** Only a failing journey waits this long; a passing one on a machine with every core busy needs a good part of it. */
export const PATIENCE_MS = 30_000;

let browser: Browser | undefined;

type Phone = {
  width?: number;
  height?: number;
  /** The phone's initial storage; secure entries begin with "secure:". */
  store?: Record<string, string>;
  /** The URL of a running development server, whose calls then go to this journey's own sandbox. */
  at?: string;
  /** Only for a journey that tests the error boundary itself. */
  allowRenderFailure?: boolean;
};

/**
 * One sandbox and one fresh phone for each journey; the browser is shared by the journeys of a file.
 * Whatever its own checks say, a journey fails on an uncaught error, a failed render, a missing picture of the
 * sandbox or a request about another user.
 */
export async function journey(
  walk: (page: Page, at: string) => Promise<void>,
  { width = 360, height = 740, store = {}, at: app, allowRenderFailure = false }: Phone = {},
) {
  const server = await startSandbox(0, process.env.BROWSER_BUILD);
  const at = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  await fetch(`${at}/sandbox/reset`, { method: 'POST' });
  // The sandbox serves the built app itself; beside a development server its pages are of another origin.
  const args = app ? ['--disable-web-security', '--disable-site-isolation-trials'] : [];
  browser ??= await chromium.launch({ executablePath: chromiumPath(), args });
  const context = await browser.newContext({ viewport: { width, height }, timezoneId: 'Asia/Dhaka' });
  const page = await context.newPage();
  const { logged, faults } = watch(page, at, allowRenderFailure);
  page.setDefaultTimeout(PATIENCE_MS);
  try {
    await instrument(context);
    await context.addInitScript((entries) => {
      if (sessionStorage.getItem('seeded')) return;
      sessionStorage.setItem('seeded', '1');
      for (const [key, value] of Object.entries(entries)) localStorage.setItem(key, value);
    }, store);
    if (app) {
      await context.route('http://localhost:4400/**', (route) =>
        route.continue({ url: route.request().url().replace('http://localhost:4400', at) }),
      );
      await context.addInitScript((host) => {
        window.WebSocket = class extends WebSocket {
          constructor(url: string | URL, protocols?: string | string[]) {
            super(String(url).replace('localhost:4400', host), protocols);
          }
        };
      }, new URL(at).host);
    }
    await page.goto(app || at);
    await walk(page, at);
    assert.deepEqual(await faults(), []);
  } catch (failure) {
    console.log([...logged, ...(await faults()), `The screen at that moment: ${await picture(page)}`].join('\n'));
    throw failure;
  } finally {
    await context.close();
    server.closeAllConnections();
    server.close();
  }
}

/** Collects the page's console errors, and the faults that fail any journey. */
function watch(page: Page, sandbox: string, allowRenderFailure: boolean) {
  const logged: string[] = [];
  const found = new Set<string>();
  const refusals: Promise<unknown>[] = [];
  const refused = (method: string, path: string) => found.add(`Request about another user: ${method} ${path}`);

  page.on('pageerror', ({ message }) => found.add(`Uncaught error: ${message}`));
  page.on('console', (message) => {
    if (message.type() !== 'error') return;
    if (!allowRenderFailure && message.text().startsWith('Render failed')) found.add(message.text());
    else logged.push(`${message.text()} ${message.location().url}`);
  });
  // A reset clears the sandbox's log, so rejected requests are also recorded as they arrive.
  page.on('response', (response) => {
    const { pathname } = new URL(response.url());
    if (response.status() === 404 && pathname.startsWith('/pictures/')) found.add(`Missing picture: ${pathname}`);
    if (response.status() !== 403) return;
    const note = (body: string) =>
      body.includes('Forbidden: another user') && refused(response.request().method(), pathname);
    refusals.push(response.text().then(note, () => {})); // a reload drops the body; the log still has the request
  });

  async function faults() {
    await page.evaluate('0').catch(() => {}); // the page's earlier events arrive before this result
    await Promise.all(refusals);
    const response = await fetch(`${sandbox}/sandbox/requests`);
    const requests: { method: string; path: string; foreignUser?: boolean }[] = await response.json();
    for (const { method, path, foreignUser } of requests) if (foreignUser) refused(method, path);
    return [...found];
  }
  return { logged, faults };
}

let pictures = 0;

async function picture(page: Page) {
  const path = `.expo/journeys/${basename(process.argv[1] ?? '', '.test.ts')}-${++pictures}.png`;
  // A crashed page gives no screenshot, and that must not hide the journey's own failure.
  return page.screenshot({ path }).then(
    () => path,
    () => 'no picture',
  );
}

/** Repeats the check until it passes. For effects that follow shortly after the screen changes, such as storage writes. */
export async function eventually<Result>(check: () => Promise<Result>): Promise<Result> {
  const end = Date.now() + PATIENCE_MS;
  for (;;) {
    try {
      return await check();
    } catch (failure) {
      if (Date.now() > end) throw failure;
      await new Promise((resolve) => setTimeout(resolve, 50));
    }
  }
}

export const closeBrowser = () => browser?.close();
