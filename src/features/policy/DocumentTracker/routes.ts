/*
 * Maps the tracker's route names to screens, each behind its own dynamic import.
 */
import { lazy } from '@/base/lazy';

export const documentTrackerRoutes = {
  DocumentTracker: lazy(() => import('./DocumentTracker')),
  ConfirmDocumentOtp: lazy(() => import('./ConfirmDocumentOtp')),
  DocumentOtpSuccessScreen: lazy(() => import('./DocumentOtpSuccessScreen')),
};
