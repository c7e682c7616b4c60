import type { StaticScreenProps } from '@react-navigation/native';
import { getMyOfferVendors, type OfferVendor } from '@/services/requests/homeDashboard';
import { useLocalization } from '@/state/LocalizationProvider';
import { isInStack, open, replace } from '@/state/navigation';
import { VendorRow } from '@/ui/cards/VendorRow';
import { HeaderAnimatedTol } from '@/ui/headers/HeaderAnimatedTol';
import { OfferList } from './components/OfferList';
import { useVisitLog } from './useVisitLog';

type Params = { categoryId?: OfferVendor['id']; categoryTitle?: string };

/** The home tab opens this screen too; going back still leads to the categories. */
const goToCategories = () => (isInStack('MyOffer') ? open('MyOffer') : replace('MyOffer'));

/** The partners of one category. */
export default function VendorList({ route }: StaticScreenProps<Params | undefined>): React.JSX.Element {
  const { categoryId, categoryTitle } = route.params ?? {};
  const { translate } = useLocalization();
  const log = useVisitLog();
  const viewAll = translate('dashboard', 'dashboard_view_all');

  function openVendor({ id, title }: OfferVendor) {
    open('VendorCard', { categoryTitle, vendorTitle: title, vendorId: id });
    log('vendor', id);
  }
  return (
    <HeaderAnimatedTol
      shrinkHeader
      title={categoryTitle || translate('dashboard', 'my_offer')}
      showBackBtn
      backHandler={goToCategories}
      isProgressBar={false}
    >
      <OfferList
        of={categoryId}
        ask={async (id) => (await getMyOfferVendors(id)).data.data}
        renderItem={(vendor) => (
          <VendorRow
            title={vendor.title}
            description={vendor.description}
            picture={vendor.imageFile}
            link={vendor.totalOffers === undefined ? viewAll : `${viewAll} (${vendor.totalOffers})`}
            onPress={() => openVendor(vendor)}
          />
        )}
      />
    </HeaderAnimatedTol>
  );
}
