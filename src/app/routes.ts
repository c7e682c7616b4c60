import { lazy } from '../base/lazy';

export const shellRoutes = {
  dashboard: lazy(() => import('./home/Dashboard')),
  SwitchProfile: lazy(() => import('./SwitchProfile/SwitchProfile')),
};
