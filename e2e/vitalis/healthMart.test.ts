/*
 * Checks the health mart from its disclaimer to the partners' shops, and the medicine shop from
 * the cart to the order preview. The tests share one signed-in store and run in `journey`. A
 * partner's shop is an iframe inside the app, so its content is reached through `pageOf`, while
 * sheets and notices belong to the page itself. Failures are set up in the sandbox before the
 * press that triggers the request, and `sent` then shows how often and with what the app has
 * asked.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import type { Page } from 'playwright-core';
import { signedInStore } from '../../sandbox/sessions';
import { closeBrowser, journey } from '../support/browser';
import {
  back,
  failOnce,
  field,
  homeLoaded,
  leaveSheet,
  open,
  openPage,
  press,
  see,
  seeNo,
  seeValue,
  sent,
  stubResponse,
  tab,
  type,
  untilHandled,
} from '../support/steps';

after(closeBrowser);

/**
 * Shared by the tests, so it is not changed: the Bengali test spreads it into a copy with another
 * locale.
 */
const store = signedInStore('rahim.uddin@example.test');
const SAVE = '/user-activity/v1/save';

/**
 * Finds the frame by a piece of its address: 'arogga' becomes `iframe[src*="/arogga"]`.
 */
const pageOf = (page: Page, partner: string) => page.frameLocator(`iframe[src*="/${partner}"]`);
const openMart = (page: Page) => press(page, 'Health Mart');

test('the first visit is recorded; then the partners’ shops open, without their own header', () =>
  journey(
    async (page, sandbox) => {
      await openMart(page);
      await failOnce(sandbox, 'POST', SAVE);
      // Waiting until the failed request has been handled keeps it apart from the double click
      // that follows, which is the second attempt.
      await untilHandled(page, SAVE, () => press(page, 'Continue'));
      await page.getByRole('button', { name: 'Continue' }).dblclick();
      await see(page, 'Partner Store');
      const visits = await sent(sandbox, SAVE);
      // One failed request and one from the double click. Three would mean that the second click
      // of the pair had been sent as well.
      assert.equal(visits.length, 2);
      assert.deepEqual(visits[1]?.body, {
        uuid: '9c4f5d40-7b3e-11ee-8c99-0242ac120002',
        activityCategory: 'Health Mart',
        activitySubCategory: 'Disclaimer',
      });

      await press(page, 'Arogga Get exciting discount and more');
      await pageOf(page, 'arogga').getByRole('heading', { name: 'Arogga' }).waitFor();
      // An element that does not exist counts as hidden too. The heading is awaited first, so that
      // this check does not pass on a page that is still loading.
      await pageOf(page, 'arogga').getByText('About this app').waitFor({ state: 'hidden' });
      await leaveSheet(page, 'Close');
      await back(page);
      await tab(page, 'Home').waitFor();
      // On the second visit the shops appear without a press on Continue, because the disclaimer
      // has been recorded.
      await openMart(page);
      await see(page, 'Partner Store');
    },
    { store },
  ));

test('a link opens a partner’s page at once, and an already recorded visit does not block it', () =>
  journey(
    async (page, sandbox) => {
      await homeLoaded(page);
      // The link arrives while the app is in the background, and the app then comes to the front.
      // All three calls run in one evaluation, so the test does nothing else between them.
      await page.evaluate(() => {
        window.phone.background();
        window.phone.openLink('https://kestrel.example.test/app/Diagnostics');
        window.phone.foreground();
      });
      await pageOf(page, 'lifeplus').getByRole('heading', { name: 'LifePlus' }).waitFor();
      await leaveSheet(page, 'Close');
      await see(page, 'Partner Store');
      await press(page, 'Back');

      // The sandbox answers with an error status, but its message says that the visit is known.
      // The user must get to the shops all the same.
      await stubResponse(sandbox, {
        method: 'POST',
        path: SAVE,
        status: 400,
        body: { message: 'Activity already visited.' },
      });
      await openMart(page);
      await press(page, 'Continue');
      await see(page, 'Partner Store');
    },
    { store },
  ));

