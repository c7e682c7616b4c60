import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { signedInStore } from '../../sandbox/sessions';
import type { Spoiling } from '../../sandbox/spoil';
import { journey } from './browser';
import { leadsOn, onEachTab, routeParams, walkRoutes } from './everyRoute';
import { sent, stubResponse, tab } from './steps';

const store = signedInStore('rahim.khan@example.test');

/** The routes that send requests, as found by the first walk in a file. */
let asking: Set<string> | undefined;

/** One journey for each kind of malformed response: the app's start, then every route that sends a request. */
export function testSpoiled(ways: Record<string, Spoiling>) {
  for (const [name, way] of Object.entries(ways))
    test(`no screen crashes or shows a raw value when servers respond with ${name}`, () =>
      journey(
        async (page, sandbox) => {
          const spoil = () => stubResponse(sandbox, { method: '*', path: '*', ...way });
          const found = new Set<string>();
          let requests = 0;
          let isSpoiled = false;
          const troubles = await walkRoutes(page, sandbox, {
            params: routeParams,
            leadsOn,
            only: (route) => asking?.has(route) ?? true,
            async before() {
              if (!isSpoiled) await spoil();
              isSpoiled = true;
              requests = await countRequests(sandbox);
            },
            async check(route) {
              if ((await countRequests(sandbox)) > requests) found.add(route);
              await checkWithTabs(page);
            },
          });
          assert.deepEqual(troubles, []);
          assert.ok(found.has('PolicyDashboard'), 'the walk notices which routes ask a server');
          asking ??= found;

          await checkStart(page);
          // With a valid profile, the home tab goes on to request its sections.
          await stubResponse(sandbox, { method: 'GET', path: '/profile-service/v1/user-profile/version3_*002' });
          await checkStart(page);
        },
        { store },
      ));
}

const countRequests = async (sandbox: string) => (await sent(sandbox)).filter(({ path }) => !isFile(path)).length;
const isFile = (path: string) => /^\/(_expo|assets)\//.test(path);

async function checkStart(page: Page) {
  await page.evaluate(() => localStorage.setItem('locale', 'en'));
  await page.reload();
  await tab(page, 'Home').waitFor();
  await checkWithTabs(page);
}

const checkWithTabs = (page: Page) => onEachTab(page, () => checkWords(page));

async function checkWords(page: Page) {
  const words = await page.evaluate(() => [
    // biome-ignore lint/performance/useDomNodeTextContent: covered pages stay in the document, and their text too
    ...document.body.innerText.split('\n'),
    ...[...document.querySelectorAll('[aria-label], input')]
      .filter((control) => control.checkVisibility())
      .flatMap((control) => [control.ariaLabel ?? '', (control as HTMLInputElement).value ?? '']),
  ]);
  assert.deepEqual(
    words.filter((line) => /NaN|\bnull\b|undefined|Infinity|Invalid Date|\[object /.test(line)),
    [],
  );
}
