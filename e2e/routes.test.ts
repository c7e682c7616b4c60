import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { signedInStore } from '../sandbox/sessions';
import { closeBrowser, journey } from './browser';
import { walkRoutes } from './everyRoute';

after(closeBrowser);

/** Without parameters these have nothing to show. */
const leadsOn = {};

/** Their texts are English in both languages. */
const ENGLISH_ONLY = ['SelectLanguage'];

/** A Bangla letter; the taka sign also stands on English pages. */
const BANGLA = /[অ-হ]/;

function isInBangla(route: string, text: string) {
  assert.ok(ENGLISH_ONLY.includes(route) || BANGLA.test(text), 'the page has no Bangla text');
}

/** Links and messages open any route, and bring none of its parameters. */
for (const [locale, check] of [['en'], ['bd', isInBangla]] as const)
  test(`every route can be opened from outside, in ${locale}`, () =>
    journey(async (page, sandbox) => assert.deepEqual(await walkRoutes(page, sandbox, { leadsOn, check }), []), {
      store: { ...signedInStore('rahim.khan@example.test'), locale },
    }));
