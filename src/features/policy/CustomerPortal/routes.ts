import { lazy } from '../../../base/lazy';

export const customerPortalRoutes = { PolicyDashboard: lazy(() => import('./PolicyDetailsDashboard')) };
