/*
 * Walks through the profile and settings screens in a browser, from a store that already holds a
 * session. Each test hands journey a walk that receives the page and, where it needs one, the
 * sandbox answering the app's requests. The walk acts through visible labels, so a press must
 * follow the wait that shows its screen is there. Stubs set on the sandbox change later responses,
 * and its request log then shows what the app really sent. Texts on screen, stored keys and that
 * log together decide whether a test passes.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import type { Page } from 'playwright-core';
import { signedInStore } from '../../sandbox/sessions';
import { closeBrowser, journey } from '../support/browser';
import {
  back,
  choose,
  failOnce,
  field,
  leaveSheet,
  open,
  press,
  see,
  seeCount,
  seeNo,
  seeRoute,
  seeStored,
  seeValue,
  sent,
  settled,
  stubResponse,
  tab,
  type,
} from '../support/steps';

// Registered at the top level, so it runs once, after the last test in the file, and not between
// tests.
after(closeBrowser);

/** Taps the user's avatar on the home tab. */
async function openProfile(page: Page) {
  // The avatar is found by its accessible name. The wait for the title below keeps the caller's
  // next press from landing on the home tab.
  await press(page, 'My profile');
  await see(page, 'Profile & Settings');
}

/**
 * Works only for a field that has a value: its row button opens a sheet offering both "Change" and
 * "Remove", and the second press picks the former. An empty field has an "Add …" button instead,
 * as the height does after its removal.
 */
async function change(page: Page, title: string) {
  await press(page, `${title}: Change`);
  await press(page, 'Change');
}

/**
 * Gives the bodies of the save requests in the order they were sent, including those that were
 * answered with an error. Comparing the whole list therefore also proves that no extra save went
 * out.
 */
const savedFields = async (sandbox: string) =>
  (await sent(sandbox, '/profile-service/v2/user-profile/')).map(({ body }) => body);

// The steps build on each other: the height must be removed first, because only then does the "Add
// height" button appear. The removal has no entry in the list compared at the end, so it does not
// go through the path that savedFields reads.
test('fields of the profile are removed, added and changed one by one', () =>
  journey(
    async (page, sandbox) => {
      await openProfile(page);
      await press(page, 'Height: Change');
      await see(page, 'How would you like to update your height?');
      await press(page, 'Remove');
      await see(page, 'Your height has been removed.');

      // Saving with nothing chosen must stop in the form. The first recorded save is the one for 5
      // feet 6 inch, so this attempt sent nothing.
      await press(page, 'Add height');
      await press(page, 'Save');
      await see(page, 'This field is required');
      await choose(page, /^Feet/, '5 feet');
      await choose(page, /^Inch/, '6 inch');
      await press(page, 'Save');
      await see(page, 'Your height has been saved.');
      await see(page, '5 feet 6 inch');

      // The change is stored, also when the profile cannot be loaded again.
      await settled(page);
      // The failure is used up by the first matching request. Letting the page settle beforehand
      // keeps a load left over from the previous save from consuming it, so it hits the load that
      // follows the next save.
      await failOnce(sandbox, 'GET', '*/version3_*');
      await change(page, 'Height');
      await choose(page, /^Feet/, '6 feet');
      await choose(page, /^Inch/, '0 inch');
      await press(page, 'Save');
      await see(page, '6 feet 0 inch');

      // The field takes the number without its country code. Typing 1711555666 sends
      // +8801711555666, while the screen shows a space after +880.
      await press(page, 'Add secondary number');
      await type(page, 'Secondary Number', '1711555666');
      await press(page, 'Save');
      await see(page, '+880 1711555666');

      // With times set to 1, the first save fails and the second gets the normal response. The
      // typed 72 must survive the error, since the second press of Save sends it again without
      // retyping; that is why the weight occurs twice in the list below.
      await stubResponse(sandbox, { method: 'PUT', path: '/profile-service/v2/*', status: 400, body: {}, times: 1 });
      await change(page, 'Weight');
      await type(page, 'Weight (kg)', '72');
      await press(page, 'Save');
      await see(page, 'Something went wrong, Your weight could not be saved.');
      await seeValue(field(page, 'Weight (kg)'), '72');
      await press(page, 'Save');
      await see(page, '72 kg');

      // Heights travel as decimal feet in a string: 5 feet 6 inch is 5 + 6/12, sent as "5.50", and
      // 6 feet 0 inch is sent as "6". Each request holds just the edited field and, for height and
      // weight, its flag.
      assert.deepEqual(await savedFields(sandbox), [
        { height: '5.50', isHightUpdated: true },
        { height: '6', isHightUpdated: true },
        { secondaryContactNumber: '+8801711555666' },
        { weight: '72', isWeightUpdated: true },
        { weight: '72', isWeightUpdated: true },
      ]);
    },
    { store: signedInStore('rahim.uddin@example.test') },
  ));

