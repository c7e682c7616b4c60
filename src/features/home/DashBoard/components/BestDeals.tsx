/*
 * Shows the deals in a carousel whose header leads to the full list. The cards share one web page
 * sheet: each Deal gets `show` and can open its page there, so no card needs a sheet of its own.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { Deal } from '@/features/home/BestDeals/Deal';
import type { BestDealItem } from '@/services/requests/homeDashboard';
import { useLocalization } from '@/state/LocalizationProvider';
import { open } from '@/state/navigation';
import { CardCarousel } from '@/ui/cards/CardCarousel/CardCarousel';
import { ModalWithWebview } from '@/ui/sheets/ModalWithWebview/ModalWithWebview';
import { useWebPage } from '@/ui/sheets/ModalWithWebview/useWebPage';

type Props = {
  data: BestDealItem[];
  /** The number of deals per pagination dot. */
  len?: number;
  style?: StyleProp<ViewStyle>;
};

/** Promotions for the member's tier. */
export function BestDeals({ data, len = 3, style }: Props) {
  const { translate } = useLocalization();
  const { show, sheet } = useWebPage();
  // Also the start of each card's label: the position is counted from 1, so the third deal gets
  // this title followed by 3.
  const title = translate('dashboard', 'best_deals');
  return (
    <>
      <CardCarousel
        title={title}
        onPressNext={() => open('BestDeals')}
        data={data}
        keyOf={({ id }) => id}
        renderCard={(deal) => <Deal deal={deal} label={`${title} ${data.indexOf(deal) + 1}`} showPage={show} />}
        cardWidth={150}
        gap={12}
        snapEvery={150}
        cardsPerDot={len}
        style={style}
      />
      <ModalWithWebview {...sheet} />
    </>
  );
}
