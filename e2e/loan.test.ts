/*
 * Follows a loan request through its steps: amount and payee, bank details, documents, summary and
 * sending, and later the tracking of a request and its missing documents. The steps fill one
 * draft, and the tests check how long it lives: it survives corrections and a failed sending, is
 * dropped when the request is left, and takes the policy that it is opened for. startRequest
 * brings a test from the home tab to the first step, and takePhoto supplies a document. The sent
 * request is checked at the end, because it gathers what the earlier steps entered.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import type { Page } from 'playwright-core';
import { signedInStore } from '../sandbox/sessions';
import { closeBrowser, journey } from './browser';
import {
  back,
  choose,
  failOnce,
  field,
  leaveSheet,
  open,
  openPolicy,
  press,
  see,
  seeCount,
  seeNo,
  seeValue,
  sent,
  settled,
  sheetClosed,
  tab,
  type,
} from './steps';

after(closeBrowser);

const store = signedInStore('rahim.khan@example.test');
const loans = '/policy-service/api/v1/loan-request';

/**
 * Waits until the sheet has closed, since it would otherwise still cover the button that a caller
 * presses next.
 */
async function takePhoto(page: Page, button: string) {
  await press(page, button);
  await press(page, 'Take Photo');
  await sheetClosed(page);
}

/** Without a pointer, which would scroll the tabs too while it looks for the link. */
const apply = (page: Page) => page.getByRole('link', { name: 'Apply Loan' }).dispatchEvent('click');

/**
 * Waiting for the amount field at the end ensures that callers can type at once; the dispatched
 * click does not wait for the new page.
 */
async function startRequest(page: Page) {
  await openPolicy(page, 'Lifelong Protection');
  await tab(page, 'Payment Information').click();
  await apply(page);
  await field(page, 'Taka').waitFor();
}

