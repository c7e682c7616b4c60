import type { MedEasyProduct } from '@/services/requests/healthMart';
import { number } from '@/services/requests/readers';
import { type CartLine, setCartItemsData, setTotalAmount, useGlobalStore } from '@/state/globalStore';

/** Formats paisa as taka with two decimals. Sums use whole paisa to avoid floating-point drift. */
const inTaka = (paisa: number) => (paisa / 100).toFixed(2);

const paisaOf = ({ quantity, ...product }: CartLine) =>
  Math.round((number.read(priceOf(product)) ?? 0) * quantity * 100);

/** The partner's price in taka; undefined if it is unreadable, in which case the product cannot be bought. */
export function priceOf({ unit_prices }: MedEasyProduct) {
  const price = unit_prices[0]?.price;
  return (number.read(price) ?? 0) > 0 ? price : undefined;
}

export const lineAmount = (line: CartLine) => inTaka(paisaOf(line));
export const totalOf = (lines: CartLine[]) => inTaka(lines.reduce((sum, line) => sum + paisaOf(line), 0));

/** Changes a product's quantity by `more`. A new product is appended; a line that reaches zero is removed. */
export function withMore(lines: CartLine[], product: MedEasyProduct, more: number): CartLine[] {
  const known = lines.some(({ id }) => id === product.id) ? lines : [...lines, { ...product, quantity: 0 }];
  return known
    .map((line) => (line.id === product.id ? { ...line, quantity: line.quantity + more } : line))
    .filter(({ quantity }) => quantity > 0);
}

function keep(lines: CartLine[]) {
  setCartItemsData(lines);
  setTotalAmount(totalOf(lines));
}
export const addToCart = (product: MedEasyProduct, more = 1) =>
  keep(withMore(useGlobalStore.getState().cart.items, product, more));
export const removeFromCart = (line: CartLine) => addToCart(line, -line.quantity);
export const emptyCart = () => keep([]);

export const fullName = ({ medicine_name, strength }: MedEasyProduct) =>
  strength ? `${medicine_name} (${strength})` : medicine_name;
