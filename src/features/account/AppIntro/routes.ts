import { lazy } from '../../../base/lazy';

export const appIntroRoutes = {
  AppLaunch: lazy(() => import('./AppLaunchScreen')),
};
