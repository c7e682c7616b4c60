import { lazy } from '@/base/lazy';

export const calorieRoutes = {
  CalorieOneTimeScreen: lazy(() => import('./CalorieOneTimeScreen')),
  CalorieSelectMember: lazy(() => import('./CalorieSelectMember')),
  CalorieAddMember: lazy(() => import('./CalorieAddMember')),
  CalorieJourney: lazy(() => import('./CalorieJourney')),
  CalorieAssessmentResult: lazy(() => import('./CalorieAssessmentResult')),
};
