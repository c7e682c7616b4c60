import { CardCarousel } from '@/ui/cards/CardCarousel/CardCarousel';
import type { InsuranceCardItem } from '../riderData';
import { CustomCard } from './CustomCard';

type Props = { data: InsuranceCardItem[]; onPressLink: (item: InsuranceCardItem) => void };

export const CardsList = ({ data, onPressLink }: Props) => (
  <CardCarousel
    data={data}
    keyOf={({ id }) => id}
    renderCard={(item) => <CustomCard item={item} onCtaHandler={onPressLink} />}
  />
);
