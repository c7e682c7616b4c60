/*
 * Shows the products in a carousel and marks the first entry as the best match, so the order of
 * the data matters: reordering the list moves the mark.
 */
import { ProductCard } from '@/features/shared/Products/ProductCard';
import { CardCarousel } from '@/ui/cards/CardCarousel/CardCarousel';
import type { productList } from '../recommendations';

export const RecommendedProduct = ({ data }: { data: typeof productList }) => (
  <CardCarousel
    title="Products For You"
    isCounted={false}
    data={data}
    keyOf={({ id }) => id}
    renderCard={({ picture, ...product }) => (
      <ProductCard
        isDetailed
        isPriceFirst
        isBestMatch={product.id === data[0]?.id}
        product={product}
        picture={picture}
      />
    )}
  />
);
