/*
 * Checks the home tab against the sandbox: the services and offers for a tier, the strip of cards,
 * the timed promotion and question, and what happens when a source fails. The usual path is to
 * change what the sandbox answers with stubResponse, reload the page so that it asks again, and
 * then compare the headings, cards or recorded requests. The later tests look at the traffic
 * itself, with recordRequests collecting URLs in order and repeated picking out duplicates.
 * Waiting for settled before reading requests matters, since a request that is still to come would
 * be missed.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import type { Page } from 'playwright-core';
import { accounts } from '../../sandbox/data/accounts';
import { signedInStore } from '../../sandbox/sessions';
import { closeBrowser, journey } from '../support/browser';
import {
  button,
  heading,
  homeLoaded,
  pauseClock,
  press,
  release,
  see,
  seeCount,
  seeNo,
  sent,
  settled,
  stubResponse,
  tab,
  type,
} from '../support/steps';

after(closeBrowser);

/**
 * Reads each tile's label from its last child, with the first line break turned into a space, so
 * that a label broken over two lines reads 'Health Mart'. The order of the tiles is kept, and the
 * comparison below depends on it.
 */
const services = (page: Page) =>
  page
    .getByTestId('Shortcut')
    .evaluateAll((tiles) => tiles.map((tile) => tile.lastElementChild?.textContent?.replace('\n', ' ')));

test("the home tab matches the member's tier, including an upgraded one", () =>
  journey(
    async (page, sandbox) => {
      await page.getByText('(Standard)').waitFor();
      await button(page, 'Upgrade Membership').waitFor();
      await button(page, /Upgrade to Premium/).waitFor();
      await homeLoaded(page);
      assert.deepEqual(await services(page), [
        'Health Mart',
        'Specialist Consultation',
        'Life Card',
        'All Assessments',
        'Best Deals',
        'Diabetes Management',
        'My Offers',
        'Orvanta Solutions',
      ]);

      const { profile } = accounts.find(({ login }) => login === 'rahim.uddin@example.test') ?? {};
      // Spreading the account's profile and replacing one property makes the tier the sole
      // difference between the two loads.
      const body = { ...profile, elevatedMembership: { elevatedMembership: 'PREMIUM' } };
      await stubResponse(sandbox, {
        method: 'GET',
        status: 200,
        path: `/profile-service/v1/user-profile/version3_${profile?.uuid}`,
        body,
      });
      await page.reload();
      await page.getByText('(Premium)').waitFor();
      await seeNo(button(page, /Upgrade to Premium/));
      await page.getByRole('heading', { name: 'Best Deals (5)' }).waitFor();
      await settled(page);
      // The sandbox's record covers the time before and after the reload, so both memberships must
      // occur in it. The sets ignore order and how often each tier was asked for.
      const tiers = (await sent(sandbox)).filter(({ path }) => path.endsWith('/best-deals/app'));
      assert.deepEqual(new Set(tiers.map(({ query }) => query.membership)), new Set(['Standard', 'Premium']));
    },
    { store: signedInStore('rahim.uddin@example.test') },
  ));

test('someone without a full account is asked to create one; other cards can be dismissed', () =>
  journey(
    async (page, sandbox) => {
      const card = (id: number, category: string, title: string) => ({ id, category, title, link: { name: 'Go on' } });
      const notifications = [
        card(1, 'onboarding', 'Three questions are left'),
        card(2, 'onboarding', 'A new question'),
        card(3, 'membership upgrade', 'Do you hold a policy?'),
      ];
      await stubResponse(sandbox, {
        method: 'GET',
        status: 200,
        path: '/home-dashboard/v2/notifications/latest/*',
        body: { notifications },
      });
      await page.reload();
      // The name pattern finds the buttons of the cards and the text filter keeps those of this
      // test: the three stubbed ones and the one that asks for an account, which makes four.
      const cards = page
        .getByRole('button', { name: /Go on|Create Account$/ })
        .filter({ hasText: /question|policy|saved/ });
      await button(page, 'Remove: A new question').waitFor();
      await seeCount(cards, 4);
      assert.match(await cards.first().innerText(), /Your information has not been saved/);
      await settled(page);
      // A first card scrolled out to the left would have a negative x. A card without a box counts
      // as -1 and fails too.
      assert.ok(((await cards.first().boundingBox())?.x ?? -1) >= 0, 'the strip starts on its first card');
      // Three buttons for four cards: the card about unsaved information, checked above as the
      // first, cannot be dismissed.
      await seeCount(page.getByRole('button', { name: /^Remove: / }), 3);

      // Dismissing one onboarding card takes the other of its category along, so 4 cards become 2:
      // the membership card and the one that asks for an account.
      await press(page, 'Remove: Three questions are left');
      await page.getByText('A new question').waitFor({ state: 'detached' });
      await seeCount(cards, 2);
      await cards.first().click();
      await page.getByLabel('First Name').waitFor();
    },
    { store: { ...signedInStore('karim@example.test'), 'secure:@Issuer': 'VITALIS' } },
  ));

