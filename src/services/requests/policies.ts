import { call } from './call';
import type { SendOtpRequest, ValidateOtpRequest } from './otp';

export type PolicySummary = {
  productName: string;
  amountTitle: string;
  /** Taka. */
  amountValue: number | string;
  policyNumber: string;
  status: string;
  /** Of the pill that shows the status. */
  colorCode?: string;
  /** A sentence, or with "Due Date" in it four parts joined by "_". */
  statusDescription: string;
  dueDatePassed: boolean;
  insuredName: string;
  policyTrackerButtonAvailable: boolean;
};
export type AgentInfo = {
  name: string;
  code: string;
  /** "A" is active. */
  status: string;
  agencyname: string;
  contactNumber: string;
  /** A PNG picture as bare base64. */
  picture?: string | null;
};
type AddPolicyRequest = {
  profileUuid?: string;
  policyHolderType?: 'PERSONAL';
  policyNumber?: string;
  /** "YYYY-MM-DD" */
  dateOfBirth?: string;
};
export type PolicyDocumentTracking = {
  [Step in
    | 'underReview'
    | 'policyAccepted'
    | 'documentPrepared'
    | 'documentDispatched'
    | 'documentDelivered']?: boolean;
} & {
  [Step in
    | 'underReviewDate'
    | 'policyAcceptedDate'
    | 'documentPreparedDate'
    | 'documentDispatchedDate'
    | 'documentDeliveredDate']?: string | null;
} & {
  /** Of the servicing agent, who gets the confirmation code. */
  agentContactNo?: string;
};
type Checked = { status: 'OTP_VALIDATED' | 'FAILED' };

export const getPolicyDetails = (uuid: string) =>
  call<{ data?: PolicySummary[] }>('GET', 'homeDashboard', 'getPolicyDetails', { query: { uuid } });

export const addPolicy = (body: AddPolicyRequest = {}) =>
  call<{ uuid: string; phoneNumber: string; policyNumber: string }>('POST', 'homeDashboard', 'registerPolicy', {
    body,
  });

export const policySendOtp = (body: Partial<SendOtpRequest> = {}) => call('POST', 'homeDashboard', 'sendOtp', { body });

export const confirmPolicyDocSendOtp = (body: Partial<SendOtpRequest> = {}) =>
  call('POST', 'homeDashboard', 'policyDocOtp', { body });

export const policyValidateOtp = (body: Partial<ValidateOtpRequest> = {}) =>
  call<Checked>('POST', 'homeDashboard', 'validateOtp', { body });

export const confirmPolicyDocValidateOtp = (body: Partial<ValidateOtpRequest> = {}) =>
  call<Checked>('POST', 'homeDashboard', 'policyDocValidateOtp', { body });

export const getOfferAgentInfo = ({ uuid }: { uuid: string }) =>
  call<{ data?: AgentInfo }>('GET', 'homeDashboard', 'offerAgentDeals', {
    query: { uuid },
    headers: { 'X-referenceid': uuid },
  });

/** `status` false: nothing is known of this policy's document. */
export const getPolicyDocumentTrackingData = (body: { policyNumber?: string } = {}) =>
  call<{ status: boolean; data?: PolicyDocumentTracking }>('POST', 'documentTracker', 'documentTrackingServiceData', {
    body,
  });
