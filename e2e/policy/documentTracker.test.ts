/*
 * Confirms the receipt of a printed policy with a code, passing through a failed sending and a
 * wrong code on the way. The state in the tracker is read before and after, so the confirmation
 * has to reach the sandbox and come back.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { signedInStore } from '../../sandbox/sessions';
import { closeBrowser, journey } from '../support/browser';
import { failOnce, press, see, sent } from '../support/steps';

after(closeBrowser);

const store = signedInStore('rahim.khan@example.test');
const service = '/policy-service/api/v1/document-tracker';
const CONFIRM = 'Confirm Receipt of Policy Document';

test("the receipt of a printed policy is confirmed with the agent's code", () =>
  journey(
    async (page, sandbox) => {
      // Fails the first request for a code, so the second press shows that the button still works
      // after an error.
      await failOnce(sandbox, 'POST', `${service}/sendOtp`);
      await press(page, 'Policy Document Tracker');
      await page.getByRole('listitem', { name: 'Document Delivered, not yet done' }).waitFor();
      await press(page, CONFIRM);
      await see(page, 'Please try again later.');
      await press(page, CONFIRM);

      const code = page.getByLabel('Verification code').last();
      await code.pressSequentially('000000');
      await see(page, 'Invalid verification code');
      // pressSequentially adds to what is there; without clearing, the field would get
      // 000000123456.
      await code.fill('');
      await code.pressSequentially('123456');
      await see(page, 'Thank you for your confirmation');
      // The wrong code was validated too, so the last request is the accepted one.
      const [request] = (await sent(sandbox, `${service}/otp/validate`)).slice(-1);
      const { otpType, policyNumber } = request?.body ?? {};
      assert.deepEqual([otpType, policyNumber], ['DOCUMENTDELIVERY', '10000001']);

      await press(page, 'Go to home');
      await press(page, 'Policy Document Tracker');
      await page.getByRole('listitem', { name: 'Document Delivered, done' }).waitFor();
    },
    { store },
  ));
