import type { MembershipTier } from '@/base/profile';
import { concateNames, isTemporaryCard, shortened } from './patient';

test.each([
  ['Rahim', 'Khan', 'Rahim Khan'],
  [null, 'Khan', 'Khan'],
  ['Rahim', '', 'Rahim'],
  [undefined, undefined, ''],
])('joins %j and %j into one name', (first, last, name) => {
  expect(concateNames(first, last)).toBe(name);
});

test.each<[MembershipTier, string | null, boolean]>([
  ['Basic', 'PREMIUM', true],
  ['Basic', 'standard', true],
  ['Basic', 'Basic', false],
  ['Basic', null, false],
  ['Standard', 'PREMIUM', false],
])('the card of a %s member elevated to %s is temporary: %s', (membershipType, elevatedMembership, isTemporary) => {
  expect(isTemporaryCard({ membershipType, elevatedMembership: { elevatedMembership } })).toBe(isTemporary);
});

test('truncates a text only when it is too long', () => {
  expect(shortened('a'.repeat(32), 32, 28)).toBe('a'.repeat(32));
  expect(shortened('a'.repeat(33), 32, 28)).toBe(`${'a'.repeat(28)}...`);
});
