// Takes a screenshot of a screen of the running `npm run web`, with its own simulated phone and sandbox:
//   npx tsx scripts/look.ts AppLaunch
//   npx tsx scripts/look.ts NotificationDetails '{"notificationId":"n1"}' --as amina@example.test --lang bd
// Further options: --size 430x932, --store '{"@region":"Dhaka"}', --press "Submit" (a button, several times if wanted),
// --wait 500 (milliseconds more, for a screen's own timers), --out picture.png, --at http://localhost:8081
import { parseArgs } from 'node:util';
import type { Page } from 'playwright-core';
import { closeBrowser, journey } from '../e2e/support/browser';
import { open, settled } from '../e2e/support/steps';
import { signedInStore } from '../sandbox/sessions';

const { positionals, values } = parseArgs({
  allowPositionals: true,
  options: {
    as: { type: 'string' },
    lang: { type: 'string', default: 'en' },
    size: { type: 'string', default: '360x740' },
    store: { type: 'string', default: '{}' },
    press: { type: 'string', multiple: true, default: [] },
    wait: { type: 'string', default: '0' },
    out: { type: 'string' },
    at: { type: 'string', default: 'http://localhost:8081' },
  },
});
const [route = '', params = '{}'] = positionals;
const [width, height] = values.size.split('x').map(Number);
const out = values.out ?? `/tmp/${route || 'start'}-${values.lang}.png`;
const store = {
  locale: values.lang,
  ...(values.as ? signedInStore(values.as) : { '@isAppIntroDone': 'true' }),
  ...JSON.parse(values.store),
};

/** Runs in the page: it shows something, its fonts and pictures have loaded, and nothing is sliding in. */
function isDrawn() {
  const pictures = [...document.images].filter((picture) => picture.checkVisibility());
  for (const picture of pictures) picture.loading = 'eager'; // a lazy one out of view would never load
  const isMoving = (animation: Animation) =>
    animation.playState === 'running' && animation.effect?.getTiming().iterations !== Number.POSITIVE_INFINITY;
  return (
    // biome-ignore lint/performance/useDomNodeTextContent: covered pages stay in the document, and their text too
    (document.body.innerText.trim() !== '' || pictures.length > 0) &&
    document.fonts.status === 'loaded' &&
    pictures.every(({ complete }) => complete) &&
    !document.getAnimations().some(isMoving)
  );
}

/** A screen that never comes to rest is photographed as it is. */
async function drawn(page: Page) {
  try {
    await settled(page);
    await page.waitForFunction(isDrawn);
    await settled(page); // what the screen asked for once it was there
    await page.waitForFunction(isDrawn);
  } catch {
    console.log('The screen did not come to rest.');
  }
  await page.waitForTimeout(Number(values.wait));
}

async function main() {
  await journey(
    async (page) => {
      page.on('console', (message) => message.type() === 'error' && console.log(message.text()));
      page.on('pageerror', (error) => console.log(error.message));
      await drawn(page);
      await page.waitForFunction(() => window.phone?.route?.());
      await settled(page);
      if (route) await open(page, route, JSON.parse(params));
      await drawn(page);
      for (const name of values.press) {
        await page.getByRole('button', { name }).last().click();
        await drawn(page);
      }
      await page.screenshot({ path: out });
      console.log(out);
    },
    { width, height, store, at: values.at || undefined },
  );
}
main().finally(closeBrowser);
