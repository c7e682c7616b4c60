/*
 * Walks through creating, upgrading and deleting accounts in a browser, from the first question
 * about policies to a login with the new password. The small helpers each fill in one page, and
 * the tests chain them in the order in which the app shows those pages. Policy numbers, mobile
 * numbers and e-mail addresses pick the sandbox's response, so changing one changes the course of
 * a test. Besides the screens, the tests check the sandbox's request log for how often, by which
 * method and with which fields the app registered, and the page's storage for the session.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import type { Page } from 'playwright-core';
import { signedInStore } from '../../sandbox/sessions';
import { closeBrowser, eventually, journey } from '../support/browser';
import {
  back,
  failOnce,
  field,
  leaveSheet,
  openPage,
  press,
  release,
  see,
  seeNo,
  seeRoute,
  seeStored,
  seeValue,
  sent,
  stored,
  stubResponse,
  tab,
  type,
  untilHandled,
} from '../support/steps';

after(closeBrowser);

/** The home tab's promotion has been seen. */
const loggedOut = { store: { '@isAppIntroDone': 'false', isPromoBanner: 'true' } };
/**
 * Shown for 171234567, which has 9 digits, and for 0712345678, which has 10 but starts with 0. The
 * accepted 1712345678 has 10 and starts with 1.
 */
const NUMBER_PROBLEM = 'Please enter a valid mobile number, excluding +880';

/**
 * The option is the radio button's label, and it decides which pages follow, so the helper called
 * next has to match it.
 */
async function startAs(page: Page, option: string) {
  await page.getByRole('radio', { name: option }).click();
  await press(page, 'Continue');
}

async function enterNumber(page: Page, number: string) {
  await type(page, 'Primary Number', number);
  await press(page, 'Continue');
}

/**
 * A full six-digit code is sent as soon as it is typed, so callers press nothing afterwards. A
 * shorter one needs "Submit", as the test of wrong codes shows.
 */
const enterCode = (page: Page, code = '123456') => type(page, 'Verification code', code);

/**
 * Leaves "Continue" to the caller, because the corporate form has one more required field. The
 * default policy has no account yet; P1002 already has one.
 */
async function enterPolicy(page: Page, number = 'P1001') {
  await type(page, 'Policy Number', number);
  await type(page, 'Date of Birth', '01/01/1990');
}

/**
 * An address whose deletion is pending is refused right here, but one that is already taken passes
 * this page and is refused only after the password has been submitted.
 */
async function enterEmail(page: Page, address: string) {
  await type(page, 'Email', address);
  await press(page, 'Continue');
}

/**
 * Expects an empty or refused password page and fills both fields alike. Its default must be the
 * password given to logIn afterwards.
 */
async function createPassword(page: Page, password = 'Sylhet2024x') {
  await type(page, 'Password', password);
  await type(page, 'Confirm Password', password);
  await press(page, 'Create Password');
}

/**
 * Ends with the request that registers the member, without waiting for the welcome page; the
 * caller's next press does that.
 */
async function registerWithoutPolicy(page: Page) {
  await startAs(page, "I currently don't own any Orvanta policy");
  await enterNumber(page, '1712345678');
  await enterCode(page);
  await type(page, 'Given Name', 'Rahim');
  await press(page, 'Continue');
}

/** Logs in until the server asks where to send the code, which proves that the password is right. */
async function logIn(page: Page, password: string) {
  // Starts on the page that confirms a new account. The username is not typed, because the login
  // form is already filled with the address just registered.
  await press(page, 'Log In');
  await type(page, 'Password', password);
  await press(page, 'Submit');
  await page.getByRole('radio').first().waitFor();
}

