import { regroupedMobileNumber } from '@/base/mobileNumber';
import { problemOf } from '@/features/account/Profile/profileRules';
import { lookup } from '@/state/LocalizationProvider';
import { en } from '@/translations/en';
import { DobSchema, leadGenRules, PolicySchema, type Translate } from './leadGenRules';

const translate = ((namespace: string, key: string) =>
  lookup({ language: 'en', packageMetadata: en }, namespace, key)) as Translate;
const rules = { ...leadGenRules(translate), policy: PolicySchema(translate), dob: DobSchema(translate) };

const missing = 'This field is required.';
const letters = 'Please enter letters only(A-Z,a-z).';
const email = 'Please enter a valid email address.';
const number = 'Please enter a valid mobile number.';
const policy = 'Please enter letters and numbers only, without spaces.';
const birthDate = 'Please enter a valid date of birth.';

test.each<[keyof typeof rules, string, string | undefined]>([
  ['firstName', '', missing],
  ['firstName', 'Md. Rahim', undefined],
  ['firstName', 'Jean-Luc', letters],
  ['firstName', 'A'.repeat(61), 'Please enter within 60 alphabetical characters.'],
  ['lastName', '', undefined],
  ['lastName', 'Khan2', letters],
  ['email', '', undefined],
  ['email', 'amina+offers@mail.example.test', undefined],
  ['email', 'amina@mail', email],
  ['email', 'a'.repeat(5000), email], // at once
  ['phoneNumber', '', missing],
  ['phoneNumber', '1711 555 666', undefined],
  ['phoneNumber', '0171 155 566', number],
  ['phoneNumber', '1711 555 66', number],
  ['policy', 'AB12', undefined],
  ['policy', 'AB 12', policy],
  ['policy', '১২৩', policy],
  ['dob', '', missing],
  ['dob', '02/29/2000', undefined],
  ['dob', '05', birthDate],
  ['dob', '01/01/2999', birthDate],
])('validating %s "%s" gives %s', (field, text, problem) => expect(problemOf(text, rules[field])).toBe(problem));

test('a phone number with a misplaced space is valid', () => {
  expect(problemOf(regroupedMobileNumber('17115 55666'), rules.phoneNumber)).toBeUndefined();
});
