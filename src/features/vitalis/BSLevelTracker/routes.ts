import { lazy } from '@/base/lazy';

export const bloodSugarRoutes = {
  BSLSplashScreen: lazy(() => import('./BSLSplashScreen')),
  BSLSelectProfile: lazy(() => import('./BSLSelectProfile')),
  BSLSwitchProfile: lazy(() => import('./BSLSwitchProfile')),
  BSLAddProfile: lazy(() => import('./BSLAddProfile')),
  BSLTracking: lazy(() => import('./BSLTracking')),
  BSLRecord: lazy(() => import('./BSLevelRecord')),
};