test('without a policy, a number and a name are enough', () =>
  journey(async (page, sandbox) => {
    // Pressing on without a choice must ask for one instead of opening a page.
    await press(page, 'Continue');
    await see(page, 'Please select one to proceed');
    await startAs(page, "I currently don't own any Orvanta policy");
    for (const number of ['171234567', '0712345678']) {
      await type(page, 'Primary Number', number);
      await see(page, NUMBER_PROBLEM);
    }
    await seeNo(page.getByRole('button', { name: 'Close' }));
    await enterNumber(page, '1712345678');
    await page.getByText('ending in 5678').waitFor();
    await enterCode(page);

    await type(page, 'Given Name', 'Rahim-1');
    await see(page, 'Please enter letters only (A-Z, a-z)');
    await type(page, 'Given Name', 'Rahim');
    // The registration itself succeeds and only the request for a token fails. The second
    // "Continue" must then fetch the token without registering again, which the single confirm
    // request below proves. The typed name has to stay in its field for that retry.
    await failOnce(sandbox, 'POST', '/auth/oauth2/token');
    await press(page, 'Continue');
    await see(page, 'Please try again later.');
    await seeValue(field(page, 'Given Name'), 'Rahim');
    await press(page, 'Continue');
    await see(page, 'Welcome to Kestrel');
    assert.equal((await sent(sandbox, '/auth/v1/register/confirm')).length, 1);

    await press(page, 'Go to Dashboard');
    await tab(page, 'Home').waitFor();
    // These keys mark a session without a full account. The intro flag stays "false" here, whereas
    // the upgrade to a full account turns it to "true".
    await seeStored(page, 'secure:@Issuer', 'VITALIS');
    await seeStored(page, '@givenName', 'Rahim');
    await seeStored(page, '@isAppIntroDone', 'false');
    // Both keys must hold a local time with the +06:00 offset and no fraction of a second. A
    // missing key becomes an empty string, which fails the pattern.
    for (const key of ['@NORMALLOGIN', '@NONREGLOGIN'])
      assert.match((await stored(page, key)) ?? '', /^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d\+06:00$/);
  }, loggedOut));

test("a policy holder's number is rejected, and maintenance shows a notice", () =>
  journey(async (page) => {
    await startAs(page, "I currently don't own any Orvanta policy");
    // The number picks the response: this one stands for maintenance, and 1711111111, tried after
    // it, belongs to a policy holder. The notice has to be closed before the number page can be
    // used again.
    await enterNumber(page, '1722222222');
    await see(page, 'App is under maintenance.');
    await leaveSheet(page, 'Cancel');
    await enterNumber(page, '1711111111');
    await see(page, 'This mobile number has been tied to an existing policy number.');
    await press(page, 'Register');
    await see(page, 'Which option applies to you?');
  }, loggedOut));

test('the server counts wrong codes; a new code can be requested after three minutes', () =>
  journey(async (page, sandbox) => {
    await startAs(page, "I currently don't own any Orvanta policy");
    // The clock has to be replaced before the number is entered, because that starts the
    // countdown, and a timer set on the real clock could not be moved forward.
    await page.clock.install();
    await enterNumber(page, '1712345678');
    // Accepts 3:00 and 2:59 down to 2:30, leaving half a minute for slow steps while still telling
    // a restarted countdown from an old one.
    const freshCountdown = page.getByText(/Resend OTP in (3:00|2:[3-5]\d) mins/); // the clock runs on
    await freshCountdown.waitFor();
    // Three digits are refused in the form: the log at the end has exactly three validations, one
    // for each full code typed further down.
    await enterCode(page, '123');
    await press(page, 'Submit');
    await see(page, 'Invalid verification code');
    // Moves the clock by 181 seconds, one more than the three minutes of the countdown, so the
    // link to resend is available.
    await page.clock.fastForward(181_000);
    const resend = () => page.getByRole('link', { name: 'Resend OTP' }).click();
    await stubResponse(sandbox, { method: 'POST', path: '/auth/v1/otp/sendOtp', status: 400, body: {}, times: 1 });
    await resend();
    await see(page, 'You have reached the attempt limit to resend OTP.');
    await leaveSheet(page, 'Close');
    // The request is aborted inside the browser and does not reach the sandbox. That is why four
    // sends leave three entries below: the first code, the refused resend and the one that
    // succeeds.
    await page.route('**/otp/sendOtp', (route) => route.abort(), { times: 1 });
    await resend();
    await see(page, 'Please try again later.');
    await resend();
    await freshCountdown.waitFor();
    assert.deepEqual(
      (await sent(sandbox, '/auth/v1/otp/sendOtp')).map(({ body }) => body.isResend),
      [false, true, true],
    );

    // The countdown of attempts is part of each response: the first wrong code leaves 2, the
    // second leaves 1, and the third ends the registration.
    await enterCode(page, '000000');
    await see(page, 'Please enter a valid OTP. You have 2 attempt(s) left.');
    await enterCode(page, '000000');
    await see(page, 'Please enter a valid OTP. You have 1 attempt(s) left.');
    await enterCode(page, '000000');
    await see(page, 'Please try to register again.');
    await press(page, 'Log In');
    await see(page, 'Which option applies to you?');
    assert.equal((await sent(sandbox, '/auth/v1/otp/validate')).length, 3);
  }, loggedOut));

