import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { signedInStore } from '../../sandbox/sessions';
import { closeBrowser, eventually, journey } from '../support/browser';
import { homeLoaded, open, openPolicy, press, see, seeNo, sent, settled, untilHandled } from '../support/steps';

after(closeBrowser);

const store = signedInStore('rahim.khan@example.test');

test('a policy screen that stays open asks for a rating once', () =>
  journey(
    async (page, sandbox) => {
      const question = page.getByRole('heading', { name: 'How satisfied are you with the overview of your policy?' });
      const waitOnPolicy = async () => {
        await openPolicy(page, 'Lifelong Protection');
        await see(page, 'Policy Details');
        await settled(page);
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
      await untilHandled(page, /get-primary-question/, waitOnPolicy);
      await page.clock.runFor(500);
      await seeNo(question);
    },
    { store },
  ));

/** Runs in the survey's page: clicks the star and returns whether the click was reported to the app. */
function clickIsReported(star: HTMLElement) {
  const bridge = (window as unknown as { ReactNativeWebView: { postMessage(text: string): void } }).ReactNativeWebView;
  const { postMessage } = bridge;
  let isReported = false;
  bridge.postMessage = (text) => {
    isReported = true;
    postMessage(text);
  };
  star.click();
  bridge.postMessage = postMessage;
  return isReported;
}

test('the survey vendor is called once when a feature ends', () =>
  journey(
    async (page, sandbox) => {
      const title = page.getByRole('heading', { name: 'Rate Blood Sugar Tracker' });
      const leaveTracker = async () => {
        await open(page, 'BSLTracking', { prevRoute: 'dashboard' });
        await page.getByRole('heading', { name: 'Rahim Khan' }).waitFor();
        await page.getByTestId('back-btn').last().click();
      };
      await homeLoaded(page);
      await leaveTracker();
      await title.waitFor();
      const survey = page.frameLocator('iframe[title*="/survey?"]');
      // The app's script listens to the stars only some time after the page has loaded.
      await eventually(async () => assert.ok(await survey.getByAltText('5').evaluate(clickIsReported)));
      await survey.getByRole('button', { name: 'Send' }).click();
      await survey.getByText('Thank you').waitFor();
      await press(page, 'Close');
      await title.waitFor({ state: 'detached' });
      const asked = await page.evaluate(() => window.phone.asked());
      assert.equal(asked.filter(({ what }) => what === 'ask for a review').length, 1);

      await untilHandled(page, '/survey/frequency', leaveTracker);
      await seeNo(title);
      assert.equal((await sent(sandbox, '/survey/frequency')).length, 2);
    },
    { store },
  ));
