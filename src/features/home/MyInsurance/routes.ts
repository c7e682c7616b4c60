import { lazy } from '@/base/lazy';

/** A tab of the home host, no route of its own. */
export const insuranceTab = { MyInsurance: lazy(() => import('./MyInsurance')) };
