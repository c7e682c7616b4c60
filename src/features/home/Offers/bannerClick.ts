import { log } from '@/base/log';
import { getOfferBannerClick, type OfferBannerItem } from '@/services/requests/homeDashboard';

/** Records a banner click and its outcome. The response says whether the user's request for the agent was recorded. */
export async function countClick(offerBannerId: OfferBannerItem['id'], uuid?: string, isClickConsultNow = false) {
  try {
    const { data } = await getOfferBannerClick({ offerBannerId, uuid, isClickBanner: true, isClickConsultNow });
    return data.data.consultNow;
  } catch {
    log('A click on the offer banner was not counted.');
    return undefined;
  }
}
