/*
 * Shows the services as picture cards in a carousel. A press opens the route named in the entry,
 * with its params, or with undefined where it has none.
 */
import { openByName } from '@/state/navigation';
import { CardCarousel } from '@/ui/cards/CardCarousel/CardCarousel';
import type { serviceList } from '../recommendations';
import { PictureCard } from './PictureCard';

export const RecommendedService = ({ data }: { data: typeof serviceList }) => (
  <CardCarousel
    title="Service Recommended For You"
    isCounted={false}
    data={data}
    keyOf={({ id }) => id}
    renderCard={({ title, picture, navigation, params }) => (
      <PictureCard title={title} picture={picture} link="Start" onPress={() => openByName(navigation, params)} />
    )}
  />
);
