/*
 * Maps the cardiac screen names to their modules. Each import sits inside a function, so listing a
 * route here does not load its screen.
 */
import { lazy } from '@/base/lazy';

export const cardiacRoutes = {
  CardiacSlpash: lazy(() => import('./CardiacSplashScreen')),
  CardiacAssesment: lazy(() => import('./CardiacHome')),
  CardiacAssessmentSelectMember: lazy(() => import('./CardiacAssessmentSelectMember')),
  CardiacAssessmentMemberDetail: lazy(() => import('./CardiacAssessmentMemberDetail')),
  CardiacJourney: lazy(() => import('./CardiacJourney')),
  CardiacAssessmentResult: lazy(() => import('./CardiacAssessmentResult')),
};
