import { lazy } from '@/base/lazy';

export const diabetesRoutes = {
  DiabetesManagementList: lazy(() => import('./DiabetesManagementList')),
  DiabetesManagemenSplash: lazy(() => import('./DiabetesManagemenSplash')),
  SelectMember: lazy(() => import('./SelectMember')),
  MemberDetail: lazy(() => import('./MemberDetail')),
  FamilyMemeberAssessment: lazy(() => import('./FamilyMemeberAssessment')),
  AssesmentResult: lazy(() => import('./AssesmentResult')),
  PreventionEarlyDiagnosis: lazy(() => import('./PreventionEarlyDiagnosis')),
};
