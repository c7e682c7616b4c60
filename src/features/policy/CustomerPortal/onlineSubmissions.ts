import type { OnlineSubmissionLink } from '@/services/requests/customerPortal';
import { portalIcons } from './portalIcons';

/** Indexed by position in the service's list. The first opens in the app, unless the service sends another link. */
export const getOnlineSubmissionData = [
  { id: 1, rightIcon: portalIcons.PayNowIcon, nav: 'LoanStatus' as const },
  { id: 2, rightIcon: portalIcons.OnlineSubmission },
  { id: 3, rightIcon: portalIcons.OnlinePaymentSubmission },
  { id: 4, rightIcon: portalIcons.PolicyReinstatementOnlineSubmission },
];

export type SubmissionCard = OnlineSubmissionLink & Partial<(typeof getOnlineSubmissionData)[number]>;

/** The service's links with the app's icons. A policy without a loan limit gets no loan card; 0 counts as a limit. */
export const submissionCards = (links: OnlineSubmissionLink[], loanLimit: unknown): SubmissionCard[] =>
  links
    .map((link, index) => ({ ...link, ...getOnlineSubmissionData[index] }))
    .filter(({ title }) => title && (loanLimit != null || title !== 'Loan Submission'));
