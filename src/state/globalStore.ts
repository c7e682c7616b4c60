import { create } from 'zustand';
import { onUserChange } from '@/base/userChange';
import type { MedEasyProduct } from '@/services/requests/healthMart';

/** A medicine that the user has chosen, and how many of it. */
export type CartLine = MedEasyProduct & { quantity: number };

type Cart = {
  /** In the order first added; one line per product. */
  items: CartLine[];
  /** The total of the lines in taka, with two decimals once there has been a line. */
  totalAmount: string | number;
  /** The header of the catalogue; "Search" makes it a search without a list. */
  title: string;
  /** What the catalogue lists. */
  category: string;
};

/** Lives until the next login or logout. The first screen that needs it loads it. */
export const useGlobalStore = create<{ cart: Cart }>(() => ({
  cart: { items: [], totalAmount: 0, title: '', category: '' },
}));

onUserChange(() => useGlobalStore.setState(useGlobalStore.getInitialState()));

const setterOf =
  <Field extends keyof Cart>(field: Field) =>
  (value: Cart[Field]) =>
    useGlobalStore.setState(({ cart }) => ({ cart: { ...cart, [field]: value } }));

export const setCartItemsData = setterOf('items');
export const setTotalAmount = setterOf('totalAmount');
export const setTitle = setterOf('title');
export const setCategory = setterOf('category');
