import { lazy } from '../../../base/lazy';

export const cardiacRoutes = {
  CardiacSlpash: lazy(() => import('./CardiacSplashScreen')),
  CardiacAssesment: lazy(() => import('./CardiacHome')),
  CardiacAssessmentSelectMember: lazy(() => import('./CardiacAssessmentSelectMember')),
  CardiacAssessmentMemberDetail: lazy(() => import('./CardiacAssessmentMemberDetail')),
  CardiacJourney: { screen: lazy(() => import('./CardiacJourney')), options: { gestureEnabled: false } },
  CardiacAssessmentResult: lazy(() => import('./CardiacAssessmentResult')),
};
