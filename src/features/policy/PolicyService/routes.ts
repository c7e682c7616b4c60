import { lazy } from '@/base/lazy';

export const policyServiceRoutes = {
  LoanStatus: lazy(() => import('./LoanStatus')),
  AccountDetails: lazy(() => import('./AccountDetails')),
  BankDetails: lazy(() => import('./BankDetails')),
  IdentityDocument: lazy(() => import('./IdentityDocument')),
  PolicyDocument: lazy(() => import('./PolicyDocument')),
  Signature: lazy(() => import('./Signature')),
  Summary: lazy(() => import('./Summary')),
  LoanSubmissionFinalScreen: lazy(() => import('./LoanSubmissionFinalScreen')),
  NIGORequireDocUpload: lazy(() => import('./RequireDocUpload')),
  ServiceTrackerSummery: lazy(() => import('./ServiceTrackerSummery')),
  ServiceTrackerDetails: lazy(() => import('./ServiceTrackerDetails')),
  ServiceTrackerDetailsDecline: lazy(() => import('./ServiceTrackerDetailsDecline')),
};
