/*
 * Maps route names to screens of the health mart. Each entry hands `lazy` a function, so loading
 * this map does not itself import the screens; the paths stay literal so the bundler can resolve
 * them.
 */
import { lazy } from '@/base/lazy';

export const healthMartRoutes = {
  HealthMartSplash: lazy(() => import('./HealthMartSplash')),
  HealthMart: lazy(() => import('./HealthMart')),
  OrderHistory: lazy(() => import('./OrderHistory')),
  SelectVendor: lazy(() => import('./SelectVendor')),
  MedEasyProducts: lazy(() => import('./MedEasyProducts')),
  CartCheckout: lazy(() => import('./CartCheckout')),
  DeliveryInformation: lazy(() => import('./DeliveryInformation')),
  DeliverySummary: lazy(() => import('./DeliverySummary')),
  MedEasyConfirmationPage: lazy(() => import('./MedEasyConfirmationPage')),
};
