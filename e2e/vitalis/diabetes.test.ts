/*
 * Runs the diabetes risk test for the user in English and for a relative in Bangla, from the
 * person picker to the saved score. Both journeys enter through the same helper, answer the
 * questions in the order in which they appear, and then compare the profile change and the risk
 * record that reached the sandbox.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import dayjs from 'dayjs';
import type { Page } from 'playwright-core';
import { DAY_FIRST } from '@/base/dates';
import { signedInStore } from '../../sandbox/sessions';
import { closeBrowser, journey } from '../support/browser';
import { button, failOnce, openPage, press, see, sent, type, untilHandled } from '../support/steps';

after(closeBrowser);

/** Starts at the person picker, once the home tab has loaded. */
async function start(page: Page, person: RegExp) {
  await openPage(page, 'SelectMember', { prevRoute: 'dashboard', tabName: 'Home' });
  // The last match is taken because the name can also occur on a page that remains beneath the
  // picker.
  await page.getByRole('button', { name: person }).last().click();
}

test("the user's result is saved and listed in the health results, and the date of birth goes to the profile", () =>
  journey(
    async (page, sandbox) => {
      await start(page, /Myself/);
      // The format is right, but February has no 31st, so the date must be checked against the
      // calendar.
      await type(page, 'Date of Birth', '31/02/1980');
      await press(page, 'Next');
      await see(page, 'Please enter a valid date of birth.');
      // The date is counted back from today, so the age is 50 on whatever day the test runs and
      // its points in the score stay the same.
      const birthday = dayjs().subtract(50, 'year').format(DAY_FIRST);
      await type(page, 'Date of Birth', birthday);
      await page.getByRole('checkbox', { name: 'Save to Profile' }).click();
      await press(page, 'Next');
      await see(page, 'What is your gender?');
      // The answers follow the order of the questions, so a question that is added or moved shifts
      // all those after it.
      for (const answer of ['Male', 'Other', 'No', 'No', 'Yes', 'No', 'Not every day', 'No']) await press(page, answer);

      await type(page, 'Waist measurement (inch)', '41.5');
      await failOnce(sandbox, 'POST', '/diabetic-service/*');
      await untilHandled(page, '/diabetic-service/', () => press(page, 'Submit'));
      await press(page, 'Submit');
      await see(page, 'You have high Risk');
      await press(page, 'Go to Home');

      // Reading the profile uses addresses with the same beginning, so the change is picked out by
      // its method.
      const saved = (await sent(sandbox, '/profile-service/')).find(({ method }) => method === 'PUT');
      assert.deepEqual(saved?.body, { payload: birthday });
      const records = await sent(sandbox, '/diabetic-service/v1/', 'POST');
      // The first Submit failed and the second went through, and both requests are kept by the
      // sandbox.
      assert.equal(records.length, 2);
      // 4 for the age, 3 for a man, 2 for the medicine, 1 for the food, 2 for the exercise, 4 for the waist
      assert.equal(records[1]?.body.riskScore, '16');
      // The result page contains the words high Risk as well. It has to be gone before High can be
      // taken as coming from the list of results.
      await page.getByRole('button', { name: 'Go to Home' }).waitFor({ state: 'detached' });
      await see(page, 'High');
    },
    { store: signedInStore('karim@example.test') },
  ));

test("a family member's test refers to him and leaves the user's results unchanged", () =>
  journey(
    async (page, sandbox) => {
      await start(page, /Zayan Khan/);
      // The relative's birth date is already filled in, so Next is enough here.
      await press(page, 'পরবর্তী');
      await page.getByRole('checkbox').last().click();
      await press(page, 'পুরুষ');
      await see(page, 'তাদের জন্ম কোথায়?');
      for (const answer of ['বাংলাদেশ', 'না', 'না', 'না', 'না', 'প্রতিদিন', 'হ্যাঁ']) await press(page, answer);
      // The waist is typed in Bangla digits and must be sent as 29 in Western ones.
      await type(page, 'কোমরের পরিমাপ (ইঞ্চি)', '২৯');
      await press(page, 'জমা দিন');
      await see(page, 'তার ঝুঁকি কম');
      await press(page, 'বন্ধ করুন');
      await press(page, 'এগিয়ে যান');
      await button(page, /Zayan Khan/).waitFor();

      const gender = (await sent(sandbox, '/profile-service/')).find(({ method }) => method === 'PUT');
      // The change names the relative by id 102, which keeps it apart from the user's own profile,
      // and it holds nothing but the gender.
      assert.deepEqual(gender?.body, { id: 102, gender: 'Male' });
      const [record] = await sent(sandbox, '/diabetic-service/v1/', 'POST');
      const { associateId, waistMeasurement, placeOfBirth, isSmoker } = record?.body ?? {};
      // The bodies hold fixed values whatever the language of the page, so the Bangla answer না
      // arrives as false.
      assert.deepEqual(
        { associateId, waistMeasurement, placeOfBirth, isSmoker },
        { associateId: 102, waistMeasurement: '29', placeOfBirth: 'Zerodavoze', isSmoker: false },
      );
    },
    { store: { ...signedInStore('rahim.khan@example.test'), locale: 'bd' } },
  ));
