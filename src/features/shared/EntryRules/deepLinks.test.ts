/*
 * Checks the profile flags and the name mapping that deep links rely on. The cases cover which
 * tier wins, which visits count and which names are translated.
 */
import { checkValidationDeepLink, transformName } from './deepLinks';

test.each([
  [undefined, 'isBasicUser'],
  [{ membershipType: 'Basic', elevatedMembership: { elevatedMembership: 'PREMIUM' } }, 'isPremiumUser'],
  [{ membershipType: 'Standard', elevatedMembership: { elevatedMembership: '' } }, 'isStandardUser'],
] as const)('an elevated tier takes precedence over the purchased one: %j', (profile, flag) => {
  const { isBasicUser, isStandardUser, isPremiumUser } = checkValidationDeepLink(profile);
  // All three flags are compared, so a second flag that is also true fails the test.
  expect({ isBasicUser, isStandardUser, isPremiumUser }).toEqual({
    isBasicUser: false,
    isStandardUser: false,
    isPremiumUser: false,
    [flag]: true,
  });
});

test('counts a visit only when it is completed and its name matches exactly', () => {
  const visit = (categoryName: string, visited = true) => ({ categoryName, visited, subCategories: 'Disclaimer' });
  // One visit has the wrong letter case, one is not completed, and only the third should count.
  const flags = checkValidationDeepLink({
    policyNumber: '10000001',
    userActivityDetails: [visit('cardiac assessment'), visit('BMI Calculator', false), visit('Health Mart')],
  });
  expect(flags).toMatchObject({ resultHealthMart: { visited: true }, resultLifeCard: false });
  expect(flags.resultCardiac ?? flags.resultBMI).toBeUndefined();
});

test("maps a link's offer name to the name with spaces, and leaves other names unchanged", () => {
  // Every object inherits "constructor", so this case fails if the lookup does not check for own
  // keys.
  expect(['BracHealth', 'BMI', 'constructor'].map(transformName)).toEqual(['Brac Health', 'BMI', 'constructor']);
});
