import type { StaticScreenProps } from '@react-navigation/native';
import { useState } from 'react';
import { device } from '@/platform/device';
import { getMyOfferDiscounts, type Offer } from '@/services/requests/homeDashboard';
import { useLocalization } from '@/state/LocalizationProvider';
import { goBack, open } from '@/state/navigation';
import { HeaderAnimatedTol } from '@/ui/headers/HeaderAnimatedTol';
import { OfferList } from './components/OfferList';
import { OfferModal } from './components/OfferModal';
import { OfferRow } from './components/OfferRow';
import { useVisitLog } from './useVisitLog';

type Params = { categoryTitle?: string; vendorTitle?: string; vendorId?: Offer['id'] };

/** What one partner offers. */
export default function VendorCard({ route }: StaticScreenProps<Params | undefined>): React.JSX.Element {
  const { categoryTitle, vendorTitle, vendorId } = route.params ?? {};
  const { translate } = useLocalization();
  const log = useVisitLog();
  const [offer, setOffer] = useState<Offer>();

  function openOffer(chosen: Offer) {
    setOffer(chosen);
    log('offer', chosen.id);
  }
  function consult() {
    if (!offer) return;
    setOffer(undefined);
    log('book_free_consultation', offer.id);
    open('GetMore', { membership: 'Premium', discountId: offer.id });
  }
  return (
    <>
      <HeaderAnimatedTol
        shrinkHeader
        title={(device.os === 'ios' ? categoryTitle : vendorTitle) || translate('dashboard', 'my_offer')}
        showBackBtn
        backHandler={goBack}
        isProgressBar={false}
      >
        <OfferList
          of={vendorId}
          ask={async (id) => (await getMyOfferDiscounts(id)).data.data}
          renderItem={(item) => <OfferRow offer={item} onPress={() => openOffer(item)} />}
        />
      </HeaderAnimatedTol>
      <OfferModal
        isVisible={!!offer}
        height="90%"
        hyperlink={offer?.urlLink ?? ''}
        btnText="Book a free insurance consultation"
        clickHandler={consult}
        onPressBackdrop={() => setOffer(undefined)}
      />
    </>
  );
}
