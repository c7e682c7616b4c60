import { lazy } from '../../../base/lazy';

export const calorieRoutes = {
  CalorieOneTimeScreen: lazy(() => import('./CalorieOneTimeScreen')),
  CalorieSelectMember: lazy(() => import('./CalorieSelectMember')),
  CalorieAddMember: lazy(() => import('./CalorieAddMember')),
  CalorieJourney: { screen: lazy(() => import('./CalorieJourney')), options: { gestureEnabled: false } },
  CalorieAssessmentResult: lazy(() => import('./CalorieAssessmentResult')),
};