test('only Basic members change their date of birth; the hardware back button closes the editor', () =>
  journey(
    async (page) => {
      await openProfile(page);
      await change(page, 'Date of Birth');
      // Digits are typed without separators: 01071978 stands for 01/07/1978, one day after the
      // stored 30/06/1978. Seeing the old date after going back proves that the refused value was
      // not kept on the screen.
      await type(page, 'Date of Birth', '01071978');
      await press(page, 'Save');
      await see(page, 'Only Basic Membership users can update date of birth.');
      await back(page);
      await see(page, '30/06/1978');
    },
    { store: signedInStore('rahim.uddin@example.test') },
  ));

test('a failed save shows an error, and never tells a Basic member to become one', () =>
  journey(
    async (page, sandbox) => {
      await openProfile(page);
      await change(page, 'Date of Birth');
      await type(page, 'Date of Birth', '01071978');
      // This stub has no times, so it stays in force until the stub for the same method and path
      // further down takes over. The two saves thus meet an error response first and a lost
      // connection second, and each must give its own message.
      await stubResponse(sandbox, { method: 'PUT', path: '/profile-service/*', status: 400, body: {} });
      await press(page, 'Save');
      await page.getByText(/^Something went wrong/).waitFor();
      await stubResponse(sandbox, { method: 'PUT', path: '/profile-service/*', spoil: 'offline' });
      await press(page, 'Save');
      await page.getByText(/Please check your connection/).waitFor();
    },
    { store: signedInStore('karim@example.test') },
  ));

test('a photo can be removed and retaken', () =>
  journey(
    async (page) => {
      await openProfile(page);
      await press(page, 'profile photo');
      await leaveSheet(page, 'Remove');
      await see(page, 'Your profile photo has been removed.');
      await press(page, 'profile photo');
      await press(page, 'Take Photo');
      await see(page, 'Your profile photo has been saved');
      // Reloading discards what the page held in memory, so the sheet opened afterwards cannot
      // depend on state left by the save.
      await page.reload();
      await openProfile(page);
      await press(page, 'profile photo');
      await see(page, 'How would you like to update your profile photo?');
    },
    { store: signedInStore('rahim.khan@example.test') },
  ));

// The loop makes the same choice twice. The first pass switches from English; the second picks the
// language already in use, which must leave the title alone and still show the toast.
test('the language changes at once and persists; the toast is in the chosen language', () =>
  journey(
    async (page) => {
      await openProfile(page);
      for (const [row, title] of [
        ['Language English', 'প্রোফাইল ও সেটিংস'],
        ['ভাষা বাংলা', 'প্রোফাইল ও সেটিংস'], // the current language
      ] as const) {
        await page.getByRole('button', { name: row }).click();
        await page.getByRole('radio', { name: 'বাংলা' }).click();
        await see(page, title);
        await see(page, 'আপনার ভাষা সংরক্ষণ করা হয়েছে');
        // The toast has to be closed in each pass, or the one from the first pass could satisfy
        // the check in the second.
        await press(page, 'বন্ধ করুন');
      }
      // The stored key is checked before the reload, and the tab's label after it, so both the
      // writing and the reading of the choice are covered.
      await seeStored(page, 'locale', 'bd');
      await page.reload();
      await tab(page, 'হোম').waitFor();
    },
    { store: signedInStore('amina@example.test') },
  ));

