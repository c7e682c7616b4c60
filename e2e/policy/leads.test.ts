/*
 * Covers the two ways to a higher membership: leaving contact details as a lead, and asking for an
 * upgrade with a policy number and a date of birth. The lead tests follow the form from the
 * membership page to its confirmation, its daily limit or its abandonment, which schedules a
 * reminder. The upgrade test goes through two steps and back again. The recorded requests show
 * what was sent, and the return to 'My Services' shows that the way out leads to where it began.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import type { Page } from 'playwright-core';
import { signedInStore } from '../../sandbox/sessions';
import { closeBrowser, journey } from '../support/browser';
import { failOnce, leaveSheet, press, see, seeValue, sent, settled, sheetClosed, type } from '../support/steps';

after(closeBrowser);

const store = signedInStore('amina@example.test');
const LEAD = '/leadgeneration/v1/generate';
const REMINDER = '/notification/v1/notification-schedule';

/**
 * A few letters, such as 'sylh', are enough to find a region. The sheet must have closed before
 * the caller can press Submit behind it.
 */
async function chooseRegion(page: Page, search: string, region: string) {
  await press(page, 'Location');
  await type(page, 'Search city', search);
  await press(page, region);
  await sheetClosed(page);
}

test('one lead a day is accepted, and closing returns to where it began', () =>
  journey(
    async (page, sandbox) => {
      await press(page, 'Upgrade Membership');
      await press(page, /^Be a Orvanta policy holder/);
      await press(page, 'Submit');
      await see(page, 'This field is required.');
      await chooseRegion(page, 'sylh', 'Sylhet');
      await failOnce(sandbox, 'POST', LEAD);
      await press(page, 'Submit');
      await see(page, 'This could not be saved. Please try again.');
      await press(page, 'Submit');
      await see(page, 'Thank you for submitting your information');
      // The failed attempt is in the list as well, so the last entry is the lead that was
      // accepted.
      const { body } = (await sent(sandbox, LEAD)).at(-1) ?? {};
      // The form asked for the region alone; the name, phone number and address come from the
      // profile. profileId is taken from the body itself, which leaves its value open but still
      // requires the key.
      assert.deepEqual(body, {
        firstName: 'Amina',
        lastName: 'Rahman',
        location: 'Sylhet',
        contactNo: '+8801711000002',
        email: 'amina@example.test',
        membership: 'Premium',
        profileId: body?.profileId,
        originatedFrom: 'Home',
      });

      await press(page, 'Close');
      await press(page, /^Be a Orvanta policy holder/);
      // Another region does not make it a new lead: the limit counts the day, whatever the form
      // contains.
      await chooseRegion(page, 'dhak', 'Dhaka');
      await press(page, 'Submit');
      await see(page, 'We have already received your submission for today');
      await press(page, 'Go to Home');
      await see(page, 'My Services');
    },
    { store },
  ));

test('abandoning a lead schedules a reminder', () =>
  journey(
    async (page, sandbox) => {
      await press(page, 'Upgrade Membership');
      await press(page, /^Be a Orvanta policy holder/);
      await press(page, 'Close');
      await leaveSheet(page, 'Close');
      // Closing the form opened a sheet, and so far just that sheet has been left. The page
      // settles first so that a reminder sent too early would be in the list.
      await settled(page);
      assert.deepEqual(await sent(sandbox, REMINDER), []);
      await press(page, 'Close');
      // Proceed is what really abandons the lead, and the reminder is due from here on.
      await press(page, 'Proceed');
      await see(page, 'My Services');
      await settled(page);
      await press(page, 'Notifications, some unread');
      await see(page, 'Are you still interested?');
      // Exactly one reminder, although the form was closed twice.
      assert.equal((await sent(sandbox, REMINDER)).length, 1);
    },
    { store },
  ));

test('a policy holder asks for a higher membership', () =>
  journey(
    async (page, sandbox) => {
      await press(page, 'Upgrade Membership');
      await press(page, /^Upgrade membership/);
      // The space makes the number invalid, so this attempt must stay on the first step.
      await type(page, 'Policy Number', '1000 0003');
      await press(page, 'Next');
      await see(page, 'Please enter letters and numbers only, without spaces.');
      await type(page, 'Policy Number', '10000003');
      await press(page, 'Next');
      await type(page, 'Date of Birth', '01/02/1990');
      await press(page, 'Submit');
      await see(page, 'Invalid credential');
      // Going back must keep the number that was entered, so that Next works without typing it
      // again.
      await press(page, 'Back');
      await seeValue(page.getByLabel('Policy Number').last(), '10000003');
      await press(page, 'Next');
      await press(page, 'Submit'); // the stored date of birth
      await see(page, 'Your upgrade request has been submitted');
      const requests = await sent(sandbox, '/profile-service/v1/user-membership/upgrade');
      // Both dates are sent day first, as 23/08/1991 shows, since 23 cannot be a month. The list
      // also proves that the invalid policy number caused no request.
      assert.deepEqual(
        requests.map(({ body }) => body.dob),
        ['01/02/1990', '23/08/1991'],
      );
      await press(page, 'Go to Home');
      await see(page, 'My Services');
    },
    { store },
  ));
