import { lazy } from '@/base/lazy';

export const myOfferRoutes = {
  MyOffer: lazy(() => import('./MyOffer')),
  VendorList: lazy(() => import('./VendorList')),
  VendorCard: lazy(() => import('./VendorCard')),
};
