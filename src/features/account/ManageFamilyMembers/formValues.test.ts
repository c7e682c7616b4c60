import texts from '@/translations/en/profile';
import { AddFamilyMemberFormSchema } from './AddFamilyMemberFormSchema';
import { type FamilyMemberFormValues, handedOver, saveBodyOf, startValues, typedWeight } from './formValues';

const rina: FamilyMemberFormValues = {
  firstName: 'Rina',
  dob: '03/15/1990',
  relationship: 'Other: Aunt',
  gender: 'Female',
  feet: '',
  inch: '',
};
const schema = AddFamilyMemberFormSchema(((_: string, key: keyof typeof texts) => texts[key]) as never);

test.each<[Partial<FamilyMemberFormValues>, string | undefined]>([
  [{}, undefined],
  [{ firstName: '  ' }, 'This field is required'],
  [{ firstName: 'a'.repeat(61) }, 'Please enter within 60 alphanumeric characters'],
  [{ firstName: 'Anne-Marie' }, 'Please enter letters only (A-Z, a-z)'],
  [{ lastName: 'O’Neil' }, 'Please enter letters only (A-Z, a-z)'],
  [{ dob: '' }, 'This field is required'],
  [{ dob: '05' }, 'Please enter a valid date of birth'],
  [{ dob: '01/01/2999' }, 'Please enter a valid date of birth'],
  [{ relationship: '' }, 'This field is required'],
  [{ relationship: 'Other: ' }, 'Please enter a valid relationship.'],
  [{ relationship: 'Other: Aunt 2' }, 'Please enter a valid relationship.'],
  [{ relationship: `Other: ${'a'.repeat(15)}` }, undefined],
  [{ weight: '' }, undefined],
  [{ weight: '0' }, 'Please enter a value equal to or greater than “1”.'],
  [{ weight: '5.5' }, ' '],
  [{ height: '0.50' }, 'Please enter a value equal to or greater than “1”.'],
])('validating a member with %j gives %j', (change, message) => {
  expect(schema.safeParse({ ...rina, ...change }).error?.issues[0]?.message).toBe(message);
});

test('a cleared last name counts as no last name', () => {
  expect(schema.parse({ ...rina, lastName: '' }).lastName).toBeNull();
});

test('a member is sent with a day-first date, and the relationship and its description in separate fields', () => {
  expect(saveBodyOf(rina)).toMatchObject({
    dateOfBirth: '15/03/1990',
    relationship: 'Other',
    describeRelationship: 'Aunt',
    journeyName: 'profile',
  });
  expect(saveBodyOf({ ...rina, relationship: 'Father' })).not.toHaveProperty('describeRelationship');
});

test('a stored relationship description is used only for "Other"', () => {
  const stored = { id: 7, relationship: 'Other', describeRelationship: 'Aunt' };
  const bodyFor = (relationship: string) => saveBodyOf(handedOver({ ...rina, relationship }, stored));
  expect(bodyFor('Other')).toMatchObject({ id: 7, relationship: 'Other', describeRelationship: 'Aunt' });
  expect(bodyFor('Father')).toMatchObject({ relationship: 'Father', describeRelationship: null });
  expect(bodyFor('Other: Uncle')).toMatchObject({ relationship: 'Other', describeRelationship: 'Uncle' });
});

test('a stored member fills the fields', () => {
  const stored = { dateOfBirth: '15/03/1990', height: 5.99, weight: 70 };
  expect(startValues(stored)).toMatchObject({ dob: '03/15/1990', feet: '6', inch: '0', height: '6.00', weight: '70' });
  expect(startValues({ height: null })).toMatchObject({ feet: '', inch: '', height: undefined });
});

test.each([
  ['070', '70'],
  ['00', '0'],
  ['5.5', '5.5'],
  ['', ''],
  ['x', ''],
])('the weight %j becomes %j', (typed, taken) => {
  expect(typedWeight(typed)).toBe(taken);
});
