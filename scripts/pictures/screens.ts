// Makes the README's strip of screens from the browser build: npm run build:web && npx tsx scripts/pictures/screens.ts
import { writeFileSync } from 'node:fs';
import { closeBrowser, journey } from '../../e2e/support/browser';
import { homeLoaded, open, settled } from '../../e2e/support/steps';
import { signedInStore } from '../../sandbox/sessions';

const OUT = 'assets/screens.webp';
const SCREENS = [
  { route: 'Home', locale: 'en' },
  { route: 'My Insurance', locale: 'en' },
  { route: 'Vitalis', locale: 'en' },
  { route: 'Home', locale: 'bd' },
];
const PHONE = { width: 360, height: 740 };
const GAP = 24;

async function main() {
  const shots: string[] = [];
  for (const { route, locale } of SCREENS)
    await journey(
      async (page) => {
        await homeLoaded(page);
        await settled(page);
        await open(page, route);
        await settled(page);
        await page.waitForTimeout(1500); // pictures fade in
        shots.push((await page.screenshot()).toString('base64'));
      },
      { ...PHONE, store: { ...signedInStore('rahim.khan@example.test'), locale } },
    );

  await journey(
    async (page, sandbox) => {
      await page.goto(`${sandbox}/sandbox/accounts`); // any page without the app
      await page.setContent(`
        <body style="margin: 0; padding: ${GAP}px; display: flex; gap: ${GAP}px; background: #dde8f3">
          ${shots.map((shot) => `<img src="data:image/png;base64,${shot}" style="border-radius: 20px; box-shadow: 0 0 0 5px #181e28">`).join('')}
        </body>`);
      // Playwright writes only PNG and JPEG; WebP is far smaller.
      const devTools = await page.context().newCDPSession(page);
      const { data } = await devTools.send('Page.captureScreenshot', { format: 'webp', quality: 82 });
      writeFileSync(OUT, data, 'base64');
    },
    { width: SCREENS.length * (PHONE.width + GAP) + GAP, height: PHONE.height + 2 * GAP },
  );
  console.log(OUT);
}
main().finally(closeBrowser);
