import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import type { Page } from 'playwright-core';
import { signedInStore } from '../../sandbox/sessions';
import { closeBrowser, eventually, journey } from '../support/browser';
import {
  back,
  button,
  failOnce,
  field,
  homeLoaded,
  leaveSheet,
  open,
  openPage,
  press,
  see,
  seeNo,
  seeStored,
  seeValue,
  sent,
  settled,
  stored,
  stubResponse,
  tab,
  type,
} from '../support/steps';

after(closeBrowser);

/** The home tab's promotion has been seen. */
const signedOut = { '@isAppIntroDone': 'true', isPromoBanner: 'true' };
const phone = { store: signedOut };

async function enterName(page: Page, name = 'amina@example.test') {
  await type(page, 'Username (Email)', name);
  await press(page, 'Log In');
}

async function enterPassword(page: Page, password = 'Sunrise42') {
  await type(page, 'Password', password);
  await press(page, 'Submit');
}

async function proveDevice(page: Page, kind: 'SMS' | 'Email') {
  await page.getByRole('radio', { name: `(${kind})` }).click();
  await press(page, 'Send OTP');
  await type(page, 'Verification code', '123456');
}

const seeHome = (page: Page) => tab(page, 'Home').waitFor();

test('a user logs in with a password after a wrong attempt', () =>
  journey(async (page, at) => {
    await enterName(page);
    await enterPassword(page, 'Sunset24');
    await see(page, 'Login unsuccessful');
    await leaveSheet(page, 'OK');
    await enterPassword(page);
    await proveDevice(page, 'SMS');
    await press(page, 'Skip for Now');
    await press(page, 'Skip Biometric Authentication');
    await seeHome(page);
    await seeStored(page, 'secure:@Issuer', 'PING');
    await homeLoaded(page);
    const banners = async () => (await sent(at, '/health-mart/v1/banner-config')).length;
    const atLogin = await banners();
    for (const name of ['Support', 'Home']) await tab(page, name).click();
    await settled(page);
    assert.equal(await banners(), atLogin, 'The covered login page has fetched its banner');
    const actions = (await sent(at, '/pf-ws/authn/flows')).map(({ query }) => query.action);
    assert.deepEqual(actions.slice(1), [
      'checkUsernamePassword',
      'continueAuthentication',
      'authenticate',
      'selectDevice',
      'checkOtp',
      'continueAuthentication',
    ]);
  }, phone));

test('a new code can be sent to another device', () =>
  journey(async (page) => {
    await page.clock.install();
    await page.reload();
    await enterName(page);
    await enterPassword(page);
    await page.getByRole('radio', { name: '(SMS)' }).click();
    await press(page, 'Send OTP');
    await page.getByText('ending in 0002').waitFor();
    await settled(page);
    await page.clock.fastForward(61_000);
    await page.getByRole('link', { name: 'Resend OTP' }).click();
    await page.getByRole('radio', { name: '(Email)' }).last().click();
    await press(page, 'Send OTP');
    await page.getByText('registered email amina@example.test').waitFor();
    await type(page, 'Verification code', '000000');
    await see(page, 'Invalid verification code');
    await type(page, 'Verification code', '123456');
    await see(page, 'Enable biometric login');
    await back(page);
    await seeHome(page);
  }, phone));

test('seven unknown names lock the page for ten minutes', () =>
  journey(async (page, at) => {
    for (let attempt = 1; attempt <= 7; attempt++) {
      await enterName(page, `nobody${attempt}@example.test`);
      await see(page, 'Your email has not been registered.');
      await eventually(async () => assert.equal((await sent(at, '/auth/v2/login')).length, attempt));
      await settled(page);
    }
    await enterName(page);
    await page.getByText('Please try again after 10 minutes').waitFor();
    assert.equal((await sent(at, '/auth/v2/login')).length, 7);

    await page.evaluate(() => localStorage.setItem('notRegErrCountTime', String(Math.floor(Date.now() / 1000) - 600)));
    await press(page, 'Log In');
    await see(page, 'Enter your password');
    await seeStored(page, 'notRegErrCount', null);
  }, phone));

/** An external link replaces the login screen, whose field was cleared by hand. */
async function comeByLink(page: Page) {
  await type(page, 'Username (Email)', '');
  await page.evaluate(() => {
    window.phone.background();
    window.phone.openLink('https://www.orvanta.example/app/Support');
    window.phone.foreground();
  });
}

test('the last login name is remembered until the user opts out', () =>
  journey(async (page) => {
    for (const name of ['karim@example.test', 'amina@example.test']) {
      await enterName(page, name);
      await see(page, 'Enter your password');
      await press(page, 'Close');
      await press(page, 'Proceed');
    }
    await comeByLink(page);
    await page.waitForFunction(() => document.querySelector('input')?.value === 'amina@example.test');
    await page.getByRole('checkbox', { name: 'Remember me' }).click();
    await comeByLink(page);
    await settled(page);
    await seeValue(field(page, 'Username (Email)'), '');
  }, phone));

