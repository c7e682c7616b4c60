import { lazy } from '@/base/lazy';

/** A tab of the dashboard, not a route. */
export const insuranceTab = { MyInsurance: lazy(() => import('./MyInsurance')) };
