import { lazy } from '@/base/lazy';

export const bestDealsRoutes = { BestDeals: lazy(() => import('./BestDeals')) };
