/*
 * Lists the catalogue's two screens, each behind its own dynamic import.
 */
import { lazy } from '@/base/lazy';

export const productRepositoryRoutes = {
  ProductDashboard: lazy(() => import('./ProductDashboard')),
  ProductDetails: lazy(() => import('./ProductDetails')),
};
