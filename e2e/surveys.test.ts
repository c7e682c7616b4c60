import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { signedInStore } from '../sandbox/sessions';
import { closeBrowser, journey } from './browser';
import { press, see, sent } from './steps';

after(closeBrowser);

const store = signedInStore('rahim.khan@example.test');

test('a policy page that stays open asks once how it is', () =>
  journey(
    async (page, sandbox) => {
      const question = page.getByRole('heading', { name: 'How satisfied are you with the overview of your policy?' });
      const waitOnPolicy = async () => {
        await page.getByText('Lifelong Protection').first().click();
        await see(page, 'Policy Details');
        await page.waitForLoadState('networkidle');
        await page.clock.runFor(10_100);
      };
      await page.clock.install();
      await page.reload();
      await waitOnPolicy();
      await question.waitFor();
      await page.getByRole('radio', { name: '5 stars' }).click();
      await page.getByRole('radio', { name: 'Design' }).click();
      await press(page, 'Submit');
      await see(page, 'Thank you for your rating. Please rate us on Google Play Store.');
      await page.clock.runFor(3500);
      await question.waitFor({ state: 'detached' });
      const [saved] = await sent(sandbox, '/data-migration/v1/rating/save-feedback');
      assert.deepEqual([saved?.body.feature, saved?.body.rating, saved?.body.pileIds], ['BASIC_INFO', 5, [3]]);
      const asked = await page.evaluate(() => window.phone.asked());
      assert.ok(asked.some(({ what }) => what === 'ask for a review'));

      await press(page, 'Back');
      const refusal = page.waitForResponse(/get-primary-question/);
      await waitOnPolicy();
      await (await refusal).finished();
      await page.clock.runFor(500);
      assert.equal(await question.count(), 0);
    },
    { store },
  ));

test('the survey vendor hears of a feature that ends, once', () =>
  journey(
    async (page, sandbox) => {
      const title = page.getByRole('heading', { name: 'Rate Blood Sugar Tracker' });
      const leaveTracker = async () => {
        await page.evaluate(() => window.phone.open?.('BSLTracking', { prevRoute: 'dashboard' }));
        await page.getByTestId('back-btn').last().click();
      };
      await page.getByRole('tab', { name: 'Home' }).waitFor();
      await leaveTracker();
      await title.waitFor();
      const survey = page.frameLocator('iframe[title*="/survey?"]');
      await survey.getByAltText('5').waitFor();
      await page.waitForTimeout(2000); // the stars are followed from then on
      await survey.getByAltText('5').click();
      await survey.getByRole('button', { name: 'Send' }).click();
      await survey.getByText('Thank you').waitFor();
      await press(page, 'Close');
      await title.waitFor({ state: 'detached' });
      const asked = await page.evaluate(() => window.phone.asked());
      assert.equal(asked.filter(({ what }) => what === 'ask for a review').length, 1);

      const refusal = page.waitForResponse(/survey\/frequency/);
      await leaveTracker();
      await (await refusal).finished();
      await page.waitForTimeout(500);
      assert.equal(await title.count(), 0);
      assert.equal((await sent(sandbox, '/survey/frequency')).length, 2);
    },
    { store },
  ));
