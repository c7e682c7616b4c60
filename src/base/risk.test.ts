import { bmiBandOf, bodyMassIndex } from './risk';

test.each([
  ['0', 'Underweight'],
  ['18.49', 'Underweight'],
  ['18.50', 'Acceptable'],
  ['24.99', 'Acceptable'],
  ['24.995', undefined],
  ['25.00', 'Increased Risk'],
  ['29.99', 'Increased Risk'],
  ['29.991', 'Overweight'],
  ['250', 'Overweight'],
  ['', undefined],
])('a BMI of "%s" is in the band %s', (bmi, band) => {
  expect(bmiBandOf(bmi)).toBe(band);
});

test.each([
  ['5.42', '70', '25.65'],
  ['5.50', '70', '24.91'],
  ['1.00', '1', '10.76'],
  ['9.92', '999', '109.27'],
])('%s feet and %s kg give a BMI of %s', (height, weight, bmi) => {
  expect(bodyMassIndex(height, weight)).toBe(bmi);
});
