import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import type { Page } from 'playwright-core';
import { signedInStore } from '../../sandbox/sessions';
import { closeBrowser, journey } from '../support/browser';
import {
  back,
  failOnce,
  pick,
  press,
  see,
  sent,
  settled,
  sheetClosed,
  stubResponse,
  tab,
  tick,
} from '../support/steps';

after(closeBrowser);

const store = signedInStore('amina@example.test');
const SERVICE = '/policy-service/api/v1';

const openSupport = (page: Page) => tab(page, 'Support').click();

test('the catalogue leads to a product, its document and a rider, and back again', () =>
  journey(
    async (page, sandbox) => {
      await press(page, 'View All: Orvanta Solutions');
      await see(page, 'Starting From ৳2400/Month');
      await settled(page);
      await failOnce(sandbox, 'GET', `${SERVICE}/*/get-product`);
      await pick(page, 'Health');
      await press(page, 'Try again');
      await press(page, /Hospital Care/);
      await see(page, 'Up to ৳500,000 a year');
      const lists = (await sent(sandbox, SERVICE)).filter(({ path }) => path.endsWith('/get-product'));
      assert.deepEqual(
        lists.slice(-3).map(({ query }) => query.categoryId),
        ['', '5', '5'],
      );

      await press(page, 'Benefit Summary');
      await page.waitForFunction(() => window.phone.asked().some(({ what }) => what === 'save'));
      const saved = await page.evaluate(() => window.phone.asked().find(({ what }) => what === 'save'));
      assert.equal(saved?.path, 'Download/Benefit_Summary.pdf');

      await press(page, /Critical Illness/);
      await see(page, 'As soon as it is found.');
      await press(page, 'Back');
      await see(page, 'Hospital Care');
      assert.equal(await page.getByRole('radio', { name: 'Health' }).getAttribute('aria-checked'), 'true');
    },
    { store },
  ));

test('four answers lead to recommendations; an answer given again replaces the first', () =>
  journey(
    async (page, sandbox) => {
      const check = `${SERVICE}/product-recommendation/app/check-recommendation-process`;
      await stubResponse(sandbox, { method: 'GET', path: check, status: 200, body: { aiBasedProcess: false } });
      await openSupport(page);
      await press(page, 'Discover More');
      await press(page, 'Next');
      await see(page, 'Please select an option');
      await pick(page, 'Single');
      await press(page, 'Next');
      await see(page, 'Which option is best fit for your needs?');
      await back(page);
      await pick(page, 'Married');
      await press(page, 'Next');
      await tick(page, 'Protect my family');
      await tick(page, 'A monthly pension');
      await tick(page, 'Protect my family');
      await press(page, 'Next');
      await pick(page, 'Accidents');
      await press(page, 'Next');
      for (const keyword of ['Sleep', 'Heart']) await tick(page, keyword);
      await press(page, "Let's start the analysis");
      await see(page, 'Please select at least 3 keywords');
      await tick(page, 'Children');
      await press(page, "Let's start the analysis");
      await see(page, 'Products For You');
      const [answers] = await sent(sandbox, `${SERVICE}/product-recommendation/app/save-answers`);
      assert.deepEqual(
        [answers?.body.questionIds, answers?.body.keywordIds],
        [
          [2, 13, 23],
          [35, 31, 37],
        ],
      );

      await press(page, /Pay less income tax/);
      await press(page, 'Book A Free Insurance Consultation');
      await see(page, 'Upgrade membership');
    },
    { store },
  ));

test('a known user gets recommendations without questions, and back returns to the support tab', () =>
  journey(
    async (page) => {
      await openSupport(page);
      await press(page, 'Discover More');
      await see(page, 'Female');
      await press(page, 'Close');
      await see(page, 'Products For You'); // this dismisses the open quit prompt
      await sheetClosed(page);
      await press(page, 'Back');
      await page.getByRole('button', { name: 'Discover More' }).waitFor();
    },
    { store },
  ));

test('the banner opens the questionnaire for an account without AI-based recommendations', () =>
  journey(
    async (page) => {
      await openSupport(page);
      await press(page, 'Discover More');
      await press(page, 'Next');
      await see(page, 'Please select an option');
    },
    { store: signedInStore('rahim.uddin@example.test') },
  ));
