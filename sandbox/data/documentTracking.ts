import dayjs from 'dayjs';
import type { PolicyDocumentTracking } from '@/services/requests/policies';
import { resettable } from '../state';
import { agent, type Contract } from './policies';

const DAY = 'YYYY-MM-DD';

/** When the holder confirmed the printed policy, by policy number. */
const receipts = resettable(() => new Map<string, string>());

export const confirmReceipt = (policyNumber = '') => receipts.now.set(policyNumber, dayjs().format(DAY));

/** Where the printed policy is. Only that of a new policy is on its way. */
export function trackingOf({ policyNumber, isNew }: Contract): PolicyDocumentTracking | null {
  if (!isNew) return null;
  const daysAgo = (days: number) => dayjs().subtract(days, 'day').format(DAY);
  const received = receipts.now.get(policyNumber);
  return {
    underReview: true,
    underReviewDate: daysAgo(12),
    policyAccepted: true,
    policyAcceptedDate: daysAgo(9),
    documentPrepared: true,
    documentPreparedDate: daysAgo(5),
    documentDispatched: true,
    documentDispatchedDate: daysAgo(2),
    documentDelivered: !!received,
    documentDeliveredDate: received,
    agentContactNo: agent.contactNumber,
  };
}
