/*
 * Checks the cart functions through the real global store: the order of lines, the amounts, the
 * rounding of totals and the reading of prices.
 */
import type { MedEasyProduct } from '@/services/requests/healthMart';
import { useGlobalStore } from '@/state/globalStore';
import { addToCart, emptyCart, lineAmount, priceOf, removeFromCart } from './cart';

const medicine = (id: number, price: number | string) =>
  ({ id, medicine_name: `M${id}`, unit_prices: [{ price }] }) as MedEasyProduct;
const cart = () => useGlobalStore.getState().cart;
const contents = () => cart().items.map((line) => [line.id, line.quantity, lineAmount(line)]);

// The store outlives a single test, so each one must start from an empty cart.
beforeEach(emptyCart);

test('lines keep the order in which they were added, and the total follows each change', () => {
  const [syrup, salt] = [medicine(1, 12.5), medicine(2, '10')];
  // The syrup is added three times but keeps its first position: 3 × 12.50 = 37.50, and the salt
  // adds 10.00.
  for (const product of [syrup, salt, syrup, syrup]) addToCart(product);
  expect(contents()).toEqual([
    [1, 3, '37.50'],
    [2, 1, '10.00'],
  ]);
  expect(cart().totalAmount).toBe('47.50');

  // The salt goes from one to zero, which removes its line.
  addToCart(salt, -1);
  expect(contents()).toEqual([[1, 3, '37.50']]);
  removeFromCart(cart().items[0] as never);
  expect(cart()).toMatchObject({ items: [], totalAmount: '0.00' });
});

// Each 0.335 rounds to 0.34 before summing, so the total is 1235.48; rounding only the raw sum
// would give 1235.47.
test('a total is the sum of the amounts that the lines show', () => {
  for (const [id, price] of [0.1, 0.2, 1234.5, '0.335', '0.335'].entries()) addToCart(medicine(id, price));
  expect(contents().map(([, , amount]) => amount)).toEqual(['0.10', '0.20', '1234.50', '0.34', '0.34']);
  expect(cart().totalAmount).toBe('1235.48');
});

test('a price with a thousands separator counts in full', () => {
  addToCart(medicine(1, '1,500.50'));
  expect(cart().totalAmount).toBe('1500.50');
});

// Only the first unit price counts, and a readable price keeps its original form.
test.each([
  [[], undefined],
  [[{}], undefined],
  [[{ price: 'on request' }], undefined],
  [[{ price: 0 }], undefined],
  [[{ price: '8.50' }, { price: 80 }], '8.50'],
])('reads the price of %j as %s', (unit_prices, price) =>
  expect(priceOf({ ...medicine(1, 1), unit_prices } as MedEasyProduct)).toBe(price),
);
