/*
 * Walks through the life card from choosing a hospital to the discount that a cashier confirms,
 * and through two shorter cases: a hospital visited before and a member without a policy. The long
 * test is one chain, in which the chosen hospital, the recorded visit and the invoice number lead
 * to the claim that is checked near its end. Failures are planned just before the press that meets
 * them, so that the same press can be repeated and succeed. What the app asks of the phone, such
 * as calls and saved files, is read with asked.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { signedInStore } from '../sandbox/sessions';
import { closeBrowser, eventually, journey } from './browser';
import {
  asked,
  button,
  failOnce,
  homeLoaded,
  leaveSheet,
  open,
  plan,
  press,
  see,
  seeCount,
  sent,
  sheetClosed,
  type,
} from './steps';

after(closeBrowser);

const uuid = '9c4f5d40-7b3e-11ee-8c99-0242ac120002';
const service = '/life-card/v1';
const notSaved = 'This could not be saved. Please try again.';

test('from the introduction to a discount that the cashier confirms', () =>
  journey(
    async (page, sandbox) => {
      await press(page, 'Life Card');
      await press(page, 'Browse Hospitals');
      await press(page, 'Next');
      await see(page, 'Please select a hospital to continue');

      await press(page, 'Filter by Location');
      await press(page, 'India');
      // Names match on part of the text by default; exact keeps out options that merely contain
      // 'Kolkata'.
      await page.getByRole('radio', { name: 'Kolkata', exact: true }).click();
      await sheetClosed(page);
      await see(page, 'India - Kolkata');
      await page.getByRole('radio', { name: /^Ferry Bank Hospital/ }).waitFor();
      // Counting is meaningful once the sheet has closed, since its own options are radio buttons
      // too.
      await seeCount(page.getByRole('radio'), 2);

      await press(page, 'Search hospital');
      await type(page, 'Search hospital', 'MOUNT');
      // The search has taken effect when a hospital that does not match has gone. Clicking before
      // that could hit a list that is about to change.
      await page.getByRole('dialog').getByText('Zerodavoze').waitFor({ state: 'detached' });
      await page.getByRole('button', { name: /Nine Palms Cancer Centre/ }).click();
      await page.getByRole('radio', { name: /^Nine Palms Cancer Centre/, checked: true }).waitFor(); // of another region

      // The region filter is removed first, so that hospitals outside Kolkata are listed again.
      await press(page, 'Remove: India - Kolkata');
      await press(page, 'View discount: Babui General Hospital');
      await page.getByRole('link', { name: '+8801700000062' }).click();
      await press(page, 'Call +8801700000062');
      await leaveSheet(page, 'Cancel');
      // Without exact, a link named '+8801700000063' would match as well.
      await page.getByRole('link', { name: '8801700000063', exact: true }).click();
      // The full list is compared, in order: the call counts once, and cancelling its sheet adds
      // nothing.
      assert.deepEqual(
        (await asked(page, 'open')).map(({ url }) => url),
        ['tel:+8801700000062', 'https://api.whatsapp.com/send?phone=8801700000063'],
      );
      await press(page, 'Select');
      await page.getByRole('radio', { name: /^Babui General Hospital/, checked: true }).waitFor();

      await failOnce(sandbox, 'POST', `${service}/visited-hospital`);
      await press(page, 'Next');
      await see(page, notSaved);
      // The failed attempt and this double click may record two visits in all. If both clicks were
      // sent, there would be three.
      await button(page, 'Next').dblclick();
      await see(page, 'Show this Life Card to the cashier for verification');
      const visits = await sent(sandbox, `${service}/visited-hospital`);
      // The filter drops addresses such as visited-hospitals, which begin with the same text but
      // do not record a visit. The numbers 1 and 2 serve only to produce two equal bodies.
      assert.deepEqual(
        visits.filter(({ path }) => path.endsWith('hospital')).map(({ body }) => body),
        [1, 2].map(() => ({ hospitalId: 212, userId: uuid })),
      );

      await press(page, 'Download the card');
      // The file is saved some time after the press, so the check is repeated until it is listed.
      await eventually(async () =>
        assert.ok((await asked(page, 'save')).some(({ path }) => path === 'Download/LifeCard.pdf')),
      );
      await press(page, 'Enlarge the card');
      await leaveSheet(page, 'Close');

      await press(page, 'Next');
      await press(page, 'Next');
      await see(page, 'This field is required');
      // The space makes this number invalid, while the hyphen in the next one is among the
      // permitted characters.
      await type(page, 'Invoice Number', 'INV 17');
      await see(page, 'Please enter numbers, letters and - _ / . # &');
      await type(page, 'Invoice Number', 'INV-17');
      await press(page, 'Next');

      const claims = `${service}/${uuid}/availed-discount`;
      // A status of 200 with an empty body must still be reported as not saved: success depends on
      // the content of the response. The stub answers once, so the second press gets the sandbox's
      // own answer.
      await plan(sandbox, { method: 'POST', path: claims, status: 200, body: {}, times: 1 });
      await press(page, 'Verify by Cashier');
      await see(page, notSaved);
      await press(page, 'Verify by Cashier');
      await see(page, 'Your discount details have been verified');
      // Index 1 is the repeated claim. Apart from the invoice number, the test has typed none of
      // these values; the customer's details are filled in by the app.
      assert.deepEqual((await sent(sandbox, claims))[1]?.body, {
        customerName: 'Rahim Uddin',
        customerMobileNumber: '+8801711000004',
        customerEmailAddress: 'rahim.uddin@example.test',
        hospitalId: 212,
        hospitalName: 'Babui General Hospital',
        invoiceNumber: 'INV-17',
        policyNumber: '10000004',
      });

      await press(page, 'Go to Home');
      await page.getByRole('dialog', { name: 'Rate Life Card' }).waitFor();
      await press(page, 'Close');
      await page.getByRole('button', { name: 'Explore More' }).waitFor();
    },
    { store: signedInStore('rahim.uddin@example.test') },
  ));

test('a hospital that was visited before leads straight to the card, and a way out', () =>
  journey(
    async (page, sandbox) => {
      await homeLoaded(page);
      // The home tab is fully loaded before the failure is planned, so that no request of its own
      // can use it up.
      await failOnce(sandbox, 'GET', `${service}/visited-hospitals/*`);
      await open(page, 'SelectHospital', { prevRoute: 'Home' });
      await press(page, 'Try again');
      await page.getByRole('radio', { name: /Past Visit/ }).click();
      await press(page, 'Next');
      await see(page, '2 / 4');
      const visits = await sent(sandbox, `${service}/visited-hospital`);
      // No visit may be posted again for a known hospital. The check also holds for an empty list,
      // so it says nothing about how often the visits were read.
      assert.ok(visits.every(({ method }) => method === 'GET'));
      await press(page, 'Close');
      await press(page, 'Proceed');
      await page.getByRole('tab', { name: 'Home', selected: true }).waitFor();
    },
    { store: signedInStore('rahim.khan@example.test') },
  ));

test('a member without a policy is shown how to get a life card', () =>
  journey(
    async (page) => {
      // The extra keys are spread into a new object for this test, so the stores of the others do
      // not contain them.
      await press(page, 'Upgrade for Life Card');
      await page.getByText('Be a Orvanta policy holder').waitFor();
    },
    { store: { ...signedInStore('karim@example.test'), 'LifeCard@Intro': 'true', '@myDeepLinkUrl': 'LifeCard' } },
  ));
