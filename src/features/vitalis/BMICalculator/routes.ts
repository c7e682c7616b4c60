/*
 * Maps the calculator's route names to its screens, each of which is imported on demand.
 */
import { lazy } from '@/base/lazy';

export const bmiRoutes = {
  OneTimeScreen: lazy(() => import('./OneTimeScreen')),
  SelectProfile: lazy(() => import('./BMISelectMember')),
  FamilyMemberDetail: lazy(() => import('./BMIAddMember')),
  BmiDetail: lazy(() => import('./BmiDetail')),
  BmiResults: lazy(() => import('./BmiResults')),
};
