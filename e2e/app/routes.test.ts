import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { signedInStore } from '../../sandbox/sessions';
import { closeBrowser, journey } from '../support/browser';
import { walkRoutes } from '../support/everyRoute';
import { tab } from '../support/steps';

after(closeBrowser);

/** Routes that redirect at once when opened this way. */
const leadsOn = { forgotPassword: 'dashboard' };

/** The taka sign is excluded: English screens show it too. */
const BANGLA_LETTER = /[অ-হ]/;

/** Links and push messages can open any route without its parameters. */
for (const [locale, homeTab] of [
  ['en', 'Home'],
  ['bd', 'হোম'],
] as const)
  test(`every route can be opened from outside, in ${locale}`, () =>
    journey(
      async (page, sandbox) => {
        const texts: string[] = [];
        const troubles = await walkRoutes(page, sandbox, {
          leadsOn,
          before: () => tab(page, homeTab).waitFor(), // no page has switched the language
          check: (_route, text) => texts.push(text),
        });
        assert.deepEqual(troubles, []);
        // About a quarter of the pages are English in both languages.
        const inBangla = texts.filter((text) => BANGLA_LETTER.test(text)).length;
        assert.equal(
          inBangla > texts.length / 2,
          locale === 'bd',
          `${inBangla} of ${texts.length} pages are in Bangla`,
        );
      },
      { store: { ...signedInStore('rahim.khan@example.test'), locale } },
    ));
