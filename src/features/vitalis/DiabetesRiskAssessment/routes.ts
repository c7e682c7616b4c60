import { lazy } from '../../../base/lazy';

export const diabetesRoutes = {
  DiabetesManagementList: lazy(() => import('./DiabetesManagementList')),
  DiabetesManagemenSplash: lazy(() => import('./DiabetesManagemenSplash')),
  SelectMember: lazy(() => import('./SelectMember')),
  MemberDetail: lazy(() => import('./MemberDetail')),
  // Swiping back would lose the answers without asking.
  FamilyMemeberAssessment: {
    screen: lazy(() => import('./FamilyMemeberAssessment')),
    options: { gestureEnabled: false },
  },
  AssesmentResult: lazy(() => import('./AssesmentResult')),
  PreventionEarlyDiagnosis: lazy(() => import('./PreventionEarlyDiagnosis')),
};
