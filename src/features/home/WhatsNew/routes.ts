import { lazy } from '@/base/lazy';

export const whatsNewRoutes = { NewOffers: lazy(() => import('./NewOffers')) };
