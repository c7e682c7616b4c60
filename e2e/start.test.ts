import { after, test } from 'node:test';
import { closeBrowser, journey } from './browser';

after(closeBrowser);

test('an empty phone shows the launch page', () =>
  journey(async (page) => {
    await page.getByRole('img', { name: 'Kestrel' }).waitFor();
  }));
