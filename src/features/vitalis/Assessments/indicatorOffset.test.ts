import { indicatorOffset } from './indicatorOffset';

test.each([
  ['proportionally within the band', 21.7, { min: 18.5, max: 24.99 }, undefined, 39.45],
  ['at the end for the maximum', 24.99, { min: 18.5, max: 24.99 }, undefined, 80],
  ['at the start for the first value of the open-ended band', 12, { min: 12, max: 100 }, 12, 0],
  ['in the middle for a higher value of the open-ended band', 20, { min: 12, max: 100 }, 12, 40],
  ['at the end for a value above the maximum', 30, { min: 18.5, max: 24.99 }, undefined, 80],
])('positions the marker: %s', (_, value, band, limit, offset) => {
  expect(indicatorOffset(value, band, 96, limit)).toBeCloseTo(offset, 2);
});
