/*
 * Checks the Vitalis tab and the pathway dashboard: how services are arranged, which step a
 * service opens with, and what closing it leaves behind. The tests sign in as different members,
 * because the tier and the earlier visits in the sandbox decide what is shown. Partner and payment
 * pages are iframes, recognised by their heading. After one has been closed, the app's own page is
 * checked again.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import type { Page } from 'playwright-core';
import { signedInStore } from '../../sandbox/sessions';
import { closeBrowser, journey } from '../support/browser';
import {
  failOnce,
  heading,
  homeLoaded,
  openPage,
  press,
  see,
  seeCount,
  seeNo,
  sent,
  settled,
  sheetClosed,
  stubResponse,
  tab,
} from '../support/steps';

after(closeBrowser);

const openTab = (page: Page) => tab(page, 'Vitalis').click();

test('services are grouped by tier or by kind; an assessment done today is removed from the free tools', () =>
  journey(
    async (page, sandbox) => {
      // The stub reports the daily assessment as done. The page is reloaded afterwards, so that an
      // answer fetched at the start of the journey is not used.
      await stubResponse(sandbox, {
        method: 'GET',
        path: '/home-dashboard/v2/prerequisite/icons/*',
        status: 200,
        body: { data: { dailyAssessmentCompleted: true } },
      });
      await page.reload();
      await homeLoaded(page);
      // Has to be set up before the tab is opened, since opening it loads the pathways.
      await failOnce(sandbox, 'GET', '/care-pathways/v2/*');
      await openTab(page);
      await press(page, 'Try again');
      for (const tier of ['Basic', 'Standard', 'Premium']) await heading(page, tier).waitFor();
      await page.getByRole('button', { name: 'Free Chat Consultation PREMIUM' }).waitFor();

      await press(page, 'Type of Service');
      await heading(page, 'Member Perks').waitFor();
      // The tier headings must go when the grouping changes, not just be joined by the new ones.
      await seeNo(heading(page, 'Basic'));
      // The calculator is there exactly once, so the tools are on the screen. This gives weight to
      // the next check, that the assessment is not among them.
      await seeCount(page.getByRole('button', { name: 'BMI Calculator' }), 1);
      await seeNo(page.getByRole('button', { name: 'Daily Health Assessment' }));
    },
    { store: signedInStore('karim@example.test') },
  ));

test('a consultation used before opens at its disclaimer; the booking screen says that nothing is saved', () =>
  journey(
    async (page, sandbox) => {
      await openTab(page);
      // No Continue is needed before Close, because the introduction is left out for a service
      // used before.
      await press(page, 'Free Video Consultation PREMIUM');
      await press(page, 'Close');
      await sheetClosed(page);
      // The click is reported apart from what the page shows, so the requests are read only after
      // everything has settled. Exactly one report is expected, although the consultation was
      // closed without being started.
      await settled(page);
      const clicks = await sent(sandbox, '/user-activity/v1/user-clicks/');
      assert.deepEqual(
        clicks.map(({ body }) => body),
        [{ id: 1, feature: 'free_video_consultation', service: 'health' }],
      );

      // This member confirms the disclaimer and gets the partner's booking page. Closing it must
      // tell that the details entered there are not kept.
      await press(page, 'Specialist Consultation STANDARD');
      await press(page, 'Continue');
      await page.frameLocator('iframe').getByRole('heading', { name: 'LifePlus' }).waitFor();
      await press(page, 'Close');
      await see(page, 'Your Specialist Consultation information has been cleared.');
    },
    { store: signedInStore('rahim.khan@example.test') },
  ));

test('a member looks through the pathways, reads about a plan and asks for it', () =>
  journey(
    async (page) => {
      await openPage(page, 'DashBoardVitalis');
      // Stepping back from the first view shows Financial Support, and stepping forward returns to
      // the pathway that holds the link used next.
      await press(page, 'Previous pathway');
      await heading(page, 'Financial Support').waitFor();
      await press(page, 'Next pathway');
      await page.getByRole('link', { name: 'Access to Treatments' }).click();
      await heading(page, 'Access to Treatments').waitFor();
      await see(page, 'Current Tier');

      await page.getByRole('link', { name: 'View Details: Premium' }).click();
      await page.getByRole('link', { name: 'Hospital Care Plan' }).click();
      await page.frameLocator('iframe').getByRole('heading', { name: 'Orvanta' }).waitFor();
      await press(page, 'Close');
      // The plan's page lies over the membership plans. Its frame must be gone from the document
      // before the button underneath is pressed.
      await page.locator('iframe').waitFor({ state: 'detached' });
      await page.getByTestId('MembershipPlansModal_primary_btn').click();
      await page.getByLabel('First Name').waitFor();
    },
    { store: signedInStore('amina@example.test') },
  ));

// Nothing stands between the card and the payment sheet for this member: no disclaimer has to be
// confirmed. Closing the sheet brings up the notice about the cart.
test('the cost calculator card opens the payment sheet for a member who has visited the health mart', () =>
  journey(
    async (page) => {
      await openTab(page);
      await press(page, 'Medicine Cost Calculator');
      await page.frameLocator('iframe[src*="/onlinepay/"]').getByRole('heading', { name: 'Orvanta' }).waitFor();
      await press(page, 'Close');
      await page.getByText('cart items have been cleared.').waitFor();
    },
    { store: signedInStore('rahim.khan@example.test') },
  ));
