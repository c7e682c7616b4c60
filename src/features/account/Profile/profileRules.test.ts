/*
 * Runs sample texts through the rules that the profile editors use and compares the outcome with
 * the English message, or with undefined for a valid text. The table goes through `problemOf` with
 * the rules as they are built, and the last test passes one of them through `asRequired` first.
 */
import { lookup } from '@/state/LocalizationProvider';
import { en } from '@/translations/en';
import type { Translate } from './profileFields';
import { asRequired, type ProfileFieldRules, problemOf, profileRules } from './profileRules';

/**
 * Looks the text up directly in the English dictionary, so the rules can be built without
 * rendering a provider or calling a hook.
 */
const translate = ((namespace: string, key: string) =>
  lookup({ language: 'en', packageMetadata: en }, namespace, key)) as Translate;
const rules = profileRules(translate);

const missing = 'This field is required';
const tooLong = 'Please enter within 60 alphanumeric characters';
const notAnEmail = 'Please enter a valid email address';
const notANumber = 'Please enter a valid mobile number';
const notABirthDate = 'Please enter a valid date of birth';
const lettersOnly = 'Please enter letters only (A-Z, a-z)';

test.each<[keyof ProfileFieldRules, string, string | undefined]>([
  ['firstName', 'Amina Begum', undefined],
  ['firstName', ' ', missing],
  ['firstName', 'A'.repeat(61), tooLong],
  ['firstName', 'Amina2', lettersOnly],
  ['lastName', '', undefined],
  ['email', 'amina.begum-r@mail.example-site.com.bd', undefined],
  ['email', 'amina@example.test', notAnEmail], // the last part has four letters
  ['email', 'a'.repeat(60), notAnEmail], // must be fast: a careless pattern backtracks for years
  ['email', 'a.'.repeat(30), notAnEmail],
  ['email', `${'a'.repeat(58)}@b.com`, tooLong],
  ['dob', '02/29/2000', undefined],
  ['dob', '02/29/2001', notABirthDate],
  ['dob', '05', notABirthDate],
  ['dob', '01/01/2999', notABirthDate],
  ['weight', '70', undefined],
  ['weight', '', undefined],
  ['weight', '0', 'Please enter a value equal to or greater than “1”.'],
  ['weight', '070', ' '],
  ['secondaryNumber', '', undefined],
  ['secondaryNumber', '1711 555 666', undefined],
  ['secondaryNumber', '2711 555 666', notANumber],
  ['primaryNumber', '', missing],
])('validating %s "%s" gives %s', (field, text, problem) => expect(problemOf(text, rules[field])).toBe(problem));

test('an empty value is rejected when changing a field, and accepted when adding one', () => {
  expect(problemOf('', asRequired(rules.weight))).toBe(missing);
  expect(problemOf('', rules.weight)).toBeUndefined();
});
