import { lazy } from 'react';

export const appIntroRoutes = {
  AppLaunch: lazy(() => import('./AppLaunchScreen')),
};
