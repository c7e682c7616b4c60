import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { signedInStore } from '../../sandbox/sessions';
import { closeBrowser, journey } from '../support/browser';
import { leaveSheet, press, sheetClosed } from '../support/steps';

after(closeBrowser);

for (const [locale, label, cards, greeting] of [
  ['en', 'Support', [/^Frequently Asked/, /^Contact Us/, /^Orvanta Hotline/, /^Find the Closest/], /^Hello, Amina!/],
  ['bd', 'সহায়তা', [/^বহুল/, /^যোগাযোগ/, /^Orvanta হটলাইন/, /^নিকটবর্তী/], /^হ্যালো, Amina!/],
] as const)
  test(`the support tab leads to the FAQ, contacts and branches, in ${locale}`, () =>
    journey(
      async (page) => {
        await page.getByRole('tab', { name: label }).click();
        await page.getByRole('heading', { name: greeting }).waitFor();
        const [questions, , hotline, branches] = cards.map((name) => page.getByRole('button', { name }));
        await questions?.click();
        await page.frameLocator('iframe[title$="/orvanta/faq"]').getByRole('heading', { name: 'Orvanta' }).waitFor();
        await page.getByTestId('customModal-close-btn').click();
        await sheetClosed(page);

        await hotline?.click();
        await press(page, 'Call 12345');
        await leaveSheet(page, 'Cancel');
        const asked = await page.evaluate(() => window.phone.asked());
        assert.deepEqual(asked.at(-1), { what: 'open', url: 'tel:12345' });
        await branches?.waitFor();
      },
      { store: { ...signedInStore('amina@example.test'), locale } },
    ));
