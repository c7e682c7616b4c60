import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import type { Page } from 'playwright-core';
import { accounts } from '../sandbox/accounts';
import { signedInStore } from '../sandbox/sessions';
import { closeBrowser, journey } from './browser';

after(closeBrowser);

type Request = { method: string; path: string; query: Record<string, string>; body: Record<string, unknown> };

const sent = async (sandbox: string): Promise<Request[]> => (await fetch(`${sandbox}/sandbox/requests`)).json();
const answer = (sandbox: string, planned: object) =>
  fetch(`${sandbox}/sandbox/answers`, {
    method: 'POST',
    body: JSON.stringify({ method: 'GET', status: 200, ...planned }),
  });
const services = (page: Page) =>
  page.getByTestId('Shortcut').evaluateAll((tiles) => tiles.map((tile) => tile.getAttribute('aria-label')));
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

test('the home tab fits the tier, also a raised one', () =>
  journey(
    async (page, sandbox) => {
      await page.getByText('(Standard)').waitFor();
      await button(page, 'Upgrade Membership').waitFor();
      await button(page, /Upgrade to Premium/).waitFor();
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
      const body = { ...profile, elevatedMembership: { elevatedMembership: 'PREMIUM' } };
      await answer(sandbox, { path: `/profile-service/v1/user-profile/version3_${profile?.uuid}`, body });
      await page.reload();
      await page.getByText('(Premium)').waitFor();
      assert.equal(await button(page, /Upgrade to Premium/).count(), 0);
      await page.getByRole('heading', { name: 'Best Deals (5)' }).waitFor();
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
      await answer(sandbox, { path: '/home-dashboard/v2/notifications/latest/*', body: { notifications } });
      await page.reload();
      const cards = button(page, /Go on|Create Account$/).filter({ hasText: /question|policy|saved/ });
      await button(page, 'Remove: A new question').waitFor();
      assert.equal(await cards.count(), 4);
      assert.match(await cards.first().innerText(), /Your information has not been saved/);
      assert.equal(await button(page, /^Remove: /).count(), 3);

      await button(page, 'Remove: Three questions are left').click();
      await page.getByText('A new question').waitFor({ state: 'detached' });
      assert.equal(await cards.count(), 2);
      await cards.first().click();
      await page.getByLabel('First Name').waitFor();
    },
    { store: { ...signedInStore('karim@example.test'), 'secure:@Issuer': 'VITALIS' } },
  ));

test('a promotion shows once, then the question about Islamic features until it is answered', () => {
  const { isPromoBanner: _seen, ...store } = signedInStore('rahim.uddin@example.test');
  return journey(
    async (page, sandbox) => {
      await page.clock.install();
      await page.reload();
      const promotion = page.getByRole('heading', { name: 'Walk with us' });
      const question = page.getByRole('heading', { name: 'Do you want to see Islamic Features in Kestrel?' });
      await promotion.waitFor();
      await button(page, /^Close$/).click();
      await promotion.waitFor({ state: 'detached' });
      await page.getByRole('tab', { name: 'Support' }).click();
      await page.getByRole('tab', { name: 'Home' }).click();
      await page.clock.runFor(500);
      assert.equal((await promotion.count()) + (await question.count()), 0);

      await page.getByRole('tab', { name: 'Support' }).click();
      await page.clock.runFor(5000);
      assert.equal(await question.count(), 0);
      await page.getByRole('tab', { name: 'Home' }).click();
      await question.waitFor();
      await button(page, 'Yes').click();
      await question.waitFor({ state: 'detached' });
      const settings = (await sent(sandbox)).find(({ path }) => path.endsWith('/save-profile-settings'));
      assert.deepEqual(settings?.body.profileSettingsCategory, [
        { activityCategory: 'Prayer', enabled: true },
        { activityCategory: 'Tasbih', enabled: true },
      ]);

      await page.reload();
      await button(page, 'Health Mart').waitFor();
      await page.clock.runFor(6000);
      assert.equal((await promotion.count()) + (await question.count()), 0);
    },
    { store },
  );
});

test('a known consultation begins with its disclaimer', () =>
  journey(
    async (page, sandbox) => {
      await button(page, 'Free Video Consultation').click();
      await button(page, 'Continue').waitFor();
      const clicks = (await sent(sandbox)).filter(({ path }) => path.includes('/user-clicks/'));
      assert.deepEqual(
        clicks.map(({ body }) => body),
        [{ id: 2, feature: 'free_video_consultation', service: 'health' }],
      );
    },
    { store: signedInStore('rahim.khan@example.test') },
  ));

test('sections whose source fails leave the others alone', () =>
  journey(
    async (page, sandbox) => {
      for (const path of ['/home-dashboard/v2/best-deals/app', '/home-dashboard/v2/notifications/latest/*'])
        await answer(sandbox, { path, status: 500, body: {} });
      await page.reload();
      for (const name of ['My Health (8)', 'Best Deals (0)', 'What’s New (4)', 'Orvanta Solutions (6)'])
        await page.getByRole('heading', { name }).waitFor();
    },
    { store: signedInStore('amina@example.test') },
  ));
