/*
 * Drives the form that adds a policy, in a browser against the sandbox, and compares what the page
 * shows with the requests that the sandbox received. The tests open the form by its route with
 * openForm, fill and submit it with enter, and then go on to the verification code, to a rejection
 * or back out of the form. They share the signed-in store in phone. Where a test claims that
 * something was not sent, it first waits until the page has dealt with the response that could
 * have caused it.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import type { Page } from 'playwright-core';
import { signedInStore } from '../../sandbox/sessions';
import { closeBrowser, eventually, journey } from '../support/browser';
import {
  back,
  leaveSheet,
  openPage,
  press,
  release,
  see,
  seeRoute,
  sent,
  settled,
  stubResponse,
  tab,
  type,
  untilHandled,
} from '../support/steps';

after(closeBrowser);

const amina = '7a2d3b20-7b3e-11ee-8c99-0242ac120002';
const phone = { store: signedInStore('amina@example.test') };

const openForm = (page: Page) => openPage(page, 'AddPolicy', { uuid: amina });

/**
 * Can be repeated on an open form: after 'P-1001', a second call with 'P1001' must send 'P1001'
 * alone, so typing has to replace what a field holds.
 */
async function enter(page: Page, policyNumber: string) {
  await type(page, 'Policy Number', policyNumber);
  await type(page, 'Date of Birth', '01/01/1990');
  await press(page, 'Submit');
}

test('a policy is added with the code that its phone number gets', () =>
  journey(async (page, sandbox) => {
    await openForm(page);
    await press(page, 'Submit');
    await see(page, 'This field is required');
    await enter(page, 'P-1001');
    await see(page, 'Please enter letters and numbers only, without spaces.');
    await enter(page, 'P1001');
    await type(page, 'Verification code', '123456');
    await see(page, 'Congratulations!');
    await see(page, '#P1001.');

    // Taking the first request also checks the attempts before it: had the empty form or 'P-1001'
    // been sent, that request would be first and the comparison would fail.
    const [added] = await sent(sandbox, '/policy-service/api/v1/register/policy');
    assert.deepEqual(added?.body, {
      profileUuid: amina,
      policyHolderType: 'PERSONAL',
      policyNumber: 'P1001',
      dateOfBirth: '1990-01-01',
    });
    const profileLoads = async () => (await sent(sandbox, `/profile-service/v1/user-profile/version3_${amina}`)).length;
    await settled(page);
    // The count is taken once the page has settled; a profile load still under way would otherwise
    // raise it later and pass for the one that going back causes.
    const before = await profileLoads();
    await back(page); // not to the OTP screen, whose code is used
    await tab(page, 'Home').waitFor();
    await eventually(async () => assert.ok((await profileLoads()) > before, 'the profile is loaded again'));
  }, phone));

test('rejected policies and codes say whom to contact; a lost connection does not', () =>
  journey(async (page) => {
    await openForm(page);
    await enter(page, '10000001');
    await see(page, 'You already have an account with this policy number');
    await leaveSheet(page, 'Close');
    await enter(page, 'P9999');
    await see(page, 'You have entered the incorrect policy information');
    await leaveSheet(page, 'Close');

    // The abort applies to one request. Submit then sends P9999, still in the form, into the
    // broken connection, and the next enter reaches the sandbox again.
    await page.route('**/register/policy', (route) => route.abort(), { times: 1 });
    await press(page, 'Submit');
    await see(page, 'Please try again later.');

    await enter(page, 'P1001');
    await type(page, 'Verification code', '654321');
    await see(page, 'Policy not added!');
    await press(page, 'Call Customer Support');
    const asked = await page.evaluate(() => window.phone.asked());
    assert.deepEqual(asked.at(-1), { what: 'open', url: 'tel:12345' });
  }, phone));

test('a form that was left sends no code and opens no page', () =>
  journey(async (page, sandbox) => {
    await openForm(page);
    // Holding the response keeps the request pending, so that the form can be left between sending
    // and answer.
    await stubResponse(sandbox, { method: 'POST', path: '*/register/policy', hold: true });
    await enter(page, 'P1001');
    await eventually(async () => assert.equal((await sent(sandbox, /register\/policy$/)).length, 1));
    await back(page);
    await page.getByLabel('Policy Number').waitFor({ state: 'detached' });
    // The release happens inside the wait, so the page has handled the late response before the
    // empty list of codes is checked. Checked earlier, the list would be empty whatever the page
    // did.
    await untilHandled(page, /register\/policy$/, () => release(sandbox));
    assert.deepEqual(await sent(sandbox, /otp/i), []);
    await seeRoute(page, 'dashboard');
  }, phone));

test('an added policy whose number has a letter opens its policy page', () =>
  journey(async (page) => {
    await openForm(page);
    await enter(page, 'P1001');
    await type(page, 'Verification code', '123456');
    await see(page, 'Congratulations!');
    await page.evaluate(() => window.phone.back());
    await press(page, /^Lifelong Protection.*P1001/);
    await see(page, 'BDT 180,000.00');
  }, phone));
