/*
 * Passes its props straight to the generic carousel and adds what is specific to products: the id
 * as key, and the compact card without price or contact button.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import type { Product } from '@/services/requests/products';
import { CardCarousel } from '@/ui/cards/CardCarousel/CardCarousel';
import { ProductCard } from './ProductCard';

type Props = {
  title: string;
  data: Product[];
  isCounted?: boolean;
  onPressNext?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A carousel of the insurer's products. */
export const ProductRepository = (props: Props) => (
  <CardCarousel {...props} keyOf={({ id }) => id} renderCard={(product) => <ProductCard product={product} />} />
);