test('a personal policy leads to an account that can log in', () =>
  journey(async (page, sandbox) => {
    await startAs(page, 'I own a personal Orvanta policy');
    // The first policy already has an account. Closing the sheet leaves the form in place, so a
    // second policy can be typed over it.
    await enterPolicy(page, 'P1002');
    await press(page, 'Continue');
    await see(page, 'You already have an account with this policy number');
    await leaveSheet(page, 'Close');
    await enterPolicy(page);
    await press(page, 'Continue');
    await page.getByText('ending in 5678').waitFor();
    await enterCode(page);
    await enterEmail(page, 'pending@example.test');
    await see(page, 'Request to delete your account is in progress');
    await leaveSheet(page, 'Close');
    await enterEmail(page, 'rahim.khan@example.test');

    // A password must not contain certain words or the part of the e-mail address before the @.
    // Case is ignored: "Rahim.Khan1" is refused for "rahim.khan". When two words match, the
    // message lists both, separated by a comma.
    for (const [password, text] of [
      ['Password1', 'Please avoid using "Password" in your password'],
      ['OrvantaPassword1', 'Please avoid using "Orvanta,Password" in your password'],
      ['Rahim.Khan1', 'Please avoid using "rahim.khan" in your password'],
    ] as const) {
      await type(page, 'Password', password);
      await see(page, text);
    }
    await type(page, 'Password', 'Dhaka2024x');
    await type(page, 'Confirm Password', 'Dhaka2024');
    await see(page, 'Passwords do not match');
    await createPassword(page, 'Dhaka2024x');
    await see(page, 'Thank you for creating your Orvanta Account');
    // Earlier steps may have used paths with the same beginning, so only the last two requests
    // count: the registration and its confirmation. The list of keys is compared in order and has
    // no profileUuid, which an upgrade does send.
    const [registered, confirmed] = await sent(sandbox, '/auth/v1/register/').then((all) => all.slice(-2));
    assert.deepEqual(Object.keys(registered?.body ?? {}), ['uuid', 'username', 'email', 'password']);
    assert.equal(confirmed?.path, '/auth/v1/register/confirm');

    await press(page, 'Log In');
    await seeValue(field(page, 'Username (Email)'), 'rahim.khan@example.test');
    await logIn(page, 'Dhaka2024x');
  }, loggedOut));

test('a late response for a personal policy opens nothing over another registration flow', () =>
  journey(async (page, sandbox) => {
    const path = '/auth/v1/otp/sendOtp';
    // The response is held back until release is called, so the user can leave the page while the
    // request is still open.
    await stubResponse(sandbox, { method: 'POST', path, hold: true, times: 1 });
    await startAs(page, 'I own a personal Orvanta policy');
    await enterPolicy(page);
    await press(page, 'Continue');
    // Going back must wait until the sandbox has the request; otherwise there might be no late
    // response to test.
    await eventually(async () => assert.equal((await sent(sandbox, path)).length, 1));
    await back(page);
    await startAs(page, "I currently don't own any Orvanta policy");
    await field(page, 'Primary Number').waitFor();
    // The route is checked only after the page has dealt with the released response. Checked
    // earlier, it would be right even if that response opened a page a moment later.
    await untilHandled(page, path, () => release(sandbox));
    await seeRoute(page, 'registrationEnterMobileNumber');
  }, loggedOut));

test('a corporate policy member adds a number and a name; a taken e-mail address and a weak password are rejected', () =>
  journey(async (page, sandbox) => {
    await startAs(page, "I am covered under my company's Orvanta policy");
    await enterPolicy(page);
    await press(page, 'Continue');
    // The employee number is the one thing still missing, so this message belongs to it. The
    // policy and the date stay filled in for the second "Continue".
    await see(page, 'This field is required');
    await type(page, 'Employee ID Number', 'E-7');
    await press(page, 'Continue');
    await enterNumber(page, '1812345678');
    await enterCode(page);
    await type(page, 'First Name', 'Nadia');
    await type(page, 'Last Name (Optional)', 'Islam');
    await press(page, 'Continue');
    // The two refusals lead back to different pages: a taken address to the e-mail page, a weak
    // password to the password page. Hence only the first is followed by enterEmail.
    await enterEmail(page, 'amina@example.test');
    await createPassword(page);
    await see(page, 'This username (email) has been registered');
    await leaveSheet(page, 'OK');
    await enterEmail(page, 'nadia@example.test');
    await createPassword(page, 'Welcome2024');
    await see(page, 'You need a stronger password');
    await leaveSheet(page, 'OK');
    await createPassword(page);
    await see(page, 'Thank you for creating your Orvanta Account');
    // Although the password page is submitted three times in this test, this path gets one POST
    // and then one PUT; the refused attempts add nothing to it.
    const requests = await sent(sandbox, '/auth/v1/register/policy');
    assert.deepEqual(
      requests.map(({ method }) => method),
      ['POST', 'PUT'],
    );
    await press(page, 'Log In');
    await logIn(page, 'Sylhet2024x');
  }, loggedOut));

