import { lazy } from '../../../base/lazy';

export const bloodSugarRoutes = {
  BSLTracking: lazy(() => import('./BSLTracking')),
};
