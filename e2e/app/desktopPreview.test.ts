import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { accounts } from '../../sandbox/data/accounts';
import { CODE } from '../../sandbox/data/oneTimeCodes';
import { signedInStore } from '../../sandbox/sessions';
import { closeBrowser, eventually, journey } from '../support/browser';
import { leaveSheet, open, openPage, press } from '../support/steps';

after(closeBrowser);

test('a wide window shows the app at phone size beside the accounts, a narrow one the app alone', () =>
  journey(
    async (page) => {
      const panel = page.getByRole('complementary');
      for (const text of [CODE, ...accounts.map(({ login }) => login)]) await panel.getByText(text).waitFor();

      await openPage(page, 'Profile');
      await press(page, /log ?out/i);
      const sheetFills = (width: number, height: number) =>
        eventually(async () => {
          const app = await page.locator('#root').boundingBox();
          assert.deepEqual([app?.width, app?.height], [width, height]);
          assert.deepEqual(await page.getByRole('dialog').last().boundingBox(), app);
        });
      await sheetFills(390, 844);
      await page.setViewportSize({ width: 430, height: 932 });
      await sheetFills(430, 932);
      await panel.waitFor({ state: 'hidden' });
      await page.setViewportSize({ width: 1280, height: 720 });
      await sheetFills(390, 672);
      await panel.waitFor();
      await leaveSheet(page, 'Close');

      // The introduction sizes its cards with useWindowDimensions.
      await open(page, 'IntroSlider');
      const cardWidths = () =>
        page.evaluate(() => [...document.querySelectorAll('div')].map(({ style }) => Number.parseInt(style.width, 10)));
      await eventually(async () => assert.ok((await cardWidths()).includes(Math.floor(390 / 1.09))));
    },
    { width: 1440, height: 900, store: signedInStore('rahim.khan@example.test') },
  ));
