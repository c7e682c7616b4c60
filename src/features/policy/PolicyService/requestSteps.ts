import { type ProgressLogEntry, progressLog, type TrackerStep } from '@/features/policy/DocumentTracker/progress';
import { trackerIcons } from '@/features/policy/DocumentTracker/trackerIcons';

const { documentIcon, reviewIcon, policyAcceptedIcon, paymentIcon, completedIcon } = trackerIcons;
export const requestIcons = [documentIcon, reviewIcon, policyAcceptedIcon, paymentIcon, completedIcon];

const descriptions: Record<string, string> = {
  Submitted: 'Your request has been submitted.',
  Review: 'Your request has been reviewed.',
  'Approver queue': 'Your request has been approved.',
  Payment: 'You will receive the payout within 2 working days.',
  Completed: 'The loan amount has been disbursed into your bank account.',
};
const DECLINED =
  'The request to update name has been declined due to incomplete document. Please contact your agent or our customer support for assistance.';

/** A request's history, newest first. A declined request shows only the decline. */
export function requestLog(steps: TrackerStep[]): ProgressLogEntry[] {
  const declined = steps.find(({ status }) => status === 'declined');
  if (!declined) return progressLog(steps, descriptions);
  const { date } = declined;
  return [
    { title: 'Declined', description: DECLINED, date },
    { title: '', description: 'Your request is on-hold due to missing document.', date },
  ];
}
