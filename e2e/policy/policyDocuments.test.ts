import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import type { Page } from 'playwright-core';
import { signedInStore } from '../../sandbox/sessions';
import { closeBrowser, journey } from '../support/browser';
import {
  asked,
  failOnce,
  field,
  follow,
  homeLoaded,
  leaveSheet,
  openPolicy,
  press,
  see,
  seeCount,
  seeNo,
  sent,
  settled,
  stubResponse,
  tab,
} from '../support/steps';

after(closeBrowser);

const store = signedInStore('rahim.khan@example.test');
const v1 = '/policy-service/api/v1';
const v2 = '/policy-service/api/v2';

const seeSite = (page: Page) =>
  page.frameLocator('iframe').getByText('This page stands in for the real site.').waitFor();

/** Waits for `count` saved files, and returns the newest one's name and text. */
async function saved(page: Page, count: number) {
  const opened = () => window.phone.asked().filter(({ path, address }) => path && address);
  await page.waitForFunction(`(${opened})().length === ${count}`);
  return page.evaluate(async () => {
    const file = window.phone.asked().findLast(({ path, address }) => path && address);
    return { path: `${file?.path}`.replace('Download/', ''), text: await (await fetch(`${file?.address}`)).text() };
  });
}

test("a policy's payments show figures, a filtered list, a statement and a receipt", () =>
  journey(
    async (page, sandbox) => {
      await openPolicy(page, 'Lifelong Protection');
      await tab(page, 'Payment Information').click();
      for (const text of ['22.50%', 'BDT 18,868.00', 'BDT 21,476.00', 'Padma Bank']) await see(page, text);
      await follow(page, 'Pay Now');
      await seeSite(page);
      await leaveSheet(page, 'Close');

      await tab(page, 'Transaction History').click();
      await press(page, 'Download');
      const whole = await saved(page, 1);
      assert.equal(whole.path, 'Policy_Statement-10000001.pdf');
      assert.match(whole.text, /^%PDF-.*EFT/s);

      await press(page, 'Filter');
      await field(page, 'From Date').fill('05/03/2020');
      await page.getByRole('checkbox', { name: 'bKash' }).click();
      await page.getByRole('checkbox', { name: 'Initial Premium' }).click();
      await leaveSheet(page, 'Apply');
      await seeCount(page.getByRole('link', { name: /^E-Receipt/ }), 1);
      await press(page, 'Download');
      assert.doesNotMatch((await saved(page, 2)).text, /EFT/);
      const empty = { policyNumber: '10000001', toDate: '' };
      assert.deepEqual(
        (await sent(sandbox, `${v2}/policy/statements`)).map(({ body }) => body),
        [
          { ...empty, fromDate: '', paymentMethods: [''], paymentTypes: [''] },
          { ...empty, fromDate: '05/03/2020', paymentMethods: ['bKash'], paymentTypes: ['Initial Premium'] },
        ],
      );

      await follow(page, /^E-Receipt/);
      const receipt = await saved(page, 3);
      assert.equal(receipt.path, 'E-Receipt-R0001-001.pdf');
      assert.match(receipt.text, /R0001-001/);
    },
    { store },
  ));

test('figures that the service cannot provide are not made up', () =>
  journey(
    async (page, sandbox) => {
      await homeLoaded(page);
      const finances = { method: 'GET', path: `${v1}/payment/financial-detail/*`, status: 200 };
      await stubResponse(sandbox, { ...finances, body: { status: true, isLifeLineDown: true }, times: 1 });
      await failOnce(sandbox, 'GET', `${v1}/payment/eft-info/*`);
      await openPolicy(page, 'Lifelong Protection');
      await tab(page, 'Payment Information').click();
      await see(page, 'Temporarily Unavailable');
      await seeNo(page.getByText('BDT 0.00'));
      await seeNo(page.getByText('EFT not enrolled'));
      await press(page, 'Try again');
      await see(page, 'Padma Bank');
    },
    { store },
  ));

