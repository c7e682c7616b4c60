import type { OnlineSubmissionLink } from '@/services/requests/customerPortal';
import { portalIcons } from './portalIcons';

/** By position in the service's list. The page of the first is in the app, unless the service names another. */
export const getOnlineSubmissionData = [
  { id: 1, rightIcon: portalIcons.PayNowIcon, nav: 'LoanStatus' as const },
  { id: 2, rightIcon: portalIcons.OnlineSubmission },
  { id: 3, rightIcon: portalIcons.OnlinePaymentSubmission },
  { id: 4, rightIcon: portalIcons.PolicyReinstatementOnlineSubmission },
];

export type SubmissionCard = OnlineSubmissionLink & Partial<(typeof getOnlineSubmissionData)[number]>;

/** The service's links with the app's icons. A policy that knows no loans has none to apply for; a limit of 0 is one. */
export const submissionCards = (links: OnlineSubmissionLink[], loanLimit: unknown): SubmissionCard[] =>
  links
    .map((link, index) => ({ ...link, ...getOnlineSubmissionData[index] }))
    .filter(({ title }) => title && (loanLimit != null || title !== 'Loan Submission'));
