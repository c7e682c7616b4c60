import { existsSync } from 'node:fs';
import type { AddressInfo } from 'node:net';
import { basename } from 'node:path';
import { type Browser, chromium, type Page } from 'playwright-core';
import { startSandbox } from '../sandbox/server';

/** Undefined where only Playwright's own download can serve, which it finds by itself. */
export function chromiumPath() {
  const { CHROMIUM_PATH, PATH = '' } = process.env;
  const names = ['chromium', 'chromium-browser', 'google-chrome'];
  const inPath = PATH.split(':').flatMap((folder) => names.map((name) => `${folder}/${name}`));
  const forMac = '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome';
  return CHROMIUM_PATH ?? [...inPath, forMac].find(existsSync);
}

let browser: Browser | undefined;

type Phone = {
  width?: number;
  height?: number;
  /** What the phone holds at its start; secure entries begin with "secure:". */
  store?: Record<string, string>;
  /** The address of a running development server, whose calls then go to this journey's own sandbox. */
  at?: string;
};

/**
 * One sandbox and one fresh phone for each journey; the browser is shared by the journeys of a file.
 * A machine under load may hold up a page for longer than the patience for it: in CI a journey gets a second try.
 */
export async function journey(...way: Parameters<typeof walkOnce>) {
  try {
    await walkOnce(...way);
  } catch (failure) {
    if (!process.env.CI) throw failure;
    console.log('A second try, after:', failure instanceof Error ? failure.message : '');
    await walkOnce(...way);
  }
}

async function walkOnce(
  walk: (page: Page, at: string) => Promise<void>,
  { width = 360, height = 740, store = {}, at: app }: Phone = {},
) {
  const server = await startSandbox(0, process.env.BROWSER_BUILD);
  const at = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  await fetch(`${at}/sandbox/reset`, { method: 'POST' });
  // The sandbox serves the built app itself; beside a development server its pages are of another origin.
  const args = app ? ['--disable-web-security', '--disable-site-isolation-trials'] : [];
  browser ??= await chromium.launch({ executablePath: chromiumPath(), args });
  const context = await browser.newContext({ viewport: { width, height }, timezoneId: 'Asia/Dhaka' });
  const page = await context.newPage();
  const troubles: string[] = [];
  page.on('pageerror', ({ message }) => troubles.push(message));
  page.on(
    'console',
    (message) => message.type() === 'error' && troubles.push(`${message.text()} ${message.location().url}`),
  );
  page.setDefaultTimeout(20_000); // the machine may be busy with other checks
  try {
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
    await page.goto(app ?? at);
    await walk(page, at);
  } catch (failure) {
    console.log([...troubles, `The screen at that moment: ${await picture(page)}`].join('\n'));
    throw failure;
  } finally {
    await context.close();
    server.closeAllConnections();
    server.close();
  }
}

let pictures = 0;

async function picture(page: Page) {
  const path = `.expo/journeys/${basename(process.argv[1] ?? '', '.test.ts')}-${++pictures}.png`;
  await page.screenshot({ path });
  return path;
}

/** For what follows a moment after the screen has changed, as stored entries do: repeats the check until it holds. */
export async function eventually<Result>(check: () => Promise<Result>): Promise<Result> {
  const end = Date.now() + 20_000;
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
