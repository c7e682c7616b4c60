import { lazy } from '../../../base/lazy';

export const dailyAssessmentRoutes = {
  DhaSplash: lazy(() => import('./DhaSplashScreen')),
};
