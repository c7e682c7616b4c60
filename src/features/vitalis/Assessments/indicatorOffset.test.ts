import { indicatorOffset } from './indicatorOffset';

test.each([
  ['a share of the way', 21.7, { min: 18.5, max: 24.99 }, undefined, 39.45],
  ['the upper end', 24.99, { min: 18.5, max: 24.99 }, undefined, 80],
  ['the first value of the open band', 12, { min: 12, max: 100 }, 12, 0],
  ['the middle of the open band', 20, { min: 12, max: 100 }, 12, 40],
  ['no further than the end', 30, { min: 18.5, max: 24.99 }, undefined, 80],
])('positions the marker: %s', (_, value, band, limit, offset) => {
  expect(indicatorOffset(value, band, 96, limit)).toBeCloseTo(offset, 2);
});
