import { after, test } from 'node:test';
import { signedInStore } from '../../sandbox/sessions';
import { closeBrowser, journey } from '../support/browser';
import { button, homeLoaded, open, press, see, seeRoute } from '../support/steps';

after(closeBrowser);

test('a screen whose code fails to load offers a back button and a retry', () =>
  journey(
    async (page) => {
      await homeLoaded(page);
      await page.route('**/*.js', (request) => request.abort());
      await open(page, 'AboutOrvanta');
      await see(page, 'This could not be loaded');
      await press(page, 'Back');
      await seeRoute(page, 'dashboard');

      await open(page, 'AboutOrvanta');
      await see(page, 'This could not be loaded');
      await page.unroute('**/*.js');
      await press(page, 'Try again');
      await button(page, 'Try again').waitFor({ state: 'detached' });
      await page.getByRole('heading', { name: /About/ }).last().waitFor();
    },
    { store: signedInStore('rahim.khan@example.test'), allowRenderFailure: true },
  ));
