import { existsSync } from 'node:fs';
import type { AddressInfo } from 'node:net';
import { type Browser, chromium, type Page } from 'playwright-core';
import { startSandbox } from '../sandbox/server';

export function chromiumPath() {
  const known = process.env.CHROMIUM_PATH;
  if (known) return known;
  const names = ['chromium', 'chromium-browser', 'google-chrome'];
  return (process.env.PATH ?? '')
    .split(':')
    .flatMap((folder) => names.map((name) => `${folder}/${name}`))
    .find(existsSync);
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

/** One sandbox and one fresh phone for each journey; the browser is shared by the journeys of a file. */
export async function journey(
  walk: (page: Page, at: string) => Promise<void>,
  { width = 360, height = 740, store = {}, at: app }: Phone = {},
) {
  const server = await startSandbox(0);
  const at = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  browser ??= await chromium.launch({ executablePath: chromiumPath() });
  const context = await browser.newContext({ viewport: { width, height }, timezoneId: 'Asia/Dhaka' });
  try {
    await context.addInitScript((entries) => {
      if (sessionStorage.getItem('seeded')) return;
      sessionStorage.setItem('seeded', '1');
      for (const [key, value] of Object.entries(entries)) localStorage.setItem(key, value);
    }, store);
    const page = await context.newPage();
    page.setDefaultTimeout(10_000);
    if (app)
      await context.route('http://localhost:4400/**', (route) =>
        route.continue({ url: route.request().url().replace('http://localhost:4400', at) }),
      );
    await page.goto(app ?? at);
    await walk(page, at);
  } finally {
    await context.close();
    server.closeAllConnections();
    server.close();
  }
}

export const closeBrowser = () => browser?.close();
