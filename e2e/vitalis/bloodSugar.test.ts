/*
 * Drives the blood sugar tracker in a browser, from a first reading through the chart to removing
 * a reading and switching between family members. Each test is one journey with its own signed-in
 * store: it acts through the page, then compares what the sandbox received with what the page
 * shows. Failed, refused or held replies are set up before the step that sends the request,
 * because a reply prepared later could miss it.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { signedInStore } from '../../sandbox/sessions';
import { closeBrowser, journey } from '../support/browser';
import {
  back,
  button,
  choose,
  failOnce,
  leaveSheet,
  openPage,
  press,
  release,
  see,
  seeCount,
  seeRoute,
  seeStored,
  sent,
  settled,
  sheetClosed,
  stubResponse,
  type,
} from '../support/steps';

// Registered at the top level, so it runs once after the last test here and not between tests.
after(closeBrowser);

const service = '/diabetic-service/v1';

test('a first reading leads from the introduction to the chart', () =>
  journey(
    async (page, sandbox) => {
      await openPage(page, 'MyHealth');
      await press(page, /^Blood Sugar Level Tracker/);
      await press(page, 'Continue');
      await press(page, /Rahim Uddin/);

      // Saving the untouched form must report two missing answers, the meal and the level, which
      // are the two filled in below.
      await press(page, 'Save');
      await seeCount(page.getByText('This field is required.'), 2);
      await page.getByRole('button', { name: /^Tested before or after a meal/ }).click();
      await page.getByRole('radio', { name: 'After Lunch' }).click();
      await sheetClosed(page);
      const level = 'Blood Sugar Level (mmol/L)';
      await type(page, level, '0.5');
      await see(page, 'Please enter a value equal to or greater than “1”.');
      await type(page, level, '40.1');
      await press(page, 'Save');
      await see(page, 'Upgrade for Free Doctor Consultation');
      await leaveSheet(page, 'Close');
      // 7.25 lies within the limits that 0.5 and 40.1 broke. It is rounded to one decimal, so the
      // request, the chart and the card on My Health all hold 7.3.
      await type(page, level, '7.25');

      const path = `${service}/blood-sugar`;
      const message = 'There is already a record for this date and time.';
      // With times set to 1 only the first save is refused. The same form, still filled in, can
      // then be saved for real.
      await stubResponse(sandbox, { method: 'POST', path, status: 400, body: { message }, times: 1 });
      await press(page, 'Save');
      await see(page, message);
      // The requests that follow a saved reading may fail silently.
      await settled(page);
      await failOnce(sandbox, 'GET', '*/blood-sugar-tracker');
      await page.getByRole('button', { name: 'Save', exact: true }).dblclick();
      await see(page, 'A new blood sugar level record has been added.');
      const saved = await sent(sandbox, path, 'POST');
      // Three clicks on Save may lead to only two requests: the refused one and a single one for
      // the double click, which must not store the reading twice. The missing associateId marks a
      // reading of the user, not of a relative.
      assert.deepEqual(
        saved.map(({ body }) => [body.bloodSugarLevel, body.takeMedicationTimeId, 'associateId' in body]),
        [
          ['7.3', 4, false],
          ['7.3', 4, false],
        ],
      );
      await page.getByRole('button', { name: /After Lunch, 7.3 mmol\/L/ }).click();
      await see(page, '7.3');

      await back(page);
      await button(page, /^Blood Sugar Level Tracker.* 7\.3 mmol\/L/).waitFor();
      await seeStored(page, '@suggestionModal', 'true');
    },
    { store: signedInStore('rahim.uddin@example.test') },
  ));

