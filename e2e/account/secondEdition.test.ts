/*
 * Walks through login, registration and password changes of the second market's pages, which open
 * inside the host app from its gallery. Every test goes through inHost, which starts logged out
 * and hands over once that page has been opened. The wizards run in dialogs that keep their
 * earlier pages in the document, so the helpers look for visible elements and wait for each step
 * to arrive before typing. The last group of tests repeats one long walk with spoiled responses,
 * to show that no step goes on without a usable one.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import type { Page } from 'playwright-core';
import { closeBrowser, journey } from '../support/browser';
import {
  asked,
  button,
  heading,
  open,
  press,
  seeCount,
  seeNo,
  seeRoute,
  seeStored,
  sent,
  stored,
  stubResponse,
  tick,
  type,
} from '../support/steps';

after(closeBrowser);

/**
 * An account the sandbox already has. Its last four digits, 0001, reappear in the hint about where
 * the code was sent.
 */
const MEMBER = '9800000001';
const SENSOR_SLOT = 'secure:@BiometricCredentials';
const SERVER_ERROR = 'Something went wrong.';
const WRONG_CODE = 'Invalid verification code';
const PASSWORD_CHANGED = 'Your account password has been successfully updated!';

/**
 * Waits for the host's own login screen before opening the gallery, so that the jump comes after
 * the app's first navigation. The type of walk is taken from journey, which keeps the two
 * signatures in step.
 */
const inHost = (walk: Parameters<typeof journey>[0]) =>
  journey(
    async (page, sandbox) => {
      await seeRoute(page, 'loginScreen');
      await open(page, 'Gallery', { page: 'secondMarket' });
      await walk(page, sandbox);
    },
    { store: { '@isAppIntroDone': 'true' } },
  );

/** A wizard keeps all its pages in the document, and the stack its covered screens. */
const shown = (page: Page, text: string | RegExp) => page.getByText(text, { exact: true }).filter({ visible: true });
/**
 * Several visible elements can carry the same text, and Playwright refuses to wait on more than
 * one match, so the last in the document is taken.
 */
const seeShown = (page: Page, text: string | RegExp) => shown(page, text).last().waitFor();
/**
 * Waits for the count to reach zero, so a dialog that is still closing is not mistaken for part of
 * the next step.
 */
const allClosed = (page: Page) => seeCount(page.getByRole('dialog'), 0);

/**
 * Needs the logged-out page, where "Profile" leads to the disclaimer first. A caller already past
 * the disclaimer presses "Login" or "Register" itself.
 */
async function openWizard(page: Page, name: 'Login' | 'Register') {
  await press(page, 'Profile');
  await heading(page, 'Disclaimer Notice').waitFor();
  await press(page, name);
}

/** A step ignores taps until it has slid in. */
const onStep = (page: Page, title: string) => heading(page, title).click({ trial: true });

/**
 * The exact label keeps "Password" from matching "Confirm Password" or "Current Password". Covered
 * pages remain in the document, hence the filter for visible fields and the choice of the last
 * one.
 */
const fill = (page: Page, label: string, text: string) =>
  page.getByLabel(label, { exact: true }).filter({ visible: true }).last().fill(text);

async function typeLogin(page: Page, userName: string, password: string) {
  // The trial click in onStep runs Playwright's checks for a visible, still and uncovered element
  // without clicking it, so typing starts once the page has stopped moving.
  await onStep(page, 'Log in to Your Account');
  await fill(page, 'Username (Mobile No.)', userName);
  await fill(page, 'Password', password);
}

/**
 * The full code is sent on typing, so a stub meant for its response has to be set before this
 * call.
 */
async function typeCode(page: Page) {
  await onStep(page, 'Verify Your Account');
  await type(page, 'Verification code', '123456');
}

/**
 * The title is a parameter because registration, password change and password recovery each head
 * this page differently.
 */
async function typeNewPassword(page: Page, title: string, password: string) {
  await onStep(page, title);
  await fill(page, 'Password', password);
  await fill(page, 'Confirm Password', password);
}

/**
 * "No" answers the question about owning a policy. The pattern /./ matches any text, so the box is
 * ticked whatever its label says.
 */
async function typeNameAndNumber(page: Page) {
  await press(page, 'No');
  await onStep(page, 'Enter Your Name and Mobile Number');
  await tick(page, /./);
  await fill(page, 'Your Name', 'Tenzin');
  await fill(page, 'Username (Mobile No.)', '9811111111');
}

async function typePolicy(page: Page) {
  await press(page, 'Yes');
  await onStep(page, 'Enter Your Policy Number');
  await tick(page, /./);
  await fill(page, 'Policy Number', 'NP2001');
}

/**
 * Stops once the code is typed. What follows depends on whether biometric login has been set up,
 * so callers accept it, skip it or go straight on.
 */
async function logIn(page: Page, userName: string, password: string) {
  await typeLogin(page, userName, password);
  await press(page, 'Login');
  await typeCode(page);
}

