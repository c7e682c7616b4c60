import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import type { Page } from 'playwright-core';
import { signedInStore } from '../sandbox/sessions';
import { closeBrowser, journey } from './browser';

after(closeBrowser);

type Sent = { method: string; path: string; body: Record<string, unknown> };
const sent = async (sandbox: string, method: string, part: string) =>
  ((await (await fetch(`${sandbox}/sandbox/requests`)).json()) as Sent[]).filter(
    (request) => request.method === method && request.path.includes(part),
  );

const failOnce = (sandbox: string, method: string, path: string) =>
  fetch(`${sandbox}/sandbox/answers`, {
    method: 'POST',
    body: JSON.stringify({ method, path, status: 500, body: {}, times: 1 }),
  });

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last();
const field = (page: Page, name: string) => page.getByRole('textbox', { name });

/** Opens a page once the home tab has loaded what it shows, the family among it. */
async function openPage(page: Page, route: string, prepare?: () => Promise<unknown>) {
  await page.getByRole('tab', { name: 'Home' }).waitFor();
  await page.waitForLoadState('networkidle');
  await prepare?.();
  await page.evaluate((name) => window.phone.open?.(name), route);
}

async function choose(page: Page, list: RegExp, option: string) {
  await button(page, list).click();
  await page.getByRole('radio', { name: option, exact: true }).click();
}

test('a new member whose photo fails at first is saved once, with the photo', () =>
  journey(
    async (page, sandbox) => {
      await openPage(page, 'Profile');
      await button(page, 'Manage Family Members').click();
      await page.getByText('Add your family members to Vitalis').waitFor();
      await button(page, 'Add Family Member').click();
      await button(page, 'Save').click();
      assert.equal(await page.getByText('This field is required').count(), 4);

      await button(page, 'profile photo').click();
      await button(page, 'Take Photo').click();
      await field(page, 'First Name').fill('Rina');
      await field(page, 'Date of Birth').fill('15031990');
      await choose(page, /^Relationship/, 'Other');
      await field(page, 'Describe Relationship').fill('Aunt');
      await button(page, 'Done').click();
      await choose(page, /^Gender/, 'Female');
      await choose(page, /^Feet/, '5 feet');
      await choose(page, /^Inch/, '7 inch');
      await field(page, 'Weight (KG)').fill('070');

      await failOnce(sandbox, 'PUT', '*/upload-photo');
      await button(page, 'Save').dblclick();
      await page.getByText('Unable to save family member details').waitFor();
      await button(page, 'Save').click();
      await page.getByText(/have been saved to/).waitFor();
      assert.equal(await page.getByRole('button', { name: 'Rina Aunt' }).count(), 1);
      await page.getByRole('button', { name: 'Rina Aunt' }).locator('img').waitFor();

      const [created, ...more] = await sent(sandbox, 'POST', '/associate');
      assert.equal(more.length, 0);
      const { id, dateOfBirth, height, weight, relationship, describeRelationship } = created?.body ?? {};
      assert.deepEqual(
        { id, dateOfBirth, height, weight, relationship, describeRelationship },
        {
          id: undefined,
          dateOfBirth: '15/03/1990',
          height: '5.58',
          weight: '70',
          relationship: 'Other',
          describeRelationship: 'Aunt',
        },
      );
    },
    { store: signedInStore('rahim.uddin@example.test') },
  ));

test('a member is changed, keeps typed fields when the photo goes, and is removed', () =>
  journey(
    async (page, sandbox) => {
      await openPage(page, 'manageFamilyMembersListing');
      await button(page, /Zayan Khan/).click();
      await failOnce(sandbox, 'GET', '*/associate/102');
      await button(page, 'Change').click();
      await button(page, 'Try again').click();
      await field(page, 'First Name').fill('Zayaan');
      await button(page, 'profile photo').click();
      await button(page, 'Remove').click();
      await button(page, 'Save').click();
      await button(page, 'Zayaan Khan Son').click();
      const [change] = await sent(sandbox, 'PUT', '/associate');
      const { id, height, isPhotoRemoved } = change?.body ?? {};
      assert.deepEqual({ id, height, isPhotoRemoved }, { id: 102, height: '4.50', isPhotoRemoved: true });

      await failOnce(sandbox, 'GET', '*/blood-sugar-tracker');
      await button(page, 'Remove').click();
      await page.getByText('Your family member’s personal details have been removed.').waitFor();
      await page.getByRole('button', { name: /Zayaan/ }).waitFor({ state: 'detached' });
      await button(page, /Ayesha Khan/).waitFor();
    },
    { store: signedInStore('rahim.khan@example.test') },
  ));

test('a family that cannot be loaded is not taken for none', () =>
  journey(
    async (page, sandbox) => {
      await openPage(page, 'manageFamilyMembersListing', () => failOnce(sandbox, 'GET', '*/associates'));
      await button(page, 'Try again').click();
      await button(page, /Ayesha Khan/).waitFor();
    },
    { store: signedInStore('rahim.khan@example.test') },
  ));

test('a preference moves only when it is saved', () =>
  journey(
    async (page, sandbox) => {
      const prayer = page.getByRole('switch', { name: 'Prayer timing' });
      await openPage(page, 'Preferences');
      await failOnce(sandbox, 'POST', '*/save-profile-settings');
      await prayer.click();
      await page.waitForLoadState('networkidle');
      assert.equal(await prayer.isChecked(), false);
      await prayer.click();
      await page.getByRole('switch', { name: 'Prayer timing', checked: true }).waitFor();
      await page.evaluate(() => window.phone.back());
      await openPage(page, 'Preferences');
      await page.getByRole('switch', { name: 'Prayer timing', checked: true }).waitFor();
      assert.equal(await page.getByRole('switch', { name: 'Tasbih counter' }).isChecked(), false);
    },
    { store: signedInStore('rahim.khan@example.test') },
  ));
