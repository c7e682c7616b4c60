import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { signedInStore } from '../../sandbox/sessions';
import { seriousViolations } from '../support/axe';
import { closeBrowser, journey } from '../support/browser';
import { leadsOn, onEachTab, routeParams, walkRoutes } from '../support/everyRoute';
import { tab } from '../support/steps';

after(closeBrowser);

/** The taka sign is excluded: English screens show it too. */
const BANGLA_LETTER = /[অ-হ]/;

/**
 * Links and push messages can open any route without its parameters, as the Bangla walk does.
 * The English one passes them, so that axe sees the pages with their content.
 */
for (const [locale, homeTab] of [
  ['en', 'Home'],
  ['bd', 'হোম'],
] as const)
  test(`every route can be opened from outside, in ${locale}${locale === 'en' ? ', and has no serious accessibility violation' : ''}`, () =>
    journey(
      async (page, sandbox) => {
        const texts: string[] = [];
        const violations = new Set<string>();
        const audit = (route: string) =>
          onEachTab(page, async () => {
            for (const violation of await seriousViolations(page)) violations.add(`${route}: ${violation}`);
          });
        const troubles = await walkRoutes(page, sandbox, {
          params: locale === 'en' ? routeParams : {},
          leadsOn,
          before: () => tab(page, homeTab).waitFor(), // no page has switched the language
          async check(route, text) {
            texts.push(text);
            if (locale === 'en') await audit(route);
          },
        });
        assert.deepEqual([...troubles, ...violations], []);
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
