import { lazy } from '@/base/lazy';

/** A tab of the home host, not a route. */
export const insuranceTab = { MyInsurance: lazy(() => import('./MyInsurance')) };