test('a loan is asked for, read again, corrected and sent once', () =>
  journey(
    async (page, sandbox) => {
      await startRequest(page);
      await press(page, 'Next');
      await seeCount(page.getByText('This field is required'), 2);
      // Typed key by key, because the form judges each key: 25000 is accepted, and the last 0
      // would make 250000, above the maximum of 200000 that another test reads for this policy, so
      // it is refused.
      await field(page, 'Taka').pressSequentially('250000');
      await seeValue(field(page, 'Taka'), '25000');
      await choose(page, 'Pay To', 'Another Person');
      await choose(page, 'Relation', 'Mother');
      await press(page, 'Next');

      // A holder written in lower case and without a space brings up no request for a mismatch
      // application, whereas the other name further down does.
      await type(page, 'Name of Bank A/C Holder', 'rahimkhan');
      await type(page, 'Account Number', '1234');
      await choose(page, 'Bank Name', 'BRAC Bank');
      await choose(page, 'Branch', 'Sylhet Branch');
      // The routing number is never typed; it follows from the bank and the branch.
      await seeValue(field(page, 'Routing'), '456789123');
      await seeNo(page.getByText('Name Mismatch Application'));
      await type(page, 'Name of Bank A/C Holder', 'Nasreen Khan');
      await see(page, 'Name Mismatch Application');
      await press(page, 'Next');

      await choose(page, 'Select Document Type', 'Bank Statement');
      // Replaces the choice just made, and is the value that documentType has in the request.
      await choose(page, 'Select Document Type', 'National Identity Card');
      await takePhoto(page, 'Upload Front Side');
      await press(page, 'Next');
      await see(page, '4. Endorsements (If any)');
      await press(page, 'Next');
      await page.getByRole('checkbox').last().click();
      await press(page, 'Next');

      for (const text of ['৳25,000', 'Mother', 'Nasreen Khan', 'Photo.jpeg']) await see(page, text);
      // A single Next leads back to the summary after a correction, past the steps for documents
      // and endorsements.
      await press(page, 'Edit: Your Bank Details');
      await type(page, 'Account Number', '98765');
      await press(page, 'Next');
      await see(page, '98765');

      // The first sending fails, and Retry must send the same draft without any of it being
      // entered again.
      await failOnce(sandbox, 'POST', `${loans}/*`);
      await press(page, 'Submit');
      await press(page, 'Retry');
      await see(page, 'Your Request Submitted Successfully');
      // Takes the last request, which is the retry and not the failed attempt.
      const [request] = (await sent(sandbox, loans)).slice(-1);
      assert.match(String(request?.body), /name="front"; filename="Photo.jpeg"/);
      // The body is a multipart form in text. After the part's name, \s+ skips the blank line and
      // (.*) takes the JSON up to the end of its line. If the part is absent, json is undefined
      // and parsing the empty text throws, so the test fails.
      const [, json] = /name="request"\s+(.*)/.exec(String(request?.body)) ?? [];
      assert.deepEqual(JSON.parse(json ?? ''), {
        policyNumber: '10000001',
        loanAmount: 25000,
        payTo: 'Another Person',
        relationship: 'Mother',
        accountHolderName: 'Nasreen Khan',
        accountNumber: '98765',
        bankName: 'BRAC Bank',
        branchName: 'Sylhet Branch',
        routingNumber: '456789123',
        location: 'Sylhet',
        paymentType: 'EFT',
        documentType: 'National Identity Card',
        CdocumentType: 'Bank_Statement',
      });

      await page.getByRole('link', { name: /Application Form$/ }).click();
      // The template string turns a missing path into the text 'undefined', so that includes does
      // not throw on entries of other kinds.
      await page.waitForFunction(() => window.phone.asked().some(({ path }) => `${path}`.includes('Loan_Application')));
      await back(page);
      await openPolicy(page, 'Lifelong Protection');
      await press(page, 'Service Request Tracker');
      await page
        .getByRole('button', { name: /^Loan Request/ })
        .first()
        .click();
      await page.getByRole('listitem', { name: 'Submitted, done' }).waitFor();
      await page.getByRole('listitem', { name: 'Review, not yet done' }).waitFor();
    },
    { store },
  ));

test('a request that is left is forgotten', () =>
  journey(
    async (page) => {
      await startRequest(page);
      // Ticking the box fills in the maximum. That gives the draft a value whose disappearance can
      // be seen after the request is left.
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
      // Opens the first step for another policy while the draft for the previous one is
      // unfinished.
      await open(page, 'AccountDetails', { policyNumber: '10000002' });
      await seeValue(field(page, 'Policy Number'), '10000002');
      // Next succeeds without typing, so the amount and the payee are still in the draft; what
      // changes is the policy.
      await press(page, 'Next');
      await field(page, 'Account Number').waitFor();
      // No policy number is passed here, so the summary has to take it from the draft.
      await open(page, 'Summary');
      await see(page, '10000002');
    },
    { store },
  ));

test('a pending request gets the documents that it waits for', () =>
  journey(
    async (page) => {
      await openPolicy(page, 'Lifelong Protection');
      await press(page, 'Online Submission');
      await page.getByRole('button', { name: /^Loan Submission/ }).click();
      await see(page, 'Pending');
      await page.getByRole('link', { name: 'View Details, #23234' }).click();
      await press(page, 'Upload Required Documents');
      await press(page, 'Next');
      // One message for each of the three documents that the loop then supplies.
      await seeCount(page.getByText('This field is required'), 3);
      for (const slot of ['1. National ID Front', '2. National ID Back', '3. Name Mismatch Application'])
        await takePhoto(page, `Upload, ${slot}`);
      await press(page, 'Next');
      await see(page, 'Your documents have been sent.');
      await settled(page);
      // The label must go without a reload by the test, so the page has to fetch or update the
      // state of the request itself.
      await page.getByText('Pending').waitFor({ state: 'detached' });
    },
    { store },
  ));