test('a promotion shows once, then the question about Islamic features until it is answered', () => {
  // The rest pattern builds a store without isPromoBanner, so the promotion has not been marked as
  // seen when the app starts.
  const { isPromoBanner: _seen, ...store } = signedInStore('rahim.uddin@example.test');
  return journey(
    async (page, sandbox) => {
      // The clock is replaced before the reload so that the app sets its timers on it. Timers from
      // the first load would still run on real time.
      await page.clock.install();
      await page.reload();
      const promotion = page.getByRole('heading', { name: 'Walk with us' });
      const question = page.getByRole('heading', { name: 'Do you want to see Islamic Features in Kestrel?' });
      await promotion.waitFor();
      // The question comes five seconds after the promotion; the clock is paused so that the test controls them.
      await pauseClock(page);
      // Settling comes first because runFor fires just the timers that exist by then; one that is
      // set after a late response would be missed.
      const pass = async (ms: number) => {
        await settled(page);
        await page.clock.runFor(ms);
      };
      await press(page, 'Close');
      await pass(1000);
      await promotion.waitFor({ state: 'detached' });
      // With the second after closing, the two visits of 500 ms make 2000 ms, less than the five
      // seconds, so neither heading may be there yet.
      for (const name of ['Support', 'Home']) {
        await tab(page, name).click();
        await pass(500);
      }
      await seeNo(promotion.or(question));

      await tab(page, 'Support').click();
      // Brings the total to 7000 ms, past the five seconds, but on another tab: the question has
      // to wait until Home is open again.
      await pass(5000);
      await seeNo(question);
      await page.clock.resume();
      await tab(page, 'Home').click();
      await question.waitFor();
      // The second click of the pair must not save the answer twice; the empty remainder of the
      // list below checks that.
      await button(page, 'Yes').dblclick();
      await question.waitFor({ state: 'detached' });
      await settled(page);
      const [settings, ...more] = await sent(sandbox, /save-profile-settings$/);
      assert.deepEqual(more, []);
      assert.deepEqual(settings?.body.profileSettingsCategory, [
        { activityCategory: 'Prayer', enabled: true },
        { activityCategory: 'Tasbih', enabled: true },
      ]);

      await page.reload();
      await homeLoaded(page);
      // Six seconds exceed the delay of five, so a question that was still planned would have
      // appeared by now.
      await page.clock.runFor(6000);
      await seeNo(promotion.or(question));
    },
    { store },
  );
});

test('a consultation used before opens at its disclaimer and records the click', () =>
  journey(
    async (page, sandbox) => {
      await press(page, 'Free Video Consultation');
      await button(page, 'Continue').waitFor();
      // The disclaimer can show before the click has been recorded, so the requests are read after
      // the page has settled.
      await settled(page);
      const clicks = (await sent(sandbox)).filter(({ path }) => path.includes('/user-clicks/'));
      // Comparing the whole list requires exactly one record; a missing or a doubled one fails as
      // well as a wrong body.
      assert.deepEqual(
        clicks.map(({ body }) => body),
        [{ id: 2, feature: 'free_video_consultation', service: 'health' }],
      );
    },
    { store: signedInStore('rahim.khan@example.test') },
  ));

test('a failed source does not affect the other sections', () =>
  journey(
    async (page, sandbox) => {
      // Neither stub has a limit on its use, so a repeated request fails again. Both are in place
      // before the reload, which makes the page ask for everything anew.
      for (const path of ['/home-dashboard/v2/best-deals/app', '/home-dashboard/v2/notifications/latest/*'])
        await stubResponse(sandbox, { method: 'GET', path, status: 500, body: {} });
      await page.reload();
      // The offers fall to 0, while the sections that do not depend on the two failed sources keep
      // their counts.
      for (const name of ['My Health (8)', 'Best Deals (0)', 'What’s New (4)', 'Orvanta Solutions (6)'])
        await page.getByRole('heading', { name }).waitFor();
    },
    { store: signedInStore('amina@example.test') },
  ));

