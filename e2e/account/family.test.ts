import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { signedInStore } from '../../sandbox/sessions';
import { closeBrowser, journey } from '../support/browser';
import {
  back,
  button,
  choose,
  failOnce,
  homeLoaded,
  open,
  openPage,
  pick,
  press,
  seeCount,
  sent,
  settled,
  type,
  untilHandled,
} from '../support/steps';

after(closeBrowser);

test('a new member whose photo fails at first is saved once, with the photo', () =>
  journey(
    async (page, sandbox) => {
      await openPage(page, 'Profile');
      await press(page, 'Manage Family Members');
      await page.getByText('Add your family members to Vitalis').waitFor();
      await press(page, 'Add Family Member');
      await press(page, 'Save');
      await seeCount(page.getByText('This field is required'), 4);

      await press(page, 'profile photo');
      await press(page, 'Take Photo');
      await type(page, 'First Name', 'Rina');
      await type(page, 'Date of Birth', '15031990');
      await press(page, /^Relationship/);
      await pick(page, 'Other'); // the list stays open and asks for a description
      await type(page, 'Describe Relationship', 'Aunt');
      await press(page, 'Done');
      await choose(page, /^Gender/, 'Female');
      await choose(page, /^Feet/, '5 feet');
      await choose(page, /^Inch/, '7 inch');
      await type(page, 'Weight (KG)', '070');

      await failOnce(sandbox, 'PUT', '*/upload-photo');
      await button(page, 'Save').dblclick();
      await page.getByText('Unable to save family member details').waitFor();
      await press(page, 'Save');
      await page.getByText(/have been saved to/).waitFor();
      await seeCount(page.getByRole('button', { name: 'Rina Aunt' }), 1);
      await page.getByRole('button', { name: 'Rina Aunt' }).locator('img').waitFor();

      const [created, ...more] = await sent(sandbox, /\/associate/, 'POST');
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

test('a member can be edited, keeps typed fields when the photo is removed, and can be deleted', () =>
  journey(
    async (page, sandbox) => {
      await openPage(page, 'manageFamilyMembersListing');
      await press(page, /Zayan Khan/);
      await settled(page);
      await failOnce(sandbox, 'GET', '*/associate/102');
      await press(page, 'Change');
      await press(page, 'Try again');
      await type(page, 'First Name', 'Zayaan');
      await press(page, 'profile photo');
      await press(page, 'Remove');
      await press(page, 'Save');
      await press(page, 'Zayaan Khan Son');
      const [change] = await sent(sandbox, /\/associate/, 'PUT');
      const { id, height, isPhotoRemoved } = change?.body ?? {};
      assert.deepEqual({ id, height, isPhotoRemoved }, { id: 102, height: '4.50', isPhotoRemoved: true });

      await settled(page);
      await failOnce(sandbox, 'GET', '*/blood-sugar-tracker');
      await press(page, 'Remove');
      await page.getByText('Your family member’s personal details have been removed.').waitFor();
      await page.getByRole('button', { name: /Zayaan/ }).waitFor({ state: 'detached' });
      await button(page, /Ayesha Khan/).waitFor();
    },
    { store: signedInStore('rahim.khan@example.test') },
  ));

test('a family that fails to load is not shown as empty', () =>
  journey(
    async (page, sandbox) => {
      await homeLoaded(page);
      await failOnce(sandbox, 'GET', '*/associates');
      await open(page, 'manageFamilyMembersListing');
      await press(page, 'Try again');
      await button(page, /Ayesha Khan/).waitFor();
    },
    { store: signedInStore('rahim.khan@example.test') },
  ));

test('a preference changes only once it is saved', () =>
  journey(
    async (page, sandbox) => {
      const prayer = page.getByRole('switch', { name: 'Prayer timing' });
      await openPage(page, 'Preferences');
      await failOnce(sandbox, 'POST', '*/save-profile-settings');
      await untilHandled(page, /save-profile-settings$/, () => prayer.click());
      await page.getByText('This could not be saved. Please try again.').waitFor();
      assert.equal(await prayer.isChecked(), false);
      await prayer.click();
      await page.getByRole('switch', { name: 'Prayer timing', checked: true }).waitFor();
      await back(page);
      await openPage(page, 'Preferences');
      await page.getByRole('switch', { name: 'Prayer timing', checked: true }).waitFor();
      assert.equal(await page.getByRole('switch', { name: 'Tasbih counter' }).isChecked(), false);
    },
    { store: signedInStore('rahim.khan@example.test') },
  ));