test('a partner’s shop opens once the visit is recorded, and closing it shows a notice on the home tab', () =>
  journey(
    async (page, sandbox) => {
      const LOG = '/health-mart/v1/vendors/page-visited-log';
      const vendors = '/health-mart/v1/vendors/get';
      await homeLoaded(page);
      await failOnce(sandbox, 'GET', vendors);
      await open(page, 'SelectVendor', { category: 'diagnostics', showQuitModal: true });
      await press(page, 'আবার চেষ্টা করুন');
      await see(page, 'বাড়িতেই রক্ত পরীক্ষা, ফলাফল একই দিনে।');
      // The first request is the one that failed, so it is skipped. The default value lets a
      // request that was never repeated end in a failed comparison instead of an exception.
      const [, { query } = { query: {} }] = await sent(sandbox, vendors);
      assert.deepEqual(query, { category: 'diagnostics', 'language-code': 'bd' });

      const partner = page.getByRole('button', { name: /^LifePlus/ });
      // The status is 200 and only the body reports the failure, so the app has to look at
      // `success`. The shop must stay closed until the log is accepted.
      await stubResponse(sandbox, { method: 'POST', path: LOG, status: 200, body: { success: false }, times: 1 });
      await partner.click();
      await see(page, 'এটি সেভ করা যায়নি। অনুগ্রহ করে আবার চেষ্টা করুন।');
      await seeNo(page.getByRole('dialog'));
      await partner.click();
      await pageOf(page, 'lifeplus').getByRole('heading', { name: 'LifePlus' }).waitFor();
      await press(page, 'বন্ধ করুন');
      await see(page, 'আপনি হেলথ মার্ট ত্যাগ করেছেন');
      await leaveSheet(page, 'ঠিক আছে');
      await page.getByRole('tab').first().waitFor();
      const logs = await sent(sandbox, LOG);
      // Both attempts are logged with the same vendor and category: the refused one and the
      // accepted one.
      assert.deepEqual(
        logs.map(({ body }) => [body.vendorId, body.category]),
        [
          [3, 'diagnostics'],
          [3, 'diagnostics'],
        ],
      );
    },
    { store: { ...store, locale: 'bd' } },
  ));

test('medicines go into the cart and through the order, which empties it', () =>
  journey(
    async (page) => {
      await openPage(page, 'MedEasyProducts');
      await press(page, 'Add to Cart: Paracetamol (500 mg)');
      // One pack from the first press and two from the double click make three. They cost ৳36.00
      // together, and one Ibuprofen adds ৳27.50, which gives the ৳63.50 below. Taking the
      // Ibuprofen out again leaves ৳36.00.
      await page.getByRole('button', { name: 'One more: Paracetamol (500 mg)' }).dblclick();
      await type(page, 'Search medicine, health products, etc.', 'ibup');
      await press(page, 'Add to Cart: Ibuprofen (400 mg)');
      await see(page, '৳63.50');
      await press(page, 'View Cart');
      await press(page, 'One less: Ibuprofen (400 mg)');
      await see(page, '৳36.00');

      await press(page, 'Checkout');
      await type(page, 'Full Name', 'Rahim Uddin');
      // The number is typed key by key, so that the field groups the digits during input as it
      // would for a user.
      await field(page, 'Mobile Number').pressSequentially('1711555666');
      await seeValue(field(page, 'Mobile Number'), '1711 555 666');
      await type(page, 'Enter full address', 'House 1, Road 2, Dhaka');
      await press(page, 'Submit Order');
      await see(page, 'Delivery Summary');
      await see(page, 'This is a preview with sample data. No order is sent.');
      // Going back from the summary must keep the form. Only the confirmed order empties the cart,
      // as the total of ৳0.00 shows further down.
      await back(page);
      await seeValue(field(page, 'Full Name'), 'Rahim Uddin');
      await press(page, 'Submit Order');
      await press(page, 'Confirm Order');
      await see(page, 'Your order has not been sent');

      await back(page);
      await see(page, '৳0.00');
      await open(page, 'HealthMart');
      await see(page, 'Partner Store');
      await seeNo(page.getByRole('button', { name: 'View Cart' }));
    },
    { store },
  ));