const PROFILE = '/profile-service/v1/user-profile/version3_*0002';

/** Starts recording. The returned function lists the app's GET requests in the order in which they were sent. */
function recordRequests(page: Page) {
  const urls: string[] = [];
  page.on('request', (request) => {
    if (request.method() === 'GET' && request.resourceType() === 'xhr') urls.push(request.url());
  });
  // Emptying the list while returning it makes each call cover the time since the previous one:
  // the first takes the login, the second the start after the reload.
  return () => urls.splice(0);
}
/**
 * An entry is a repetition if the same URL stands earlier: for a, b, a the last a has index 2 but
 * is found at 0, so the result is [a]. URLs that differ in their query count as different.
 */
const repeated = (urls: string[]) => urls.filter((url, index) => urls.indexOf(url) < index);
/**
 * Matches the profile itself, whose id is the last part of the path, but not an address that
 * continues below it.
 */
const isProfile = (url: string) => /\/user-profile\/[^/]+$/.test(url);
/** A browser has six connections to a host: what is sent later waits for a response. */
const assertPoliciesLead = (urls: string[]) => assert.match(urls.slice(0, 3).join('\n'), /policy-info\/list/);

test('no section is requested twice after a login or a start, and the policies do not wait', () =>
  journey(
    async (page, sandbox) => {
      await type(page, 'Username (Email)', 'amina@example.test');
      await press(page, 'Log In');
      await type(page, 'Password', 'Sunrise42');
      await press(page, 'Submit');
      await page.getByRole('radio', { name: '(SMS)' }).click();
      await press(page, 'Send OTP');
      await type(page, 'Verification code', '123456');
      await press(page, 'Skip for Now');
      // Requests of the login screens have to be finished before recording begins, or they would
      // count as part of the home tab's loading.
      await settled(page);
      const takeRequests = recordRequests(page);
      await press(page, 'Skip Biometric Authentication');
      await homeLoaded(page);
      // The login and the dashboard each load the profile, and each change of route checks the app's version.
      const sections = takeRequests().filter((url) => !isProfile(url) && !/check-app-version|type=LOGIN/.test(url));
      assert.deepEqual(repeated(sections), []);
      assertPoliciesLead(sections);

      // With the profile held back, the policy number and the cards must still appear. A section
      // that waited for the profile would time out here, before release is reached.
      await stubResponse(sandbox, { method: 'GET', path: PROFILE, hold: true });
      await page.reload();
      await page.getByText('#10000003').waitFor();
      await page.getByRole('heading', { name: 'What’s New (4)' }).waitFor();
      await release(sandbox);
      await homeLoaded(page);
      // Unlike after the login, nothing is filtered out: on a plain start even the profile may be
      // requested once at most.
      const atStart = takeRequests();
      assert.deepEqual(repeated(atStart), []);
      assertPoliciesLead(atStart);
    },
    { store: { '@isAppIntroDone': 'true', isPromoBanner: 'true' } },
  ));

test('after a failed profile load the tabs offer to try again', () =>
  journey(
    async (page, sandbox) => {
      await homeLoaded(page);
      // A 204 has no body, and the app must treat such a profile as failed. The first load has
      // finished by now, so it cannot use up the single answer meant for the reload.
      await stubResponse(sandbox, { method: 'GET', path: PROFILE, status: 204, times: 1 });
      await page.reload();
      const retry = page.getByRole('button', { name: 'Try again' });
      await see(page, 'This could not be loaded');
      for (const name of ['Vitalis', 'My Insurance']) {
        await tab(page, name).click();
        await heading(page, name).waitFor();
        // More than one tab may hold this button, and waiting on a locator that matches several
        // elements is an error, hence last().
        await retry.last().waitFor();
      }
      // One press has to repair all the tabs: Home is opened afterwards without another retry and
      // must show the tier and no such button.
      await retry.last().click();
      await button(page, 'Pay Now').waitFor();
      await tab(page, 'Home').click();
      await page.getByText('(Standard)').waitFor();
      await seeNo(retry);
    },
    { store: signedInStore('amina@example.test') },
  ));
