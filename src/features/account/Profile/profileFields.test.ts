/*
 * Checks how stored profile values become the texts on the screen, using the real Bengali
 * translations, so a changed translation can fail these tests too.
 */
import type { UserProfile } from '@/base/profile';
import { lookup } from '@/state/LocalizationProvider';
import { bd } from '@/translations/bd';
import { profileValues, shownName, shownValue, type Translate } from './profileFields';

/**
 * Looks the texts up directly, without rendering a provider.
 */
const translate = ((namespace: string, key: string) =>
  lookup({ language: 'bd', packageMetadata: bd }, namespace, key)) as Translate;
const values = (profile: UserProfile) => profileValues(profile, translate);

test.each<[Parameters<typeof shownValue>[0], UserProfile, string]>([
  ['height', { height: 5.5 }, '5 ফুট 6 ইঞ্চি'],
  ['height', { height: 5.99 }, '6 ফুট 0 ইঞ্চি'],
  ['height', {}, ''],
  ['weight', { weight: 57 }, '57 কেজি'],
  ['gender', { gender: 'FEMALE' }, 'মহিলা'],
  ['secondaryNumber', { secondaryContactNumber: '+8801711555666' }, '+880 1711555666'],
  ['email', { email: 'abcdefghijklmnopqrstuvwxyz@example.com' }, 'abcdefghijklmnopqrstuvwxy ...'],
])('%s of %j reads "%s"', (field, profile, text) => expect(shownValue(field, values(profile), translate)).toBe(text));

// A first name is cut after 35 characters, a given name after 20. The last row keeps the first
// name although a given name exists.
test.each([
  ['A'.repeat(35), '', true, 'A'.repeat(35)],
  ['A'.repeat(40), '', true, `${'A'.repeat(35)}...`],
  ['Karim', 'K'.repeat(25), true, `${'K'.repeat(20)}...`],
  ['Karim', 'Kamal', false, 'Karim'],
])(
  'the first name %s with given name "%s" (no policy: %s) is shown as %s',
  (firstName, givenName, isWithoutPolicy, name) =>
    expect(shownName(values({ firstName }), givenName, isWithoutPolicy)).toBe(name),
);
