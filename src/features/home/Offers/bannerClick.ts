import { getOfferBannerClick, type OfferBannerItem } from '@/services/requests/homeDashboard';

/** Counts a press on the banner, and what came of it. The answer tells whether the user is known to have asked for the agent. */
export async function countClick(offerBannerId: OfferBannerItem['id'], uuid?: string, isClickConsultNow = false) {
  try {
    const { data } = await getOfferBannerClick({ offerBannerId, uuid, isClickBanner: true, isClickConsultNow });
    return data.data.consultNow;
  } catch {
    console.log('A click on the offer banner was not counted.');
    return undefined;
  }
}
