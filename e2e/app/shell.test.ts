import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { signedInStore } from '../../sandbox/sessions';
import { closeBrowser, eventually, journey } from '../support/browser';
import { homeLoaded, seeStored, sent, settled, stubResponse, tab } from '../support/steps';

after(closeBrowser);

for (const [introduction, title] of [
  ['', 'Which option applies to you?'],
  ['false', 'Which option applies to you?'],
  ['true', 'Log in to your account'],
] as const)
  test(`with the introduction "${introduction}" a signed-out user starts at "${title}"`, () =>
    journey(async (page) => page.getByRole('heading', { name: title }).waitFor(), {
      store: { '@isAppIntroDone': introduction },
    }));

for (const [locale, labels] of [
  ['en', ['Home', 'Vitalis', 'My Insurance', 'Support']],
  ['bd', ['হোম', 'Vitalis', 'আমার বীমা', 'সহায়তা']],
] as const)
  test(`a signed-in user starts on the dashboard, in ${locale}`, () =>
    journey(
      async (page, sandbox) => {
        for (const label of labels) await tab(page, label).waitFor();
        await homeLoaded(page);
        const requests = await sent(sandbox);
        assert.ok(requests.some(({ path }) => path.startsWith('/profile-service/v1/user-profile/version3_')));
        assert.ok(requests.some(({ body }) => body.eventType === 'Login'));
        await tab(page, labels[2]).click();
        const views = () =>
          page.evaluate(() =>
            window.phone
              .asked()
              .filter(({ what }) => what === 'analytics event')
              .map(({ _orvantaglobal: measured }) => {
                const { pageInfo } = measured as { pageInfo: { pageName: string; previousPage: string } };
                return [pageInfo.previousPage, pageInfo.pageName];
              }),
          );
        await eventually(async () =>
          assert.deepEqual(await views(), [['tolmar:welcome:standard', 'tolmar:my insurance']]),
        );
      },
      { store: { ...signedInStore('amina@example.test'), locale } },
    ));

test('an app link opens its page once; a sample profile can be loaded there', () =>
  journey(
    async (page, sandbox) => {
      await tab(page, 'Home').waitFor();
      await page.evaluate(() => {
        window.phone.background();
        window.phone.openLink('https://kestrel.example.test/app/SwitchProfile');
        window.phone.foreground();
      });
      await page.getByRole('button', { name: /Amina Rahman - Standard/ }).click();
      await page.getByRole('radio', { name: 'Rahim Khan - Premium' }).waitFor();
      // The sandbox hands out the user's own profile only; another name shows that the response is taken.
      const uuid = '7a2d3b20-7b3e-11ee-8c99-0242ac120002';
      const body = { uuid, firstName: 'Sample', lastName: 'Member' };
      await stubResponse(sandbox, {
        method: 'GET',
        path: `/profile-service/v1/user-profile/${uuid}`,
        status: 200,
        body,
      });
      await page.getByRole('radio', { name: 'Amina Rahman - Standard' }).click();
      await page.getByRole('button', { name: /Sample Member - Standard/ }).waitFor();
      await page.getByRole('radio').first().waitFor({ state: 'hidden' });
      await seeStored(page, '@myDeepLinkUrl', '');
      await page.evaluate(() => {
        window.phone.back();
        window.phone.foreground();
      });
      await tab(page, 'Home').waitFor();
    },
    { store: signedInStore('amina@example.test') },
  ));

test('a link that needs a login opens the login screen once, not at every return to the app', () =>
  journey(
    async (page) => {
      const [login, registration] = ['Log in to your account', 'Which option applies to you?'].map((name) =>
        page.getByRole('heading', { name }),
      );
      const comeBack = (link?: string) =>
        page.evaluate((url) => {
          window.phone.background();
          if (url) window.phone.openLink(url);
          window.phone.foreground();
        }, link);
      await page.getByRole('button', { name: 'Register' }).click();
      await registration?.waitFor();
      await comeBack();
      await settled(page);
      await registration?.waitFor();
      await comeBack('https://kestrel.example.test/app/LifeCard');
      await login?.waitFor();
      await seeStored(page, '@myDeepLinkUrl', 'LifeCard');
    },
    { store: { '@isAppIntroDone': 'true', '@myDeepLinkUrl': 'BMI' } },
  ));

for (const status of [200, 500])
  test(`15 minutes of inactivity end the session, whatever the issuer responds (${status})`, () =>
    journey(
      async (page, sandbox) => {
        await stubResponse(sandbox, { method: 'POST', path: '/as/revoke_token.oauth2', status, body: {} });
        await page.clock.install();
        await page.reload();
        await tab(page, 'Home').waitFor();
        await page.clock.runFor(2000);
        await page.waitForFunction(() => localStorage.getItem('@IDLETIMESTAMP'));
        await page.clock.runFor(15 * 60_000 + 1000);
        await page.getByText('You have been automatically logged out due to inactivity').waitFor();
        await seeStored(page, 'secure:@Token', null);
        await page.clock.runFor(1000);
        await page.getByRole('button', { name: 'OK' }).click();
        await page.getByRole('heading', { name: 'Log in to your account' }).waitFor();
      },
      { store: signedInStore('amina@example.test') },
    ));

test('a lost connection shows a notice and leads back to the home tab', () =>
  journey(
    async (page) => {
      await tab(page, 'Support').click();
      await page.evaluate(() => window.phone.online(false));
      await page.getByText('No internet connection!').waitFor();
      await page.getByRole('button', { name: 'Try Again' }).click();
      await page.getByText('No Internet Connection Yet !').waitFor();
      await page.evaluate(() => window.phone.online(true));
      await page.getByText('No internet connection!').waitFor({ state: 'hidden' });
      await page.getByRole('tab', { name: 'Home', selected: true }).waitFor();
    },
    { store: signedInStore('amina@example.test') },
  ));
