import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { signedInStore } from '../../sandbox/sessions';
import { closeBrowser, eventually, journey } from '../support/browser';
import {
  back,
  button,
  failOnce,
  leaveSheet,
  open,
  openPage,
  press,
  release,
  see,
  seeRoute,
  sent,
  stubResponse,
  type,
  untilHandled,
} from '../support/steps';

after(closeBrowser);

const counts = async (sandbox: string) =>
  (await sent(sandbox, '/ramadan-service/'))
    .filter(({ method }) => method === 'PUT')
    .map(({ body }) => body.dzikrCount ?? body.dzikrName);

test('a counter is added, used, renamed and removed', () =>
  journey(
    async (page, sandbox) => {
      await openPage(page, 'TasbihCounterSplashScreen');
      await press(page, 'Continue');
      await press(page, 'Add Dzikr');
      await press(page, 'Save');
      await see(page, 'This field is required.');
      await type(page, 'Dzikr Name', 'Subhanallah 33');
      await see(page, 'Please enter letters only (A-Z, a-z).');
      await type(page, 'Dzikr Name', 'Subhanallah');
      await failOnce(sandbox, 'POST', '*/dzikr-card');
      await press(page, 'Save');
      await see(page, 'This could not be saved. Please try again.');
      await press(page, 'Save');
      await see(page, 'Your Dzikr has been saved.');

      await page.getByRole('button', { name: /^Subhanallah .*M 0$/ }).click();
      const circle = page.getByRole('button', { name: /Tap to count/ });
      for (let tap = 0; tap < 3; tap++) await circle.click();
      await circle.click({ delay: 700 }); // a long press
      await press(page, 'Count one less');
      await page.getByRole('button', { name: '2 Tap to count' }).waitFor();
      await press(page, 'Save');
      await see(page, 'Your Dzikr count has been saved.');

      await press(page, 'Edit Dzikr Count');
      await type(page, 'Dzikr Count', '০০১২৩');
      await press(page, 'Save');
      await page.getByRole('button', { name: '123 Tap to count' }).waitFor();

      await press(page, 'More');
      await press(page, 'Edit Dzikr Name');
      await type(page, 'Dzikr Name', 'Alhamdulillah');
      await press(page, 'Save');
      await page.getByRole('heading', { name: 'Alhamdulillah' }).waitFor();
      assert.deepEqual(await counts(sandbox), [2, '00123', 'Alhamdulillah']);

      await press(page, 'More');
      await press(page, 'Remove Dzikr');
      await press(page, 'Remove');
      await see(page, 'Your Dzikr has been removed.');
      await see(page, 'No Dzikrs have been added');
    },
    { store: signedInStore('rahim.uddin@example.test') },
  ));

test('an unsaved count is discarded with its screen, and a late removal does not reopen the list', () =>
  journey(
    async (page, sandbox) => {
      const shows = (count: number) => button(page, `${count} Tap to count`).waitFor();
      await openPage(page, 'TasbihCounterListView');
      await press(page, /^Astaghfirullah .*1250$/);
      await press(page, 'More');
      await press(page, 'Reset count');
      await leaveSheet(page, 'Proceed');
      await shows(0);
      await back(page);
      await press(page, /^Astaghfirullah .*1250$/);
      await press(page, /Tap to count/);
      await shows(1251);
      await press(page, 'Save');
      await see(page, 'Your Dzikr count has been saved.');
      assert.deepEqual(await counts(sandbox), [1251]);

      await stubResponse(sandbox, { method: 'DELETE', path: '*/dzikr-card/*', hold: true });
      await press(page, 'More');
      await press(page, 'Remove Dzikr');
      await press(page, 'Remove');
      await eventually(async () => assert.equal((await sent(sandbox, '/ramadan-service/', 'DELETE')).length, 1));
      await open(page, 'dashboard');
      await button(page, /Tap to count/).waitFor({ state: 'detached' });
      await untilHandled(page, /dzikr-card\//, () => release(sandbox));
      await seeRoute(page, 'dashboard');
    },
    { store: signedInStore('rahim.khan@example.test') },
  ));
