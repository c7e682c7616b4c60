/*
 * Checks which addresses may open inside the app, including foreign ones that contain a known
 * address.
 */
import { opensInside } from './origins';

/**
 * The path in the second entry is ignored, so `/cart` still matches. The Play Store must be
 * refused even though it is listed.
 */
const origins = ['https://pay.example.test', 'https://shop.example.test/welcome', 'https://play.google.com'];

test.each([
  ['https://pay.example.test/due?policy=1', true],
  ['https://shop.example.test/cart', true],
  ['about:blank', true],
  ['http://pay.example.test', false],
  ['https://pay.example.test.evil.test', false],
  ['https://pay.example.test@evil.test/', false],
  ['https://evil.test/?https://pay.example.test', false],
  ['https://play.google.com/store/apps/details?id=x', false],
  ['tel:12345', false],
  ['not an address', false],
])('whether "%s" opens inside the app is %s', (address, expected) =>
  expect(opensInside(address, origins)).toBe(expected),
);