test("the chosen year's premium certificate opens, and a rating prompt follows", () =>
  journey(
    async (page, sandbox) => {
      const refusal = { status: 400, body: { message: 'This year is still open.' } };
      const certificates = `${v1}/certificate/premium-certificate/10000001`;
      await stubResponse(sandbox, { method: 'GET', path: `${certificates}/*`, ...refusal, times: 1 });
      await openPolicy(page, 'Lifelong Protection');
      await press(page, 'Premium Certificate');
      await press(page, 'Download Certificate');
      await see(page, 'This year is still open.');

      const year = page.getByRole('radio').nth(1);
      const [, from] = /^July (\d+)/.exec((await year.innerText()).trim()) ?? [];
      await year.click();
      await press(page, 'Download Certificate');
      const { path, text } = await saved(page, 1);
      assert.equal(path, 'Premium_Certificate-10000001.pdf');
      assert.match(text, new RegExp(`${from}-07-01`));
      assert.ok((await sent(sandbox, certificates)).at(-1)?.path.endsWith(`/${from}-07-01/${Number(from) + 1}-06-30`));

      const question = page.getByText('How satisfied are you with the premium certificate?');
      await seeNo(question);
      await page.evaluate(() => window.phone.background());
      await page.evaluate(() => window.phone.foreground());
      await question.waitFor();
    },
    { store },
  ));

test('both certificates of a policy that matured in parts are kept', () =>
  journey(
    async (page) => {
      await openPolicy(page, 'Three Payment Plan');
      await press(page, 'Others Certificate');
      await press(page, 'Partial Maturity Certificate');
      await press(page, '1st Partial Maturity');
      const first = await saved(page, 1);
      await press(page, '2st Partial Maturity');
      const second = await saved(page, 2);
      assert.deepEqual(
        [first.path, second.path],
        ['Partial_Maturity_Certificate-10000003.pdf', 'Partial_Maturity_Certificate-10000003-2.pdf'],
      );
      assert.match(second.text, /Second Partial Maturity/);
    },
    { store: signedInStore('amina@example.test') },
  ));

test('a notification opens a statement, and back returns to the list', () =>
  journey(
    async (page) => {
      await press(page, 'Notifications, some unread');
      await page.getByRole('button', { name: /Annual Statement is available now/ }).click();
      await press(page, 'Download');
      assert.equal((await saved(page, 1)).path, 'Annual_Statement-10000001.pdf');
      await press(page, 'Back');
      await page.getByRole('button', { name: /Annual Statement is available now/ }).waitFor();
    },
    { store },
  ));

test("a policy's coverage leads to a claim; an error page is not saved as its form", () =>
  journey(
    async (page, sandbox) => {
      await openPolicy(page, 'Lifelong Protection');
      await press(page, 'NEW Coverage Details');
      await see(page, 'Waiver of Premium due to disability');
      await press(page, 'Claim Submission');
      await press(page, '2. Death Claim');
      await see(page, 'The original document of the policy.');
      for (const spoil of ['error', 'webPage'] as const) {
        await stubResponse(sandbox, { method: 'GET', path: '/claim-forms/*', spoil, times: 1 });
        await follow(page, /Death Claim English$/);
        await settled(page);
        await see(page, 'The file could not be downloaded. Please try again.');
        assert.deepEqual(await asked(page, 'save'), []);
      }
      await follow(page, /Sickness Claim Form English$/);
      const form = await saved(page, 1);
      assert.match(form.path, /^Individual Life Accident-Sickness Claim Form English_\d{5,6}\.pdf$/);
      assert.match(form.text, /^%PDF-/);
      await press(page, 'Submit Claim Online');
      await seeSite(page);
    },
    { store },
  ));

test('requests can be made online; a policy without loans offers none', () =>
  journey(
    async (page, sandbox) => {
      const body = { status: true, data: { availableLoanLimit: null } };
      await stubResponse(sandbox, {
        method: 'GET',
        path: `${v1}/payment/financial-detail/10000002`,
        status: 200,
        body,
      });
      await openPolicy(page, 'Education Plan');
      await press(page, 'Online Submission');
      const change = page.getByRole('button', { name: /^Change of contact details/ });
      await change.waitFor();
      await seeNo(page.getByRole('button', { name: /^Loan Submission/ }));
      await change.click();
      await seeSite(page);
    },
    { store },
  ));
