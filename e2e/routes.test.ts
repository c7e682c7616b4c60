import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { signedInStore } from '../sandbox/sessions';
import { closeBrowser, journey } from './browser';

after(closeBrowser);

/** In the page: there are words, and no loader turns any more. */
function isDrawn() {
  const loaders = [...document.querySelectorAll('[role=progressbar]:not([aria-valuenow])')];
  // biome-ignore lint/performance/useDomNodeTextContent: covered pages stay in the document, and their text too
  return document.body.innerText.trim() !== '' && !loaders.some((loader) => loader.checkVisibility());
}

/** The launch page has a picture only, and a legal page is empty until it is told which text to show. */
const WITHOUT_WORDS = ['AppLaunch', 'TermsAndPrivacy'];

/** Links and messages open any route, and bring none of its parameters. */
for (const language of ['en', 'bd'])
  test(`every route can be opened from outside, in ${language}`, () =>
    journey(
      async (page, sandbox) => {
        page.setDefaultTimeout(10_000);
        const troubles: string[] = [];
        let route = '';
        page.on('pageerror', ({ message }) => troubles.push(`${route}: ${message}`));
        await page.getByRole('tab').first().waitFor();
        const routes = await page.evaluate(() => window.phone.routes?.() ?? []);
        for (route of routes.filter((name) => !WITHOUT_WORDS.includes(name))) {
          await page.evaluate((name) => window.phone.open?.(name), route);
          await page.waitForTimeout(100);
          await page.waitForFunction(isDrawn).catch(() => troubles.push(`${route}: ends in an empty page or a loader`));
          await page.evaluate(() => window.phone.open?.('dashboard'));
        }
        const sent: { method: string; path: string }[] = await (await fetch(`${sandbox}/sandbox/requests`)).json();
        for (const { method, path } of sent)
          if (/undefined|null|NaN|\/:|\/\/|.\/$/.test(path)) troubles.push(`asked for: ${method} ${path}`);
        assert.deepEqual(troubles, []);
      },
      { store: { ...signedInStore('rahim.khan@example.test'), locale: language } },
    ));
