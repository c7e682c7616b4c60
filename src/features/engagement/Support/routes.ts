import { lazy } from '@/base/lazy';

export const supportRoutes = { Support: lazy(() => import('./Support')) };

/** The help pages of the second market, for a host that serves it: this app does not register them. */
export const secondMarketRoutes = {
  SupportFAQ: lazy(() => import('./SupportFAQ')),
  FAQPage: lazy(() => import('./FAQPage')),
  OfficeAddress: lazy(() => import('./OfficeAddress')),
  WriteToUs: lazy(() => import('./WriteToUs')),
  WriteToUsSuccess: lazy(() => import('./WriteToUsSuccess')),
};