/**
 * Skipping takes two presses, the second confirming the first, and the dialog must be gone before
 * the page behind it can be used.
 */
async function skipSensor(page: Page) {
  await press(page, 'Skip for now');
  await press(page, 'Skip Biometric Authentication');
  await allClosed(page);
}

/**
 * The stored value is compared as text, so the order of the two keys matters.
 */
const pair = (password: string) => JSON.stringify({ username: MEMBER, password });

test('a member logs in and changes the password; biometric login stores the new one at the next typed login', () =>
  inHost(async (page, sandbox) => {
    await openWizard(page, 'Login');
    await logIn(page, MEMBER, 'Everest24');
    // Accepting the offer stores the name and password just typed, which the check of the slot
    // below confirms.
    await press(page, 'Yes');
    await heading(page, 'Maya Gurung').waitFor();
    await seeStored(page, SENSOR_SLOT, pair('Everest24'));

    await press(page, /^Password/);
    await type(page, 'Current Password', 'Everest25');
    await press(page, 'Next');
    await seeShown(page, 'This is not your current password.');
    await type(page, 'Current Password', 'Everest24');
    await press(page, 'Next');
    await typeNewPassword(page, 'Enter Your new Password', 'Annapurna8');
    await press(page, 'Update');
    await seeShown(page, PASSWORD_CHANGED);
    // Changing the password ends the session, so the new password has to be typed once before the
    // fingerprint can use it.
    await seeStored(page, 'secure:@Token', null);
    await press(page, 'Confirm');
    await seeShown(page, 'Not logged in');

    await openWizard(page, 'Login');
    await logIn(page, MEMBER, 'Annapurna8');
    await heading(page, 'Maya Gurung').waitFor();
    // No dialog may remain here: biometric login is already set up, so this login updates the
    // stored pair without offering it again.
    await allClosed(page);
    await press(page, 'Log Out');
    // The page behind has a button of the same name, so the search is limited to the dialog.
    await page.getByRole('dialog').getByRole('button', { name: 'Log Out' }).click();
    await allClosed(page);
    await press(page, 'Login');
    await press(page, 'Log in with your fingerprint');
    await typeCode(page);
    await heading(page, 'Maya Gurung').waitFor();
    // The fingerprint login sends the stored password, and the last request must carry the new
    // one. The code is still asked for after it.
    assert.equal((await sent(sandbox, '/security/authenticate', 'POST')).at(-1)?.body.password, 'Annapurna8');
  }));

/**
 * Each row first tries the other path and then registers by its own. Fields of the abandoned path
 * must be null in the request. The policy row expects 9800000002 as user name although the test
 * never types it, since there the name comes with the policy.
 */
const REGISTRATIONS = [
  {
    by: 'policy',
    first: typeNameAndNumber,
    second: typePolicy,
    account: { isCustomer: true, userName: '9800000002', policyNumber: 'NP2001', name: null },
  },
  {
    by: 'mobile number',
    first: typePolicy,
    second: typeNameAndNumber,
    account: { isCustomer: false, userName: '9811111111', policyNumber: null, name: 'Tenzin' },
  },
];
for (const { by, first, second, account } of REGISTRATIONS)
  test(`a registration by ${by} sends nothing of the path tried before, and leads to a login`, () =>
    inHost(async (page, sandbox) => {
      await openWizard(page, 'Register');
      await first(page);
      await press(page, 'Request Verification Code');
      await onStep(page, 'Verify Your Account');
      // Leaves the first attempt at the code page, after its details have been sent, which is the
      // point where they could leak into the second attempt.
      await press(page, 'Close');
      await allClosed(page);

      await press(page, 'Register');
      await second(page);
      await press(page, 'Request Verification Code');
      await typeCode(page);
      await typeNewPassword(page, 'Create Your Password', 'Sherpa-x');
      await press(page, 'Create Password');
      await skipSensor(page);
      await seeShown(page, 'Your account is has been successfully registered.');
      const [registration] = await sent(sandbox, '/registration/v1/users/register');
      // The transaction id is taken out before comparing, so the expected objects need not know
      // it. All other fields must match exactly.
      const { transactionId: _, ...body } = registration?.body ?? {};
      assert.deepEqual(body, { ...account, password: 'Sherpa-x' });

      await press(page, 'Login');
      await logIn(page, account.userName, 'Sherpa-x');
      await skipSensor(page);
      await seeShown(page, `Logged in as ${account.userName}`);
    }));

test('a forgotten password is replaced, and the new one logs in', () =>
  inHost(async (page) => {
    await openWizard(page, 'Login');
    await shown(page, 'Forgot password').click();
    await press(page, 'Yes');
    await onStep(page, 'Enter Your Policy Number');
    // This policy belongs to MEMBER, so the hint names the ending 0001 and the new password is
    // later tried with that number.
    await fill(page, 'Policy Number', 'NP1001');
    await press(page, 'Request Verification Code');
    await seeShown(page, /registered mobile ending 0001$/);
    await typeCode(page);
    await typeNewPassword(page, 'Enter Your New Password', 'Annapurna8');
    await press(page, 'Update');
    await allClosed(page);
    await press(page, 'Back To Login');

    await openWizard(page, 'Login');
    await logIn(page, MEMBER, 'Annapurna8');
    await skipSensor(page);
    await heading(page, 'Maya Gurung').waitFor();
  }));

