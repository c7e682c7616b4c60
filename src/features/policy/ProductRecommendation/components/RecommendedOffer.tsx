/*
 * Shows the offers as picture cards in a carousel. A press hands over the whole offer, as the
 * caller needs both its link and its button flag.
 */
import { CardCarousel } from '@/ui/cards/CardCarousel/CardCarousel';
import type { offerList } from '../recommendations';
import { PictureCard } from './PictureCard';

type Props = { data: typeof offerList; onPressOffer: (offer: (typeof offerList)[number]) => void };

export const RecommendedOffer = ({ data, onPressOffer }: Props) => (
  <CardCarousel
    title="Offer For You"
    isCounted={false}
    data={data}
    keyOf={({ id }) => id}
    renderCard={(offer) => (
      <PictureCard title={offer.title} picture={offer.picture} onPress={() => onPressOffer(offer)} />
    )}
  />
);