test('a member without an account gets a full one, and logs in with it', () =>
  journey(async (page, sandbox) => {
    await registerWithoutPolicy(page);
    await press(page, 'Go to Dashboard');
    await press(page, 'Create Account');
    await type(page, 'First Name', 'Rahim');
    await press(page, 'Continue');
    await enterEmail(page, 'rahim.new@example.test');
    await createPassword(page);
    await see(page, 'Thank you for creating your Orvanta Account');

    // An upgrade changes the existing member, so it is a PUT, and its reference header must equal
    // the profile's id in the body.
    const upgrades = await sent(sandbox, '/auth/v1/register/user');
    assert.deepEqual(
      upgrades.map(({ method, headers, body }) => [method, headers['x-referenceid'] === body.profileUuid]),
      [['PUT', true]],
    );
    // Both requests must carry the same uuid, which ties the full account to the registration made
    // at the start of the test.
    assert.equal(upgrades[0]?.body.uuid, (await sent(sandbox, '/auth/v1/register/confirm'))[0]?.body.uuid);
    // The old session ends with the upgrade: its token is revoked once and removed from storage.
    // Tabs are looked for among hidden elements too, so the home screen must be gone and not
    // merely covered.
    assert.equal((await sent(sandbox, '/auth/oauth2/revoke')).length, 1);
    await seeStored(page, 'secure:@Token', null);
    await seeStored(page, '@isAppIntroDone', 'true');
    await seeNo(page.getByRole('tab', { includeHidden: true }));
    // A screen still alive after the revocation could send a request with the dead token and get a
    // 401. The empty list shows that none did.
    const refused = (await sent(sandbox)).filter(({ status }) => status === 401);
    assert.deepEqual(
      refused.map(({ path }) => path),
      [],
    );

    await back(page);
    await seeRoute(page, 'registrationPolicyCheck');
    await page.getByRole('link', { name: 'Log In' }).click();
    // logIn does not fit here, because it waits for a choice of where to send the code. This
    // account goes straight to the code page.
    await press(page, 'Log In');
    await type(page, 'Password', 'Sylhet2024x');
    await press(page, 'Submit');
    await page.getByText('ending in 5678').waitFor();
  }, loggedOut));

test('an account is deleted by its owner only', () =>
  journey(
    async (page) => {
      // Opens the password page directly with its parameter, skipping the questions about the
      // reason for leaving.
      await openPage(page, 'delectEnterPassword', { username: 'amina@example.test' });
      await type(page, 'Password', 'Sunset24');
      await press(page, 'Submit');
      await see(page, 'Password is incorrect');
      await leaveSheet(page, 'OK');
      await type(page, 'Password', 'Sunrise42');
      await press(page, 'Submit');
      await see(page, 'Your account deletion request has been received');
      // Once the request is accepted the session is gone. Logging in again must then be refused at
      // the username, before a password is asked for.
      await seeStored(page, 'secure:@Token', null);
      await press(page, 'Done');
      await see(page, 'You have logged out.');
      await type(page, 'Username (Email)', 'amina@example.test');
      await press(page, 'Log In');
      await see(page, 'Request to delete your account is in progress');
    },
    { store: signedInStore('amina@example.test') },
  ));

test('a registration beside a signed-in account makes a new one and leaves that account alone', () =>
  journey(
    async (page, sandbox) => {
      await openPage(page, 'registrationPolicyCheck');
      await startAs(page, 'I own a personal Orvanta policy');
      await enterPolicy(page);
      await press(page, 'Continue');
      await enterCode(page);
      await enterEmail(page, 'nadia@example.test');
      await createPassword(page);
      await see(page, 'Thank you for creating your Orvanta Account');
      // Although someone is signed in, the request is a POST without a profileUuid. A PUT carrying
      // that id would turn the existing member into the new account, as the upgrade test does on
      // purpose.
      const requests = await sent(sandbox, '/auth/v1/register/user');
      assert.deepEqual(
        requests.map(({ method, body }) => [method, body.profileUuid]),
        [['POST', undefined]],
      );
      await press(page, 'Log In');
      await logIn(page, 'Sylhet2024x');
    },
    { store: signedInStore('rahim.khan@example.test') },
  ));
