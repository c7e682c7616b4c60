import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { signedInStore } from '../../sandbox/sessions';
import { closeBrowser, journey } from '../support/browser';
import {
  asked,
  failOnce,
  homeLoaded,
  leaveSheet,
  openPolicy,
  press,
  see,
  stored,
  stubResponse,
  tab,
} from '../support/steps';

after(closeBrowser);

const store = signedInStore('rahim.khan@example.test');

test('a policy card leads to its agent, its last receipt and another policy', () =>
  journey(
    async (page) => {
      await openPolicy(page, 'Lifelong Protection');
      await see(page, 'BDT 520,000.00');
      await see(page, 'Zayan Khan');
      await press(page, 'My Agent');
      await press(page, 'Call My Agent');
      assert.deepEqual(
        (await asked(page, 'open')).map(({ url }) => url),
        ['tel:+8801711000099'],
      );
      await leaveSheet(page, 'Close');

      await press(page, 'Last E-Receipt');
      await page.waitForFunction(() => window.phone.asked().some(({ what }) => what === 'save'));
      const [receipt] = await asked(page, 'save');
      assert.equal(receipt?.path, 'Download/Last_E-Receipt-10000001.pdf');
      assert.ok(Number(receipt?.size) > 500);

      await press(page, "More Policy's");
      await page.getByRole('radio', { name: /10000002/ }).click();
      await press(page, 'CONTINUE');
      await see(page, 'Education Plan');
      assert.deepEqual(JSON.parse((await stored(page, '@policyData')) ?? ''), { policyNumber: '10000002' });
      await press(page, 'Back');
      await see(page, 'My Services');
    },
    { store },
  ));

test('going back returns to the tab that the policy was opened from', () =>
  journey(
    async (page) => {
      await tab(page, 'My Insurance').click();
      await openPolicy(page, 'Education Plan');
      await see(page, 'Policy Details');
      await press(page, 'Back');
      await see(page, 'Product You May Like (6)');
      assert.equal(await tab(page, 'My Insurance').getAttribute('aria-selected'), 'true');
    },
    { store },
  ));

test('a missing document shows a message, and a failed section can be reloaded', () =>
  journey(
    async (page, sandbox) => {
      const v1 = '/policy-service/api/v1/policy';
      await homeLoaded(page);
      const refusal = { status: false, data: null, message: 'No premium was paid yet.' };
      await stubResponse(sandbox, { method: 'GET', path: `${v1}/last/e-receipt/report/*`, status: 200, body: refusal });
      await failOnce(sandbox, 'GET', `${v1}/contact/info/*`);
      await press(page, 'Last E-Receipt');
      await see(page, 'No premium was paid yet.');
      assert.deepEqual(await asked(page, 'save'), []);

      await openPolicy(page, 'Lifelong Protection');
      await press(page, 'Try again');
      await see(page, 'rahim.khan@example.test');
    },
    { store },
  ));
