import { lazy } from 'react';

export const shellRoutes = {
  dashboard: lazy(() => import('./home/Dashboard')),
  SwitchProfile: lazy(() => import('./SwitchProfile/SwitchProfile')),
};
