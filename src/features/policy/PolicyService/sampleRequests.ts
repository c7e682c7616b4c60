// The insurer has no service for loan and service requests yet: their pages show these samples.

import { COLORS } from '@/base/theme/palette';
import type { TrackerStep } from '@/features/policy/DocumentTracker/progress';

/** All fields but the id are display strings. */
export type LoanRequestRow = {
  id: number;
  receiptNumber: string;
  amount: string;
  /** "Self", or who the other person is to the owner. */
  payTo: string;
  /** "Pending" waits for documents. */
  requestStatus?: string;
  colorCode?: string;
  textColorCode?: string;
  date: string;
};

export type ServiceRequestSummary = {
  id: number;
  SRNumber: string;
  requestType: string;
  requestStatus: string;
  /** The status chip's background and text colours. */
  colorCode: string;
  textColorCode: string;
  /** "DD/MM/YYYY" */
  submissionDate: string;
};

const chips = {
  Pending: { colorCode: COLORS.yellow, textColorCode: 'black' },
  Reviewing: { colorCode: COLORS.paleBlue, textColorCode: 'black' },
  'Send to Payment': { colorCode: COLORS.paleBlue, textColorCode: 'black' },
  Completed: { colorCode: COLORS.teal1, textColorCode: 'white' },
  Declined: { colorCode: COLORS.berry, textColorCode: 'white' },
};
const chip = (requestStatus: keyof typeof chips) => ({ requestStatus, ...chips[requestStatus] });

export const sampleLoans: LoanRequestRow[] = [
  { id: 1, receiptNumber: '23234', amount: '৳1,00,000', payTo: 'Self', ...chip('Pending') },
  { id: 2, receiptNumber: '23236', amount: '৳3,00,000', payTo: 'Mother', ...chip('Reviewing') },
  { id: 3, receiptNumber: '23239', amount: '৳8,00,000', payTo: 'Mother' },
].map((loan) => ({ ...loan, date: '20/03/2025 2:08 pm' }));

export const sampleServiceRequests: ServiceRequestSummary[] = [
  { requestType: 'Loan Request', ...chip('Reviewing'), submissionDate: '21/04/2024' },
  { requestType: 'Update Mobile Number', ...chip('Send to Payment'), submissionDate: '18/04/2024' },
  { requestType: 'Partial Maturity Payout', ...chip('Completed'), submissionDate: '04/04/2024' },
  { requestType: 'Full Maturity Payout', ...chip('Declined'), submissionDate: '22/04/2024' },
].map((request) => ({ ...request, id: 1, SRNumber: 'SR2024040041' }));

const steps = (...statuses: TrackerStep['status'][]): TrackerStep[] =>
  ['Submitted', 'Review', 'Approver queue', 'Payment', 'Completed'].map((title, index) => ({
    title,
    status: statuses[index] ?? 'pending',
    date: '10:15am, 26/04/2024',
  }));

export const completedSteps = steps('completed', 'completed', 'completed', 'completed', 'completed');
export const declinedSteps = steps('completed', 'declined');