test('a reading that is saved after its form was left opens nothing, and My Health shows it', () =>
  journey(
    async (page, sandbox) => {
      await openPage(page, 'MyHealth');
      await press(page, /^Blood Sugar Level Tracker/);
      await press(page, 'Continue');
      await press(page, /Rahim Uddin/);
      await choose(page, /^Tested before or after a meal/, 'After Lunch');
      await type(page, 'Blood Sugar Level (mmol/L)', '6.4');
      // The reply is held back until release is called below, which leaves time to walk away from
      // the form while its save is under way.
      await stubResponse(sandbox, { method: 'POST', path: `${service}/blood-sugar`, hold: true });
      // Listening starts before the press, since the request could be gone by the time the press
      // returns.
      const saving = page.waitForRequest(
        (request) => request.method() === 'POST' && request.url().endsWith('/blood-sugar'),
      );
      await press(page, 'Save');
      await saving;
      await back(page);
      await seeRoute(page, 'BSLSelectProfile');
      await back(page);
      await seeRoute(page, 'MyHealth');
      // The reply now arrives with My Health already open. Its card must pick up 6.4, and one step
      // back must reach the dashboard, which shows that the late reply put no page on top.
      await release(sandbox);
      await button(page, /^Blood Sugar Level Tracker.* 6\.4 mmol\/L/).waitFor();
      await back(page);
      await seeRoute(page, 'dashboard');
    },
    { store: signedInStore('rahim.uddin@example.test') },
  ));

test('the chart drills down from a year to a reading, which can be removed', () =>
  journey(
    async (page, sandbox) => {
      // A locator is looked up again at each use, so this one can be declared before there is a
      // chart.
      const bar = page.getByRole('button', { name: /mmol\/L$/ });
      await press(page, /^Blood Sugar Level Tracker/);
      await page.getByRole('heading', { name: 'Rahim Khan' }).waitFor();
      await press(page, 'Year');
      await settled(page); // the week's bars are named like the year's
      await bar.last().click();
      await page.getByRole('button', { name: /^Week 1 .*\d/ }).click();
      await press(page, /^Week \d, .* mmol/);
      await press(page, /^\w+day .*\d/);
      // The day's readings are open in its week.
      await press(page, /^\d\d:\d\d [AP]M, \w+ \w+ .*\d$/);

      await press(page, 'Remove');
      // The button that opened the dialog has the same name, so the search is limited to the
      // dialog.
      await page.getByRole('dialog').getByRole('button', { name: 'Remove' }).click();
      await see(page, 'The blood sugar level record has been removed.');
      const removals = await sent(sandbox, `${service}/blood-sugar`, 'DELETE');
      assert.equal(removals.length, 1);

      // Requests that follow the removal have to finish first, or one of them could use up the
      // single failure meant for the Week view.
      await settled(page);
      await failOnce(sandbox, 'GET', '*/blood-sugar-list/weekly');
      await press(page, 'Week');
      await press(page, 'Try again');
      await see(page, 'mmol/L');
    },
    { store: signedInStore('rahim.khan@example.test') },
  ));

test('the readings of the family are kept apart', () =>
  journey(
    async (page, sandbox) => {
      await press(page, /^Blood Sugar Level Tracker/);
      await press(page, 'Switch Profile');
      await press(page, /Ayesha Khan/);
      await see(page, 'Do you want to add a new record?');
      await press(page, 'Add');
      await press(page, 'Close');
      await press(page, 'Proceed');
      // The pattern is anchored at its end, so only a list request whose address ends in member
      // 103 counts.
      const theirs = page.waitForRequest(/blood-sugar-list.*&associateId=103$/);
      await press(page, /Rokeya Begum/);
      await page.getByRole('heading', { name: 'Rokeya Begum' }).waitFor();
      await theirs;
      await settled(page);
      const [visit] = await sent(sandbox, `${service}/latest-visited-profile`);
      // The first visit on record has to be Rokeya Begum's. Looking at Ayesha Khan, who is only
      // offered to add a record, must not have sent one before it.
      assert.equal(visit?.body.associateId, '103');
    },
    { store: signedInStore('rahim.khan@example.test') },
  ));
