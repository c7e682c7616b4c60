import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { closeBrowser, journey } from '../support/browser';
import { back, pauseClock } from '../support/steps';

after(closeBrowser);

/** What a blank app of the same stack loads, in bytes; `npm run bench` measures it again. */
const BLANK_APP = 723_000;

test('a fresh install shows the launch screen and loads little more code than a blank app', () =>
  journey(async (page) => {
    await page.clock.install();
    await pauseClock(page); // otherwise the app navigates on, and the next screen's code is counted
    // Not `performance.getEntriesByType`: under the installed clock it is always empty.
    const scripts = new Set<string>();
    page.on('request', (request) => request.url().endsWith('.js') && scripts.add(request.url()));
    await page.reload();
    await page.getByRole('img', { name: 'Kestrel' }).waitFor();
    const files = await Promise.all(
      [...scripts].map(async (name) => ({ name, bytes: (await (await fetch(name)).arrayBuffer()).byteLength })),
    );
    assert.notEqual(files.length, 0);
    const code = files.reduce((sum, { bytes }) => sum + bytes, 0);
    assert.ok(code < 1.5 * BLANK_APP, `start-up loads ${code} bytes: ${JSON.stringify(files, null, 1)}`);
  }));

test('the launch screen navigates on, also after a return to it', () =>
  journey(async (page) => {
    await page.clock.install();
    await page.reload();
    const firstQuestion = page.getByText('Which option applies to you?');
    await firstQuestion.waitFor();
    await pauseClock(page);
    await back(page);
    await firstQuestion.waitFor({ state: 'hidden' });
    await page.clock.resume();
    await firstQuestion.waitFor();
  }));
