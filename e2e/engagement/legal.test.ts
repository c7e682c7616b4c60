import { after, test } from 'node:test';
import { signedInStore } from '../../sandbox/sessions';
import { closeBrowser, journey } from '../support/browser';
import { openPage } from '../support/steps';

after(closeBrowser);

test('the registration terms are numbered continuously in Bangla, and their button goes back', () =>
  journey(
    async (page) => {
      await page.getByRole('radio').first().click();
      await page.getByRole('button', { name: 'চালিয়ে যান' }).click();
      await page.getByRole('link', { name: 'শর্তাবলী' }).click();
      const header = page.getByRole('heading', { name: 'ব্যবহারকারীর শর্তাবলী' });
      await header.waitFor();
      for (const number of ['৯।', '১৫।']) await page.getByText(number, { exact: true }).last().waitFor();
      await page.getByRole('button', { name: 'ফেরত যান' }).click();
      await header.waitFor({ state: 'detached' });
    },
    { store: { locale: 'bd', '@isAppIntroDone': 'false' } },
  ));

test('an article about the insurer leads to the full one on its site', () =>
  journey(
    async (page) => {
      await openPage(page, 'AboutOrvanta');
      await page.getByRole('link', { name: 'Go to article' }).nth(1).click();
      await page.getByRole('heading', { name: 'Orvanta in Asia' }).last().waitFor();
      await page.getByRole('button', { name: 'Show Full Article' }).click();
      await page.locator('iframe[src$="/about-us-updated/who-we-are/about-orvanta-asia/"]').waitFor();
    },
    { store: signedInStore('amina@example.test') },
  ));