test('the number update screen dials support with a plain link, and ends on its notice', () =>
  inHost(async (page) => {
    await press(page, 'Update number');
    await press(page, 'More information');
    await press(page, 'Call Customer Support');
    // The list must hold exactly one request to open something, a tel: link made of a plus sign
    // and digits without spaces.
    assert.deepEqual(await asked(page, 'open'), [{ what: 'open', url: 'tel:+97710000000' }]);
    await press(page, 'Close');
    // Waits until the sheet with the call button has gone, so that "Submit" is pressed on the
    // screen itself.
    await seeCount(button(page, 'Call Customer Support'), 0);
    await press(page, 'Submit');
    await seeShown(page, 'We will call you within 1 business day.');
    await press(page, 'Done');
    await seeShown(page, 'Not logged in');
  }));

/**
 * Fields that a step might read from a successful response, each present but null, so a check for
 * mere presence would not catch them.
 */
const NULLS = { transactionId: null, mobileNumber: null, Token: null, refresh_token: null, user: null };
/**
 * The rows with isPlainSuccess have status 200 and a valid JSON body, so an operation judged by
 * its status alone rightly takes them as success. The HTML page also has status 200, but it is not
 * marked, because it must count as a failure everywhere.
 */
const SPOILED = [
  {
    what: 'an error response with null fields',
    status: 500,
    body: { errDesc: null, errors: [{ errCode: null, desc: null }] },
  },
  { what: 'an HTML response', status: 200, body: '<!DOCTYPE html><title>Join this Wi-Fi</title>' },
  { what: 'an empty response object', status: 200, body: {}, isPlainSuccess: true },
  { what: 'a response with null fields', status: 200, body: { data: NULLS }, isPlainSuccess: true },
];
// Taking out the name and the flag leaves just status and body in response, ready to be spread
// into a stub.
for (const { what, isPlainSuccess, ...response } of SPOILED)
  test(`no step of a registration, a login or a password change goes on after ${what}`, () =>
    inHost(async (page, sandbox) => {
      // Each stub spoils a single response, so repeating the same step afterwards meets the normal
      // one and the walk can go on.
      const spoil = (path: string) => stubResponse(sandbox, { method: 'POST', path, ...response, times: 1 });
      async function pressAndRetry(name: string, path: string) {
        await spoil(path);
        await press(page, name);
        await seeShown(page, SERVER_ERROR);
        await press(page, 'Retry');
      }
      /** Only the status of these operations is read. */
      const pressPlain = (name: string, path: string) =>
        isPlainSuccess ? press(page, name) : pressAndRetry(name, path);

      await openWizard(page, 'Register');
      await typeNameAndNumber(page);
      // Here the page reports an invalid number instead of a server error and offers no "Retry".
      // The form stays filled, so the same button is simply pressed again.
      await spoil('/registration/v1/users/verify');
      await press(page, 'Request Verification Code');
      await seeShown(page, 'The mobile number you entered is invalid. Please try again.');
      await press(page, 'Request Verification Code');
      await spoil('/registration/v1/verify-otp');
      await typeCode(page);
      await seeShown(page, WRONG_CODE);
      // The code is still in its field, so "Continue" sends it again without typing.
      await press(page, 'Continue');
      await typeNewPassword(page, 'Create Your Password', 'Sherpa-x');
      await pressAndRetry('Create Password', '/registration/v1/users/register');
      await skipSensor(page);

      await press(page, 'Login');
      await typeLogin(page, '9811111111', 'Sherpa-x');
      await pressAndRetry('Login', '/security/authenticate');
      await spoil('/security/verify-otp');
      await typeCode(page);
      await seeShown(page, WRONG_CODE);
      // The wrong-code message has been seen by now, so these two checks come after the response
      // was handled: a spoiled one must neither offer biometric login nor store a token.
      await seeNo(shown(page, 'Enable Biometric Authentication'));
      assert.equal(await stored(page, 'secure:@Token'), null);
      await press(page, 'Continue');
      await skipSensor(page);

      await press(page, 'Profile');
      await press(page, /^Password/);
      await type(page, 'Current Password', 'Sherpa-x');
      // For the rows marked as plain success no stub is set here and the step passes at the first
      // press. The other rows must show the error and succeed on "Retry".
      await pressPlain('Next', '/security/change-password/verify');
      await typeNewPassword(page, 'Enter Your new Password', 'Annapurna8');
      await pressPlain('Update', '/security/change-password/save');
      await seeShown(page, PASSWORD_CHANGED);
    }));
