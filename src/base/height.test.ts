import { convertFractionalFeet, mergeFeetAndInches } from './height';

test('every height that can be chosen is read back as it was', () => {
  for (let feet = 1; feet <= 9; feet++)
    for (let inches = 0; inches < 12; inches++)
      expect(convertFractionalFeet(mergeFeetAndInches(feet, inches))).toEqual({ feet, inches });
});

test.each([
  ['5', '7', '5.58'],
  ['5', '0', '5.00'],
  ['9', '11', '9.92'],
])('%s feet %s inches are stored as %s', (feet, inches, height) => {
  expect(mergeFeetAndInches(feet, inches)).toBe(height);
});

test('inches stay below 12', () => {
  expect(convertFractionalFeet(5.99)).toEqual({ feet: 6, inches: 0 });
  expect(convertFractionalFeet(5.25)).toEqual({ feet: 5, inches: 3 });
});
