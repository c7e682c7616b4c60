import { lazy } from 'react';

export const shellRoutes = {
  dashboard: lazy(() => import('./home/Dashboard')),
};
