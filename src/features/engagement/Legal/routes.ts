import { lazy } from '@/base/lazy';

export const legalRoutes = {
  TermsAndPrivacy: { screen: lazy(() => import('./TermsAndPrivacy')), initialParams: { useShrinkableHeader: true } },
};