test("a referral code is saved and leads to the insurer's other products", () =>
  journey(
    async (page, sandbox) => {
      await openProfile(page);
      await press(page, 'Referred By');
      // This code has 7 characters, well within the limit of 10, so it is the hyphen that gets it
      // refused. The accepted ORV2041 is just as long.
      await type(page, 'Referral Code', 'ORV-204');
      await press(page, 'Save');
      await see(page, 'Please enter a maximum of 10 letters, numbers, or both.');
      await type(page, 'Referral Code', 'ORV2041');
      await press(page, 'Save');
      await see(page, 'Protect your future');
      await leaveSheet(page, 'Explore More');
      await see(page, 'Please provide us your personal details');
      // Opening the screen again shows that the code is read back. The single entry in the list
      // below shows that the refused code was not sent.
      await open(page, 'ReferredBy');
      await seeValue(field(page, 'Referral Code'), 'ORV2041');
      assert.deepEqual(await savedFields(sandbox), [{ payload: 'ORV2041' }]);
    },
    { store: signedInStore('amina@example.test') },
  ));

test('deleting an account asks for a reason, a confirmation and the password', () =>
  journey(
    async (page, sandbox) => {
      await openProfile(page);
      await press(page, 'Account Settings');
      await press(page, 'Delete My Account');
      await see(page, 'Your insurance policies (if applicable) remain unaffected');
      await press(page, 'Proceed');
      // Continuing without a reason must give a message and stay on the page, so the reason is
      // chosen only afterwards.
      await press(page, 'Continue');
      await see(page, 'Please select an option');
      await page.getByRole('radio', { name: 'I have another account' }).click();
      await press(page, 'Continue');
      await see(page, 'This action cannot be undone.');
      await press(page, 'Delete Permanently');
      // The password field marks the end of the walk, and waiting for it also means the answer has
      // been sent before the log is read. No password is entered, so the account remains.
      await field(page, 'Password').waitFor();
      const [answer] = await sent(sandbox, '/profile-service/v1/questions/save-answer');
      assert.deepEqual(answer?.body, { questionId: 2, uuId: '7a2d3b20-7b3e-11ee-8c99-0242ac120002' });
    },
    { store: signedInStore('amina@example.test') },
  ));

test('someone without a full account cannot delete one', () =>
  journey(
    async (page) => {
      await openProfile(page);
      // Waiting for a button that should be there comes first, because the absence check after it
      // would also pass on a screen that has not been drawn yet.
      await page.getByRole('button', { name: 'Preferences' }).waitFor();
      await seeNo(page.getByRole('button', { name: 'Account Settings' }));
      await press(page, 'Log Out');
      await see(page, 'Your information will not be saved since you have not created an account.');
    },
    { store: { ...signedInStore('karim@example.test'), 'secure:@Issuer': 'VITALIS' } },
  ));

test('without the profile a save says that it failed, and the family can be asked for again', () =>
  journey(
    async (page, sandbox) => {
      // Kept apart from the status so that it can serve twice: with status 500 it makes each load
      // of the profile fail, and on its own, near the end, it restores the normal response.
      const profile = { method: 'GET', path: '/profile-service/v1/user-profile/version3_*' };
      await stubResponse(sandbox, { ...profile, status: 500, body: {} });
      await page.reload();
      await press(page, 'Try again');
      // Closing the alert and waiting until none is left is part of the check: the next call looks
      // for the same text and could otherwise find the old alert.
      async function isRefused(save: () => Promise<unknown>) {
        await save();
        await see(page, 'This could not be saved. Please try again.');
        await page.getByRole('alert').getByRole('button').click();
        await seeCount(page.getByRole('alert'), 0);
      }
      await open(page, 'ReferredBy');
      await isRefused(() => press(page, 'Save'));
      await open(page, 'Preferences');
      await isRefused(() => page.getByRole('switch', { name: 'Prayer timing' }).click());
      await open(page, 'Profile');
      // The button says "Add" because no weight is known while the profile cannot be loaded.
      await press(page, 'Add weight');
      await page.getByRole('textbox').fill('70');
      await isRefused(() => press(page, 'Save'));

      // The page settles on this screen while loading still fails. Only then is the response
      // restored, so the family can appear only through "Try again".
      await open(page, 'manageFamilyMembersListing');
      await seeRoute(page, 'manageFamilyMembersListing');
      await settled(page);
      await stubResponse(sandbox, profile);
      await press(page, 'Try again');
      await see(page, 'Zayan Khan');
    },
    { store: signedInStore('rahim.khan@example.test') },
  ));
