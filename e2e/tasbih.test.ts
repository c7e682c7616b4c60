import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import type { Page } from 'playwright-core';
import { signedInStore } from '../sandbox/sessions';
import { closeBrowser, journey } from './browser';
import { back, failOnce, open, openPage, plan, press, see, sent, type } from './steps';

after(closeBrowser);

const counts = async (sandbox: string) =>
  (await sent(sandbox, '/ramadan-service/'))
    .filter(({ method }) => method === 'PUT')
    .map(({ body }) => body.dzikrCount ?? body.dzikrName);

async function openCounter(page: Page, name: RegExp) {
  await page.getByRole('tab').first().waitFor({ state: 'attached' });
  await open(page, 'TasbihCounterListView');
  await page.getByRole('button', { name }).click();
}

test('a counter is added, used, renamed and removed', () =>
  journey(
    async (page, sandbox) => {
      await openPage(page, 'TasbihCounterSplashScreen');
      await press(page, 'Continue');
      await press(page, 'Add Dzikr');
      await press(page, 'Save');
      await see(page, 'This field is required.');
      await type(page, 'Dzikr Name', 'Subhanallah 33');
      await see(page, 'Please enter letters only (A-Z, a-z).');
      await type(page, 'Dzikr Name', 'Subhanallah');
      await failOnce(sandbox, 'POST', '*/dzikr-card');
      await press(page, 'Save');
      await see(page, 'This could not be saved. Please try again.');
      await press(page, 'Save');
      await see(page, 'Your Dzikr has been saved.');

      await page.getByRole('button', { name: /^Subhanallah .*M 0$/ }).click();
      const circle = page.getByRole('button', { name: /Tap to count/ });
      for (let tap = 0; tap < 3; tap++) await circle.click();
      await circle.click({ delay: 700 }); // a resting hand
      await press(page, 'Count one less');
      await page.getByRole('button', { name: '2 Tap to count' }).waitFor();
      await press(page, 'Save');
      await see(page, 'Your Dzikr count has been saved.');

      await press(page, 'Edit Dzikr Count');
      await type(page, 'Dzikr Count', '০০১২৩');
      await press(page, 'Save');
      await page.getByRole('button', { name: '123 Tap to count' }).waitFor();

      await press(page, 'More');
      await press(page, 'Edit Dzikr Name');
      await type(page, 'Dzikr Name', 'Alhamdulillah');
      await press(page, 'Save');
      await page.getByRole('heading', { name: 'Alhamdulillah' }).waitFor();
      assert.deepEqual(await counts(sandbox), [2, '00123', 'Alhamdulillah']);

      await press(page, 'More');
      await press(page, 'Remove Dzikr');
      await press(page, 'Remove');
      await see(page, 'Your Dzikr has been removed.');
      await see(page, 'No Dzikrs have been added');
    },
    { store: signedInStore('rahim.uddin@example.test') },
  ));

test('no count is lost with the connection or the app; only who quits lets it go', () =>
  journey(
    async (page, sandbox) => {
      const circle = page.getByRole('button', { name: /গণনা করতে ট্যাপ করুন/ });
      const shows = (count: number) => page.getByRole('button', { name: `${count} গণনা করতে ট্যাপ করুন` }).waitFor();
      const count = (taps: number) =>
        circle.evaluate((button: HTMLElement, times) => {
          for (let tap = 0; tap < times; tap++) button.click();
        }, taps);
      await openCounter(page, /^Astaghfirullah/);
      await shows(1250);
      await count(100);
      await shows(1350);
      await page.evaluate(() => {
        window.phone.online(false);
        window.phone.online(true);
      });
      await openCounter(page, /^Astaghfirullah .*1250$/);
      await shows(1350);
      await count(1);
      await page.reload();
      await openCounter(page, /^Astaghfirullah .*1250$/);
      await shows(1351);

      // The request arrives, its answer does not.
      await plan(sandbox, { method: 'PUT', path: '*/dzikr-card', status: 504, body: {}, times: 1 });
      await press(page, 'সংরক্ষণ');
      await see(page, 'এটি সেভ করা যায়নি। অনুগ্রহ করে আবার চেষ্টা করুন।');
      await count(9);
      const leaveFor = async (dzikrCount: number) => {
        const body = { dzikrCards: [{ id: 3, dzikrName: 'Astaghfirullah', dzikrCount }] };
        await plan(sandbox, { method: 'GET', path: '*/dzikr-cards', status: 200, body });
        await back(page);
        await page.getByRole('button', { name: `Astaghfirullah ${dzikrCount}` }).click();
      };
      await leaveFor(1351);
      await shows(1360);
      await leaveFor(2000); // saved on another phone
      await shows(2000);
      await count(5);
      await page.getByRole('alert').waitFor({ state: 'detached' }); // it has a button of that name too
      await press(page, 'বন্ধ করুন');
      await page.getByRole('button', { name: /^এগি/ }).click();
      await openCounter(page, /^Astaghfirullah 2000$/);
      await shows(2000);
    },
    { store: { ...signedInStore('rahim.khan@example.test'), locale: 'bd' } },
  ));