test('a logout ends the session, unless the issuer rejects it', () =>
  journey(
    async (page, at) => {
      await seeHome(page);
      await failOnce(at, 'POST', '/as/revoke_token.oauth2');
      await open(page, 'Profile');
      await press(page, 'Log Out');
      await press(page, 'Proceed');
      await see(page, 'Please try again later.');
      assert.ok(await stored(page, 'secure:@Token'));

      const beforeLogout = (await sent(at)).length;
      await press(page, 'Log Out');
      await press(page, 'Proceed');
      await see(page, 'You have logged out.');
      await see(page, 'Log in to your account');
      await seeStored(page, 'secure:@Token', null);
      await seeStored(page, 'isPromoBanner', null);
      await settled(page);
      const refused = (await sent(at)).slice(beforeLogout).filter(({ status }) => status === 401);
      assert.deepEqual(
        refused.map(({ path }) => path),
        [],
      );
    },
    { ...phone, store: { ...signedInStore('amina@example.test'), isPromoBanner: 'true' } },
  ));

const enrolled = {
  '@Biometrics': 'karim@example.test',
  'secure:@BiometricCredentials': JSON.stringify({ username: 'karim@example.test', password: 'Riverbank7' }),
};

test('a user logs in with biometrics', () =>
  journey(
    async (page) => {
      await page.evaluate(() => window.phone.biometrics({ answer: 'fail' }));
      await press(page, 'Log in with your fingerprint');
      await see(page, 'Authentication failed.');
      await press(page, 'Enter Password');

      await page.evaluate(() => window.phone.biometrics({ answer: 'pass' }));
      await press(page, 'Log in with your fingerprint');
      await page.getByText('mobile number ending in 0001').waitFor();
      await type(page, 'Verification code', '123456');
      await see(page, 'Welcome aboard!'); // Karim has answered no questions yet
      assert.ok(await stored(page, '@NORMALLOGIN'));
    },
    { ...phone, store: { ...signedOut, ...enrolled } },
  ));

const secondLogins = {
  'by fingerprint': async (page: Page) => {
    await press(page, 'Log in with your fingerprint');
    await type(page, 'Verification code', '123456');
  },
  'with the biometric offer dismissed by its close button': async (page: Page) => {
    await enterName(page);
    await enterPassword(page);
    await proveDevice(page, 'SMS');
    await see(page, 'Enable biometric login');
    await press(page, 'Close');
  },
};

for (const [way, logIn] of Object.entries(secondLogins))
  test(`a login on top of a session, ${way}, shows and requests nothing of the first user`, () =>
    journey(
      async (page, at) => {
        await page.getByText('10000001').first().waitFor();
        await openPage(page, 'AddPolicy');
        await type(page, 'Policy Number', '10000003');
        await type(page, 'Date of Birth', '23/08/1991');
        await press(page, 'Submit');
        await press(page, 'Log In');
        await see(page, 'Log in to your account');
        await logIn(page);
        await homeLoaded(page);

        await page
          .getByText(way === 'by fingerprint' ? /Karim/ : /Amina/)
          .first()
          .waitFor();
        await seeNo(page.getByText(/Rahim|10000001/));
        const requests = await sent(at);
        const since = requests.slice(requests.findIndex(({ path }) => path === '/as/token.oauth2'));
        const aboutFirst = since.filter((request) => /8b3e4c30|10000001/.test(JSON.stringify(request)));
        assert.deepEqual(
          aboutFirst.map(({ path }) => path),
          [],
        );
      },
      {
        store: {
          ...signedInStore('rahim.khan@example.test'),
          ...enrolled,
          isPromoBanner: 'true',
          '@isOnBoardingQuestionnaireVisited': 'true',
        },
      },
    ));

test('an outdated build resets the app and requires an update', () =>
  journey(
    async (page, at) => {
      const version = { method: 'GET', path: '/auth/check-app-version/v1/check', status: 200 };
      await stubResponse(at, { ...version, body: { success: false } });
      await page.reload();
      await see(page, 'New Version Avaiable');
      // A sheet ignores taps while it slides in or out.
      const isOpen = () => button(page, 'Update').click({ trial: true });
      await isOpen();
      await back(page);
      await page.mouse.click(100, 50);
      await settled(page);
      await isOpen();
      await seeStored(page, 'locale', null);
      await seeStored(page, '@region', 'Dhaka');
      await seeStored(page, 'secure:@device', 'kept');

      await stubResponse(at, { ...version, body: { success: true } });
      await open(page, 'enterEmail');
      await page.getByText('New Version Avaiable').waitFor({ state: 'detached' });
    },
    { ...phone, store: { ...signedOut, '@region': 'Dhaka', locale: 'en', 'secure:@device': 'kept' } },
  ));

test('a user resets a forgotten password', () =>
  journey(async (page) => {
    await page.getByRole('link', { name: 'Need help?' }).press('Enter');
    await page.getByRole('link', { name: 'Forgot password' }).click();
    await see(page, 'Enter your username');
    await type(page, 'Username (Email)', ' nobody@example.test ');
    await press(page, 'Next');
    await see(page, 'Password reset unsuccessful');
    await leaveSheet(page, 'OK');
    await type(page, 'Username (Email)', 'amina@example.test');
    await press(page, 'Next');
    await proveDevice(page, 'Email');

    await type(page, 'Password', 'Welcome123');
    await type(page, 'Confirm Password', 'Welcome123');
    await press(page, 'Submit');
    await see(page, 'You need a stronger password');
    await leaveSheet(page, 'OK');
    await type(page, 'Password', 'Monsoon2031');
    await type(page, 'Confirm Password', 'Monsoon2031');
    await press(page, 'Submit');
    await see(page, 'Password changed successfully');
    await press(page, 'Log In');

    await enterName(page);
    await enterPassword(page, 'Monsoon2031');
    await see(page, 'Select Verification Channel');
  }, phone));
