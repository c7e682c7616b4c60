import { lazy } from '@/base/lazy';

export const customerPortalRoutes = {
  PolicyDashboard: lazy(() => import('./PolicyDetailsDashboard')),
  PremiumCertificate: lazy(() => import('./PremiumCertificate')),
  OthersCertificate: lazy(() => import('./OthersCertificate')),
  BonusStatement: lazy(() => import('./BonusStatement')),
  AnnualStatement: lazy(() => import('./AnnualStatement')),
  CoverageDetails: lazy(() => import('./CoverageDetails')),
  ClaimSubmission: lazy(() => import('./ClaimSubmission')),
  OnlineSubmissionPortal: lazy(() => import('./OnlineSubmission')),
};
