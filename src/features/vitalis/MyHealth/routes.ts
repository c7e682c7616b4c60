/*
 * Maps the route name to its screen, imported through `lazy`.
 */
import { lazy } from '@/base/lazy';

export const myHealthRoutes = { MyHealth: lazy(() => import('./MyHealth')) };
