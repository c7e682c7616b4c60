import { lazy } from '@/base/lazy';

export const lifeCardRoutes = {
  LifeCardSplash: lazy(() => import('./LifeCardSplashScreen')),
  MembershipUpgradeLifeCard: lazy(() => import('./MembershipUpgradeLifeCardSplash')),
  SelectHospital: lazy(() => import('./SelectHospital')),
  ViewDiscountDetails: lazy(() => import('./ViewDiscountDetails')),
  ShowLifeCard: lazy(() => import('./ShowLifeCard')),
  EnterInvoiceNumber: lazy(() => import('./EnterInvoiceNumber')),
  DiscountDetails: lazy(() => import('./DiscountDetails')),
  FinalLifeScreen: lazy(() => import('./FinalLifeScreen')),
};
