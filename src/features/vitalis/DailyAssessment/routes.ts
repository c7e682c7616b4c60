import { lazy } from '../../../base/lazy';

export const dailyAssessmentRoutes = {
  DhaSplash: lazy(() => import('./DhaSplashScreen')),
  // Swiping back would leave without asking whether to continue later.
  DailyAssessment: { screen: lazy(() => import('./DailyAssessment')), options: { gestureEnabled: false } },
  RestlessFeedBack: lazy(() => import('./RestlessFeedback')),
};
