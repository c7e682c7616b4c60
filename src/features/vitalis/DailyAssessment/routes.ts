/*
 * Gives each assessment screen a route name and imports it on demand.
 */
import { lazy } from '@/base/lazy';

export const dailyAssessmentRoutes = {
  DhaSplash: lazy(() => import('./DhaSplashScreen')),
  DailyAssessment: lazy(() => import('./DailyAssessment')),
  RestlessFeedBack: lazy(() => import('./RestlessFeedback')),
};
