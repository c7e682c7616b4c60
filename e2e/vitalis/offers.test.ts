/*
 * Follows the offers from the home tab through category, vendor and offer to its document and to a
 * consultation. One test reads the visits logged on the way, one goes back through the same
 * levels, and one feeds the pages with failing or sparse answers. The three share a store, and
 * each changes the sandbox only before the step that sends the request concerned.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { signedInStore } from '../../sandbox/sessions';
import { closeBrowser, eventually, journey } from '../support/browser';
import { back, failOnce, openPage, press, see, sent, settled, stubResponse, tab } from '../support/steps';

after(closeBrowser);

const store = signedInStore('rahim.khan@example.test');
const OFFERS = '/home-dashboard/v2/my-offers';
const LOG = '/health-mart/v1/vendors/page-visited-log';

test('the home tab leads to an offer, and to a consultation that names it', () =>
  journey(
    async (page, sandbox) => {
      await press(page, 'Health Up to 30% off');
      await press(page, 'Shapla City Hospital Check-ups, scans and specialists in Dhaka and Chattogram. View All (2)');
      // Requests still under way are allowed to finish before the failure is set up.
      await settled(page);
      await failOnce(sandbox, 'GET', '/offers/501.pdf');
      // The pattern fixes the day but accepts any year, and its anchors make sure that the
      // button's name holds nothing else.
      await page.getByRole('button', { name: /^Validity: 06\/30\/\d{4} Health check-up for two 30% off$/ }).click();
      await see(page, 'Error loading Data: the document cannot be reached.');
      await press(page, 'Try again');
      await page.locator('iframe[src$="/offers/501.pdf"]').waitFor();
      await press(page, 'Book a free insurance consultation');
      await page.getByRole('button', { name: /^Be a Orvanta policy holder/ }).click();
      await see(page, 'Mobile Number');
      // One entry for each level, in the order of the visit. The last one carries 501 again, which
      // shows that the consultation is tied to the offer it was opened from.
      const visits = ['category 1', 'vendor 11', 'offer 501', 'book_free_consultation 501'];
      // The log may be complete only after the form is visible, so the list is read afresh on each
      // attempt.
      await eventually(async () => {
        const logs = await sent(sandbox, LOG);
        assert.deepEqual(
          logs.map(({ body }) => `${body.category} ${body.vendorId}`),
          visits,
        );
      });
    },
    { store },
  ));

test('going back passes through the categories, also when coming from the home tab', () =>
  journey(
    async (page, sandbox) => {
      await press(page, 'Health Up to 30% off');
      await press(page, 'Clear View Opticians New offers are on their way. View All (0)');
      await see(page, 'Nothing here yet');
      await press(page, 'Back');
      await see(page, 'Shapla City Hospital');
      await press(page, 'Back');
      await see(page, 'My Offer');

      await settled(page);
      await failOnce(sandbox, 'GET', `${OFFERS}/vendors/3`);
      await press(page, 'Travel Up to 20% off');
      await press(page, 'Try again');
      await see(page, 'Long Beach Resort');
      // The category was opened straight from the home tab, yet going back stops at the categories
      // first. That is why two steps are needed, one with the hardware button and one with the
      // button on the page.
      await back(page);
      await press(page, 'Back');
      await tab(page, 'Home').waitFor();
    },
    { store },
  ));

test('categories that could not be loaded can be tried again; a vendor and an offer need only a title', () =>
  journey(
    async (page, sandbox) => {
      const answer = { method: 'GET', path: `${OFFERS}/categories` };
      // Set up without a limit, so the categories go on failing, even after the reload, until the
      // second stub takes over.
      await stubResponse(sandbox, { ...answer, status: 503, body: {} });
      await page.reload(); // the home tab may have loaded them already
      await openPage(page, 'MyOffer');
      await page.getByRole('button', { name: 'Try again' }).waitFor();
      await stubResponse(sandbox, { ...answer, status: 200, body: { data: [{ id: 2, title: 'Restaurants' }] } });
      await press(page, 'Try again');
      await see(page, 'Restaurants');

      // The same body answers for the vendors and for the offers. The null entry has to be
      // skipped, and the other one has no count, date or document: the vendor shows a plain View
      // All, and the offer ends in the document error.
      await stubResponse(sandbox, {
        method: 'GET',
        path: `${OFFERS}/*`,
        status: 200,
        body: { data: [null, { id: 7, title: 'Cafe' }] },
      });
      await press(page, 'Restaurants');
      await press(page, 'Cafe View All');
      await press(page, 'Cafe');
      await see(page, 'Error loading Data: the document cannot be reached.');
    },
    { store },
  ));
