import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import type { Page } from 'playwright-core';
import { signedInStore } from '../../sandbox/sessions';
import { closeBrowser, journey } from '../support/browser';
import {
  back,
  choose,
  field,
  leaveSheet,
  open,
  openPolicy,
  press,
  see,
  seeCount,
  seeNo,
  seeRoute,
  seeValue,
  sent,
  settled,
  sheetClosed,
  tab,
  type,
} from '../support/steps';

after(closeBrowser);

const store = signedInStore('rahim.khan@example.test');
const seePreview = (page: Page) =>
  page
    .getByText(/^This is a preview with sample data/)
    .filter({ visible: true })
    .waitFor();

async function takePhoto(page: Page, button: string) {
  await press(page, button);
  await press(page, 'Take Photo');
  await sheetClosed(page);
}

/** Dispatches the click directly: a pointer would also scroll the tabs to reach the link. */
const apply = (page: Page) => page.getByRole('link', { name: 'Apply Loan' }).dispatchEvent('click');

async function startRequest(page: Page) {
  await openPolicy(page, 'Lifelong Protection');
  await tab(page, 'Payment Information').click();
  await apply(page);
  await field(page, 'Taka').waitFor();
}

test('a loan request is filled in and corrected, sends nothing and says so', () =>
  journey(
    async (page, sandbox) => {
      await startRequest(page);
      await seePreview(page);
      await settled(page);
      const before = (await sent(sandbox, '/policy-service')).length;
      await press(page, 'Next');
      await seeCount(page.getByText('This field is required'), 2);
      await field(page, 'Taka').pressSequentially('250000');
      await seeValue(field(page, 'Taka'), '25000');
      await choose(page, 'Pay To', 'Another Person');
      await choose(page, 'Relation', 'Mother');
      await press(page, 'Next');

      await type(page, 'Name of Bank A/C Holder', 'rahimkhan');
      await type(page, 'Account Number', '1234');
      await choose(page, 'Bank Name', 'BRAC Bank');
      await choose(page, 'Branch', 'Sylhet Branch');
      await seeValue(field(page, 'Routing'), '456789123');
      await seeNo(page.getByText('Name Mismatch Application'));
      await type(page, 'Name of Bank A/C Holder', 'Nasreen Khan');
      await see(page, 'Name Mismatch Application');
      await press(page, 'Next');

      await choose(page, 'Select Document Type', 'Bank Statement');
      await choose(page, 'Select Document Type', 'National Identity Card');
      await takePhoto(page, 'Upload Front Side');
      await press(page, 'Next');
      await see(page, '4. Endorsements (If any)');
      await press(page, 'Next');
      await page.getByRole('checkbox').last().click();
      await press(page, 'Next');

      for (const text of ['৳25,000', 'Mother', 'Nasreen Khan', 'Photo.jpeg']) await see(page, text);
      await press(page, 'Edit: Your Bank Details');
      await type(page, 'Account Number', '98765');
      for (const route of ['IdentityDocument', 'PolicyDocument', 'Signature', 'Summary']) {
        await press(page, 'Next');
        await seeRoute(page, route);
      }
      await see(page, '98765');

      await seePreview(page);
      await press(page, 'Submit');
      await see(page, 'Your request has not been sent');
      await settled(page);
      assert.equal((await sent(sandbox, '/policy-service')).length, before);

      await press(page, 'Go Home');
      await openPolicy(page, 'Lifelong Protection');
      await press(page, 'NEW Service Request Tracker');
      await seePreview(page);
      await press(page, /^Full Maturity Payout/);
      await page.getByRole('listitem', { name: 'Review, declined' }).waitFor();
      await seeCount(page.getByText(/This is a preview/).filter({ visible: true }), 1);
      await back(page);
      await press(page, /^Loan Request/);
      await page.getByRole('listitem', { name: 'Request Completed, done' }).waitFor();
    },
    { store },
  ));

test('an abandoned request is discarded', () =>
  journey(
    async (page) => {
      await startRequest(page);
      await page.getByRole('checkbox', { name: 'Maximum payable loan amount' }).click();
      await seeValue(field(page, 'Taka'), '200000');
      await choose(page, 'Pay To', 'Self');
      await press(page, 'Next');
      await field(page, 'Account Number').waitFor();
      await press(page, 'Close');
      await leaveSheet(page, 'Proceed');
      await apply(page);
      await field(page, 'Taka').waitFor();
      await seeValue(field(page, 'Taka'), '');
    },
    { store },
  ));

test('a request that is opened again for another policy is for that one', () =>
  journey(
    async (page) => {
      await startRequest(page);
      await type(page, 'Taka', '5000');
      await choose(page, 'Pay To', 'Self');
      await press(page, 'Next');
      await field(page, 'Account Number').waitFor();
      await open(page, 'AccountDetails', { policyNumber: '10000002' });
      await seeValue(field(page, 'Policy Number'), '10000002');
      await press(page, 'Next');
      await field(page, 'Account Number').waitFor();
      await open(page, 'Summary');
      await see(page, '10000002');
    },
    { store },
  ));

test('the requested documents of a sample loan lead on to the policy document', () =>
  journey(
    async (page) => {
      await openPolicy(page, 'Lifelong Protection');
      await press(page, 'Online Submission');
      await page.getByRole('button', { name: /^Loan Submission/ }).click();
      await seePreview(page);
      await page.getByRole('link', { name: 'View Details, #23234' }).click();
      await press(page, 'Upload Required Documents');
      await press(page, 'Next');
      await seeCount(page.getByText('This field is required'), 3);
      for (const slot of ['1. National ID Front', '2. National ID Back', '3. Name Mismatch Application'])
        await takePhoto(page, `Upload, ${slot}`);
      await press(page, 'Next');
      await see(page, '4. Endorsements (If any)');
    },
    { store },
  ));
