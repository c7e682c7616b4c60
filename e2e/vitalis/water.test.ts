/*
 * Checks the water tracker across several days and the introduction of the medicine reminder. Time
 * is moved with `setClock`, and the planned reminders are read from the simulated phone with
 * `expectReminders`. The water test is one long chain in which each stage relies on the glasses,
 * the schedule and the clock left by the one before, so its steps cannot be reordered.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import type { Page } from 'playwright-core';
import { signedInStore } from '../../sandbox/sessions';
import { closeBrowser, eventually, journey } from '../support/browser';
import {
  button,
  choose,
  homeLoaded,
  openPage,
  press,
  see,
  seeCount,
  sent,
  settled,
  sheetClosed,
} from '../support/steps';

after(closeBrowser);

/** In March 2026. */
async function setClock(page: Page, day: number, clock: string) {
  // The fixed offset makes the instant independent of the time zone of the machine. Day 9 at 10:00
  // becomes `2026-03-09T10:00:00+06:00`.
  await page.clock.setSystemTime(`2026-03-${`${day}`.padStart(2, '0')}T${clock}:00+06:00`);
  await page.evaluate(() => localStorage.removeItem('@IDLETIMESTAMP')); // the skipped days must not count as idle time
}

async function pickTime(page: Page, field: string, time: string) {
  await page.getByRole('button', { name: field }).click();
  // The last match is the picker opened most recently. Waiting for the sheet to close afterwards
  // keeps the next field from being pressed through it.
  await page.getByLabel('Select Time').last().fill(time);
  await press(page, 'Done');
  await sheetClosed(page);
}

/** The pending reminders begin with these. */
const expectReminders = (page: Page, day: number, clocks: string[]) =>
  eventually(async () => {
    const pending = await page.evaluate(() => window.phone.notifications().map(({ id, at }) => ({ id, at })));
    // Each id holds the reminder's position, the number planned for the day and the date. The
    // first of five on day 10 is `triggered:1toBeTriggered:5dateTime:2026-03-10 waterReminder`.
    // The day is not padded here, so it needs two digits.
    const expected = clocks.map((clock, index) => ({
      id: `triggered:${index + 1}toBeTriggered:${clocks.length}dateTime:2026-03-${day} waterReminder`,
      at: Date.parse(`2026-03-${day}T${clock}:00+06:00`),
    }));
    // With some clocks given, reminders beyond them are ignored. With none, 0 turns into
    // `undefined` and the whole list is compared, so an empty array demands that nothing is
    // pending; `slice(0, 0)` would match any list.
    assert.deepEqual(pending.slice(0, clocks.length || undefined), expected);
  });

test('glasses are counted by the day, and reminders go on from day to day', () =>
  journey(
    async (page, sandbox) => {
      const waterCard = page.getByRole('button', { name: /^Water Reminder & Tracker/ });
      const addGlass = page.getByRole('button', { name: 'Add a glass' });
      await homeLoaded(page);
      await setClock(page, 9, '10:00');
      await waterCard.click();
      await addGlass.click();
      await addGlass.click();
      // Two glasses of 250 ml, which the card on the previous page then shows against the goal of
      // 2000.
      await see(page, '500');
      await press(page, 'Back');
      await page.getByRole('button', { name: /^Water Reminder & Tracker.* 500 \/ 2000 ml/ }).waitFor();

      await setClock(page, 10, '13:30');
      await waterCard.click();
      // The date has changed, so counting starts again at 0. The 500 ml of the day before must
      // turn up in the history later on.
      await see(page, '0');
      await page.getByRole('switch', { name: 'Send me a reminder' }).click();
      await press(page, 'Save');
      await seeCount(page.getByText('This field is required.'), 2);
      await choose(page, /^Reminder Time Interval/, 'Every 2 hours');
      await pickTime(page, 'Start Time', '08:00');
      // Three end times for a start at 08:00 and an interval of two hours: 07:00 is before the
      // start, 09:00 is after it but only one hour later, and 22:00 is accepted.
      await pickTime(page, 'End Time', '07:00');
      await see(page, 'Ensure the end time is after the start time');
      await pickTime(page, 'End Time', '09:00');
      await press(page, 'Save');
      await see(page, 'End time should be greater than start time by the interval time.');
      await pickTime(page, 'End Time', '22:00');
      await press(page, 'Save');
      await see(page, 'Every 2 hour: 08:00 AM - 10:00 PM');
      // The slots run from 08:00 in steps of two hours. At 13:30 the first three are over, so
      // 14:00 is next, and the end time itself is included.
      await expectReminders(page, 10, ['14:00', '16:00', '18:00', '20:00', '22:00']);
      await settled(page);
      const [log] = await sent(sandbox, '/daily-assessment/v1/water-reminder-log/save');
      // The id differs from run to run, so it only has to exist, while the other fields are
      // compared exactly.
      const { uuId, ...logged } = log?.body ?? {};
      assert.ok(uuId);
      const times = { startTime: '08:00 AM', endtime: '10:00 PM' };
      assert.deepEqual(logged, { ...times, reminderInterval: 2, goalAccomplished: true });

      await page.getByRole('link', { name: 'View water intake history' }).click();
      await see(page, '09 Mar,2026');
      await press(page, 'Back');

      // All pending reminders fire in the background, which iOS does not report to the app.
      await page.evaluate(() => window.phone.background());
      await setClock(page, 20, '00:10');
      await page.evaluate(() => window.phone.notifications().forEach(({ id }) => void window.phone.deliver(id)));
      await settled(page);
      // Delivering the reminders in the background plans no new ones. They return only when the
      // app comes to the front, and at 00:10 all eight slots of the day are still ahead.
      await expectReminders(page, 20, []);
      await page.evaluate(() => window.phone.foreground());
      await expectReminders(page, 20, ['08:00', '10:00', '12:00', '14:00', '16:00', '18:00', '20:00', '22:00']);

      await setClock(page, 20, '13:30');
      await page.getByRole('link', { name: 'Edit' }).click();
      await choose(page, /^Reminder Time Interval, Every 2 Hours/, 'Every 3 hours');
      await press(page, 'Save');
      await see(page, 'Every 3 hour: 08:00 AM - 10:00 PM');
      // Steps of three hours from 08:00 give 11:00, 14:00, 17:00 and 20:00; the next would be
      // 23:00, after the end. At 13:30 three of them remain.
      await expectReminders(page, 20, ['14:00', '17:00', '20:00']);

      await page.getByRole('switch', { name: 'Send me a reminder' }).click();
      await expectReminders(page, 20, []);
    },
    { store: signedInStore('rahim.khan@example.test') },
  ));

test('the medicine reminder shows its introduction once', () =>
  journey(
    async (page) => {
      await openPage(page, 'MyHealth');
      // The locator is looked up again at each use, so it also finds the card after the page has
      // been opened a second time.
      const card = button(page, /^Medicine Reminder/);
      await card.click();
      await press(page, 'Continue');
      await press(page, 'Add Medicine');
      await press(page, 'Save');
      await see(page, 'Paracetamol 500 mg ');
      await press(page, 'Back');
      await press(page, 'Back');
      await press(page, 'Back');
      await openPage(page, 'MyHealth');
      await card.click();
      // Reached without a press on Continue, so the introduction was not repeated. The medicine
      // added before is not listed any more.
      await see(page, 'No medicine has been added');
    },
    { store: signedInStore('rahim.uddin@example.test') },
  ));
