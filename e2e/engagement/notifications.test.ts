import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { signedInStore } from '../../sandbox/sessions';
import { closeBrowser, journey } from '../support/browser';
import { button, openPage, press, see, sent, settled, stubResponse } from '../support/steps';

after(closeBrowser);

const CENTRE = '/notification/v1/notification-center';
const store = signedInStore('rahim.khan@example.test');

test('notifications are listed by category and page, and read once they have been opened', () =>
  journey(
    async (page, sandbox) => {
      await press(page, 'Notifications, some unread');
      await see(page, 'Unread (7)');
      await button(page, /^Unread Due Payment Your premium is due next week\. /).waitFor();
      const list = (await sent(sandbox, CENTRE)).find(({ path, query }) => path === CENTRE && !query.category);
      assert.deepEqual(Object.entries(list?.query ?? {}), [
        ['language-code', 'en'],
        ['profile-uuid', '8b3e4c30-7b3e-11ee-8c99-0242ac120002'],
        ['page', '1'],
        ['size', '10'],
      ]);

      await button(page, /^A check-up near you/).scrollIntoViewIfNeeded();
      await page
        .getByRole('button', { name: /^Premium received/ })
        .nth(2)
        .waitFor();

      await page.getByRole('tab', { name: 'Vitalis', exact: true }).click();
      await button(page, /Due Payment/).waitFor({ state: 'detached' });
      await press(page, /^Unread Welcome to the next tier/);
      await see(page, 'Lifelong Protection');
      await press(page, 'Back');
      await see(page, 'Unread (6)');
      await button(page, /^Welcome to the next tier/).waitFor();
      assert.equal(await page.getByRole('tab', { name: 'Vitalis', exact: true }).getAttribute('aria-selected'), 'true');
    },
    { store },
  ));

test('a tapped push opens its notification; one that arrives meanwhile appears in the lists', () =>
  journey(
    async (page, sandbox) => {
      await button(page, 'Notifications, some unread').waitFor();
      await page.evaluate(() => window.phone.background());
      await page.evaluate(() =>
        window.phone.push(
          { data: { type: 'TYPE_GENERAL_OFFER', uuid: 'n2', category: 'CAT_VITALIS' } },
          { pressed: true },
        ),
      );
      await page.getByRole('heading', { name: 'Happy Birthday!!' }).waitFor();
      await press(page, 'Back');
      await see(page, 'Unread (6)');

      await fetch(`${sandbox}/notification/v1/notification-schedule`, {
        method: 'POST',
        headers: { Authorization: `Bearer ${store['secure:@Token']}` },
        body: JSON.stringify({ notificationType: 'TYPE_LEAD_GEN_INCOMPLETE_IMMED' }),
      });
      await page.evaluate(() =>
        window.phone.push({ title: 'News', data: { type: 'TYPE_X', uuid: 'n15', category: 'CAT_OTHERS' } }),
      );
      await see(page, 'Unread (7)');
      await press(page, /^Unread Are you still interested\?/);
      await press(page, 'Submit interest');
      await see(page, 'Be a Orvanta policy holder');
    },
    { store },
  ));

test('of 500 notifications only a few screens are rendered', () =>
  journey(
    async (page, sandbox) => {
      const items = Array.from({ length: 500 }, (_, index) => ({
        uuid: `n${index}`,
        title: `Notice ${index}`,
        body: 'Text',
      }));
      await stubResponse(sandbox, { method: 'GET', path: CENTRE, status: 200, body: { data: { items } } });
      await openPage(page, 'Notifications');
      await button(page, /^Notice 12 /).waitFor(); // beyond the first batch: the list has filled its window
      await settled(page);
      assert.ok((await page.getByRole('button', { name: /^Notice/ }).count()) <= 25);
    },
    { store },
  ));
