import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import type { Page } from 'playwright-core';
import { signedInStore } from '../sandbox/sessions';
import { closeBrowser, journey } from './browser';
import { plan, press, see, sent } from './steps';

after(closeBrowser);

const store = signedInStore('amina@example.test');
const SERVICE = '/policy-service/api/v1';

const card = (page: Page, title: string) => page.getByRole('button', { name: title }).last();
const choose = (page: Page, role: 'radio' | 'checkbox', name: string) => page.getByRole(role, { name }).last().click();
const openSupport = (page: Page) => page.getByRole('tab', { name: 'Support' }).click();

test('from the catalogue to a product, its paper, a rider, and back to the catalogue', () =>
  journey(
    async (page, sandbox) => {
      await press(page, 'View All: Orvanta Solutions');
      await see(page, 'Starting From ৳2400/Month');
      await plan(sandbox, { method: 'GET', path: `${SERVICE}/*/get-product`, status: 500, body: {}, times: 1 });
      await choose(page, 'radio', 'Health');
      await press(page, 'Try again');
      await card(page, 'Hospital Care').click();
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

      await card(page, 'Critical Illness').click();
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
      await plan(sandbox, { method: 'GET', path: check, status: 200, body: { aiBasedProcess: false } });
      await openSupport(page);
      await press(page, 'Discover More');
      await press(page, 'Next');
      await see(page, 'Please select an option');
      await choose(page, 'radio', 'Single');
      await press(page, 'Next');
      await see(page, 'Which option is best fit for your needs?');
      await page.evaluate(() => window.phone.back());
      await choose(page, 'radio', 'Married');
      await press(page, 'Next');
      await choose(page, 'checkbox', 'Protect my family');
      await choose(page, 'checkbox', 'A monthly pension');
      await choose(page, 'checkbox', 'Protect my family');
      await press(page, 'Next');
      await choose(page, 'radio', 'Accidents');
      await press(page, 'Next');
      for (const keyword of ['Sleep', 'Heart']) await choose(page, 'checkbox', keyword);
      await press(page, "Let's start the analysis");
      await see(page, 'Please select at least 3 keywords');
      await choose(page, 'checkbox', 'Children');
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

      await card(page, 'Pay less income tax').click();
      await press(page, 'Book A Free Insurance Consultation');
      await see(page, 'Upgrade membership');
    },
    { store },
  ));

test('what is known of the user leads there too; the way back is the support tab', () =>
  journey(
    async (page) => {
      await openSupport(page);
      await press(page, 'Discover More');
      await see(page, 'Female');
      await press(page, 'Close');
      await see(page, 'Products For You'); // which takes the open question away
      await page.getByRole('dialog').waitFor({ state: 'detached' });
      await press(page, 'Back');
      await page.getByRole('button', { name: 'Discover More' }).waitFor();
    },
    { store },
  ));
