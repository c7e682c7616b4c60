/*
 * Checks the daily health assessment on the home tab: leaving it halfway and continuing, and
 * repeating an answer whose save failed. The first journey runs in Bangla and the second in
 * English, and both are judged by the requests to one address and by what the home card shows
 * afterwards.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { signedInStore } from '../../sandbox/sessions';
import { closeBrowser, journey } from '../support/browser';
import { back, failOnce, homeLoaded, press, see, seeStored, sent, tab, untilHandled } from '../support/steps';

after(closeBrowser);

const SAVE = '/daily-assessment/v1/save';

test('an assessment that was left in Bangla is continued from the home tab and ends with a doctor', () =>
  journey(
    async (page, sandbox) => {
      const card = page.getByRole('button', { name: /আজ কেমন বোধ করছেন/ }).first();
      await card.click();
      await press(page, 'ভালো');
      await press(page, '৫-৬ ঘন্টা');
      await see(page, 'আপনার কি ঘুম আসতে সমস্যা হচ্ছে?');
      // Closing halfway asks for confirmation, and the last button of the dialog is the one that
      // leaves. This also saves the answers given so far.
      await press(page, 'বন্ধ করুন');
      await page.getByRole('dialog').getByRole('button').last().click();

      await page.getByRole('button', { name: /আজ কেমন বোধ করছেন.*চালিয়ে যান/ }).click();
      // Continuing must open the question that was left, not the first one.
      await see(page, 'আপনার কি ঘুম আসতে সমস্যা হচ্ছে?');
      await press(page, 'হ্যাঁ');
      await press(page, '৭-৮ ঘন্টা');
      await see(page, 'আজকের স্বাস্থ্য মূল্যায়ন করার জন্য আপনাকে ধন্যবাদ');
      await press(page, 'ভিডিও কল');
      await page.getByRole('dialog').waitFor();

      // Exactly two saves are allowed, one on leaving and one on completion. Single answers and
      // the video call at the end must not add another.
      const [left, completed, ...more] = (await sent(sandbox, SAVE)).map(({ body }) => body);
      assert.equal(more.length, 0);
      const { feel, lastNightSleep, status, stage } = left ?? {};
      // The answers were picked in Bangla but are stored in English: ভালো as Good and ৫-৬ ঘন্টা as
      // 5-6 hours.
      assert.deepEqual(
        { feel, lastNightSleep, status, stage },
        {
          feel: 'Good',
          lastNightSleep: '5-6 hours',
          status: 'In Progress',
          stage: '67%',
        },
      );
      assert.ok(completed?.id);
      assert.equal(completed?.averageSleepTime, '7-8 hours');
      assert.equal(completed?.status, 'Completed');
    },
    { store: { ...signedInStore('rahim.khan@example.test'), locale: 'bd' } },
  ));

test('a good result that failed to save is saved by answering again, and is done for today', () =>
  journey(
    async (page, sandbox) => {
      const card = page.getByRole('button', { name: /How do you feel today/ }).first();
      await card.click();
      await press(page, 'Good');
      await press(page, 'Skip');
      await see(page, 'Have you been exercising?');
      await failOnce(sandbox, 'POST', SAVE);
      // The last answer triggers the save. After the failure the question stays open, so the same
      // answer can be given again.
      await untilHandled(page, SAVE, () => press(page, 'No'));
      await press(page, 'No');
      await see(page, "Thank you for taking today's health assessment");
      await seeStored(page, '@suggestionModal', 'true');
      await back(page);
      await tab(page, 'Home').waitFor();
      // Without this wait the card could be missing merely because the home tab had not loaded
      // yet.
      await homeLoaded(page);
      await card.waitFor({ state: 'detached' });
    },
    { store: signedInStore('rahim.khan@example.test') },
  ));
