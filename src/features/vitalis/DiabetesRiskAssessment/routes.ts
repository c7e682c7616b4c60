import { lazy } from '../../../base/lazy';

export const diabetesRoutes = {
  DiabetesManagementList: lazy(() => import('./DiabetesManagementList')),
  DiabetesManagemenSplash: lazy(() => import('./DiabetesManagemenSplash')),
  SelectMember: lazy(() => import('./SelectMember')),
  MemberDetail: lazy(() => import('./MemberDetail')),
  PreventionEarlyDiagnosis: lazy(() => import('./PreventionEarlyDiagnosis')),
};
