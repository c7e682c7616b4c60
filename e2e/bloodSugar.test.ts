import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { signedInStore } from '../sandbox/sessions';
import { closeBrowser, journey } from './browser';
import { leaveSheet, plan, press, see, sent, stored, type } from './steps';

after(closeBrowser);

const service = '/diabetic-service/v1';

test('a first reading, from the introduction to the chart', () =>
  journey(
    async (page, sandbox) => {
      await page.getByRole('button', { name: 'View All' }).last().waitFor();
      await page.evaluate(() => window.phone.open?.('MyHealth'));
      await page
        .getByRole('button', { name: /^Blood Sugar Level Tracker/ })
        .last()
        .click();
      await press(page, 'Continue');
      await page
        .getByRole('button', { name: /Rahim Uddin/ })
        .last()
        .click();

      await press(page, 'Save');
      assert.equal(await page.getByText('This field is required.').count(), 2);
      await page.getByRole('button', { name: /^Tested before or after a meal/ }).click();
      await page.getByRole('radio', { name: 'After Lunch' }).click();
      await page.getByRole('dialog').waitFor({ state: 'detached' });
      const level = 'Blood Sugar Level (mmol/L)';
      await type(page, level, '0.5');
      await see(page, 'Please enter a value equal to or greater than “1”.');
      await type(page, level, '40.1');
      await press(page, 'Save');
      await see(page, 'Upgrade for Free Doctor Consultation');
      await leaveSheet(page, 'Close');
      await type(page, level, '7.25');

      const path = `${service}/blood-sugar`;
      const message = 'There is already a record for this date and time.';
      await plan(sandbox, { method: 'POST', path, status: 400, body: { message }, times: 1 });
      await press(page, 'Save');
      await see(page, message);
      // What follows a saved reading may fail without a word.
      await plan(sandbox, { method: 'GET', path: '*/blood-sugar-tracker', status: 500, body: {}, times: 1 });
      await page.getByRole('button', { name: 'Save', exact: true }).dblclick();
      await see(page, 'A new blood sugar level record has been added.');
      const saved = (await sent(sandbox, path)).filter(({ method }) => method === 'POST');
      assert.deepEqual(
        saved.map(({ body }) => [body.bloodSugarLevel, body.takeMedicationTimeId, 'associateId' in body]),
        [
          ['7.3', 4, false],
          ['7.3', 4, false],
        ],
      );
      await page.getByRole('button', { name: /After Lunch, 7.3 mmol\/L/ }).click();
      await see(page, '7.3');

      await page.evaluate(() => window.phone.back());
      await page
        .getByRole('button', { name: /^Blood Sugar Level Tracker.* 7\.3 mmol\/L/ })
        .last()
        .waitFor();
      assert.equal(await stored(page, '@suggestionModal'), 'true');
    },
    { store: signedInStore('rahim.uddin@example.test') },
  ));

test('from a year down to a reading, which is removed', () =>
  journey(
    async (page, sandbox) => {
      const bar = page.getByRole('button', { name: /mmol\/L$/ });
      await page
        .getByRole('button', { name: /^Blood Sugar Level Tracker/ })
        .last()
        .click();
      await page.getByRole('heading', { name: 'Rahim Khan' }).waitFor();
      await press(page, 'Year');
      await bar.last().click();
      await page.getByRole('button', { name: /^Week 1 .*\d/ }).click();
      await page
        .getByRole('button', { name: /^Week \d, .* mmol/ })
        .last()
        .click();
      await page
        .getByRole('button', { name: /^\w+day .*\d/ })
        .last()
        .click();
      // The day's readings are open in its week.
      await page
        .getByRole('button', { name: /^\d\d:\d\d [AP]M, \w+ \w+ .*\d$/ })
        .last()
        .click();

      await press(page, 'Remove');
      await page.getByRole('dialog').getByRole('button', { name: 'Remove' }).click();
      await see(page, 'The blood sugar level record has been removed.');
      const removals = (await sent(sandbox, `${service}/blood-sugar`)).filter(({ method }) => method === 'DELETE');
      assert.equal(removals.length, 1);

      await plan(sandbox, { method: 'GET', path: '*/blood-sugar-list/weekly', status: 500, body: {}, times: 1 });
      await press(page, 'Week');
      await press(page, 'Try again');
      await see(page, 'mmol/L');
    },
    { store: signedInStore('rahim.khan@example.test') },
  ));

test('the readings of the family are kept apart', () =>
  journey(
    async (page, sandbox) => {
      await page
        .getByRole('button', { name: /^Blood Sugar Level Tracker/ })
        .last()
        .click();
      await press(page, 'Switch Profile');
      await page
        .getByRole('button', { name: /Ayesha Khan/ })
        .last()
        .click();
      await see(page, 'Do you want to add a new record?');
      await press(page, 'Add');
      await press(page, 'Close');
      await press(page, 'Proceed');
      const theirs = page.waitForRequest(/blood-sugar-list.*&associateId=103$/);
      await page
        .getByRole('button', { name: /Rokeya Begum/ })
        .last()
        .click();
      await page.getByRole('heading', { name: 'Rokeya Begum' }).waitFor();
      await theirs;
      const [visit] = await sent(sandbox, `${service}/latest-visited-profile`);
      assert.equal(visit?.body.associateId, '103');
    },
    { store: signedInStore('rahim.khan@example.test') },
  ));
