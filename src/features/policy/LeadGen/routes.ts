import { lazy } from '@/base/lazy';

export const leadGenRoutes = {
  GetMore: lazy(() => import('./GetMoreOutOfVitalis')),
  LeadGenForm: lazy(() => import('./LeadGenForm')),
  LeadGenFeedBack: lazy(() => import('./LeadGenFeedBack')),
  LeadUpgradeMembership: lazy(() => import('./UpgradeMembership')),
  UpgradeMembershipFeedback: lazy(() => import('./UpgradeMembershipFeedback')),
};
