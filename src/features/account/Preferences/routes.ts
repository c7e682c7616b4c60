import { lazy } from '@/base/lazy';

export const preferencesRoutes = {
  Preferences: lazy(() => import('./Preferences')),
};
