import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import type { Page } from 'playwright-core';
import { signedInStore } from '../../sandbox/sessions';
import { closeBrowser, eventually, journey } from '../support/browser';
import {
  button,
  choose,
  failOnce,
  openPage,
  press,
  see,
  seeCount,
  seeNo,
  seeStored,
  sent,
  settled,
  stubResponse,
} from '../support/steps';

after(closeBrowser);

const reminders = async (page: Page, event: 'sehri' | 'ifatri') =>
  (await page.evaluate(() => window.phone.notifications()))
    .filter(({ id }) => id.startsWith(event))
    .map(({ id }) => id);

test('the cards of the home tab follow the preferences, and can be hidden', () =>
  journey(
    async (page) => {
      await button(page, /^Sehri & Iftar Timing Iftar|^Sehri & Iftar Timing Sehri/).waitFor({ state: 'attached' });
      await seeNo(button(page, /Start counting|Next Prayer in Dhaka/));

      await openPage(page, 'Preferences');
      for (const name of ['Prayer timing', 'Tasbih counter']) {
        await page.getByRole('switch', { name }).click();
        await page.getByRole('switch', { name, checked: true }).waitFor();
      }
      await press(page, 'Back');
      await button(page, /Next Prayer in Dhaka (Fajr|Dhuhr|Asr|Maghrib|Isha) - \d+:\d\d [ap]m/).waitFor();
      await press(page, 'Hide: Sehri & Iftar Timing');
      await press(page, 'Proceed');
      await button(page, /^Sehri/).waitFor({ state: 'detached' });
      await button(page, /Start counting/).click();
      await see(page, 'Accurately count, customize, and track your Dzikr at your convenience.');
    },
    { store: signedInStore('rahim.khan@example.test') },
  ));

test('reminders follow the region, the chosen times and the switch', () =>
  journey(
    async (page, sandbox) => {
      await page.getByRole('button', { name: /^Sehri & Iftar Timing/ }).click();
      await press(page, 'Continue');
      await see(page, 'Today');
      await see(page, '10th Ramadan');
      await settled(page);
      const [click] = await sent(sandbox, '/user-activity/v1/user-clicks/');
      assert.deepEqual(click?.body, { id: 7, feature: 'ramadan_activity', service: 'health' });

      await page.getByRole('switch').click();
      const inDhaka = await eventually(async () => {
        const ids = await reminders(page, 'sehri');
        assert.ok(ids.length === 20 || ids.length === 21); // today's may have passed
        return ids;
      });

      await page.getByRole('button', { name: /^Sehri Reminder/ }).click();
      await page.getByRole('checkbox', { name: 'At exact time' }).click();
      await press(page, 'Save');
      await see(page, 'Please select at least 1 option.');
      await page.getByRole('checkbox', { name: '30 min before' }).click();
      await page.getByRole('checkbox', { name: '10 min before' }).click();
      await press(page, 'Save');
      await see(page, 'Your Sehri reminder has been saved.');
      await page.getByRole('button', { name: 'Sehri Reminder, 30 min before, 10 min before' }).waitFor();
      const early = await eventually(async () => {
        const ids = await reminders(page, 'sehri');
        assert.ok(ids.length >= 40 && ids.every((id) => id.endsWith('min before')));
        return ids;
      });

      await choose(page, /^Dhaka/, 'Sylhet');
      await eventually(async () => {
        const ids = await reminders(page, 'sehri');
        assert.ok(ids.length >= 40 && !ids.some((id) => early.includes(id)));
      });
      await seeStored(page, '@region', 'Sylhet');

      // A restart needs no server to schedule them again, and a save without the timetable keeps them.
      await stubResponse(sandbox, { method: 'GET', path: '/ramadan-service/v1/timings', spoil: 'error' });
      await page.reload();
      await openPage(page, 'sehriiftarScreen');
      await see(page, 'This could not be loaded');
      await page.getByRole('button', { name: /^Iftar Reminder/ }).click();
      await press(page, 'Save');
      await see(page, 'Your Iftar reminder has been saved.');
      await settled(page);
      assert.equal(await page.evaluate(() => window.phone.notifications().length > 50), true);

      await stubResponse(sandbox, {
        method: 'GET',
        path: '/ramadan-service/v1/timings',
        spoil: 'nullLeaves',
        keep: ['sehriTime', 'iftarTime'],
      });
      await press(page, 'Try again');
      await see(page, 'Today');
      await seeNo(page.getByText(/null|undefined|NaN|Invalid Date/));

      await press(page, 'Close');
      await page.evaluate((id) => window.phone.press(id), (await reminders(page, 'ifatri'))[0] ?? '');
      await page.getByRole('switch', { name: 'Sehri & Iftar reminders', checked: true }).click();
      await eventually(async () => assert.deepEqual(await reminders(page, 'sehri'), []));
      assert.ok(inDhaka.every((id) => id.endsWith('At exact time')));
    },
    { store: signedInStore('rahim.uddin@example.test') },
  ));

test("one day's prayer times are never shown under another day", () =>
  journey(
    async (page, sandbox) => {
      const prayers = page.getByText(/^(Fajr|Dhuhr|Asr|Maghrib|Isha)$/);
      await openPage(page, 'ViewingPrayerTiming');
      await see(page, 'Fajr');
      await seeCount(prayers, 5);
      await page.getByText(/^(Fajr|Dhuhr|Asr|Maghrib|Isha) Prayer \(Next\)$/).waitFor();
      await settled(page);
      await failOnce(sandbox, 'GET', '*/prayers/*');
      await press(page, 'Later');
      await see(page, 'This could not be loaded');
      await seeNo(prayers);
      await press(page, 'Try again');
      await see(page, 'Fajr');
    },
    { store: signedInStore('amina@example.test') },
  ));

test('a first visit to the timetable that is not saved says so, and can be repeated', () =>
  journey(
    async (page, sandbox) => {
      await openPage(page, 'sehriiftarScreen');
      await failOnce(sandbox, 'POST', '/user-activity/v1/save');
      await press(page, 'Continue');
      await see(page, 'This could not be saved. Please try again.');
      await press(page, 'Continue');
      await page.getByRole('switch').waitFor();
    },
    { store: signedInStore('rahim.uddin@example.test') },
  ));
