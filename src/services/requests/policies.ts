/*
 * Requests a user's policies, adds a policy, confirms it or the receipt of its document by a code,
 * and fetches the offering agent and a document's progress. Each function names a service and an
 * operation for `call`; where the answer's content is used, a reader tidies it first. The exported
 * response types are derived from these readers, so changing a field changes both what is accepted
 * at run time and what the compiler allows. A code is sent by one request and checked by its
 * counterpart, with bodies shaped by the types of the general code requests.
 */
import { call } from './call';
import type { SendOtpRequest, ValidateOtpRequest } from './otp';
import { flag, list, nullable, oneOf, optional, type Read, record, required, text, textOrNumber } from './readers';

/**
 * A policy whose number is null, missing or "" is dropped from the list; a missing name or status
 * only becomes "".
 */
const policySummary = record({
  productName: text,
  amountTitle: text,
  /** Taka. */
  amountValue: textOrNumber,
  policyNumber: required(text),
  status: text,
  /** The colour of the status pill. */
  colorCode: optional(text),
  /** A sentence, or with "Due Date" in it four parts joined by "_". */
  statusDescription: text,
  dueDatePassed: flag,
  insuredName: text,
  policyTrackerButtonAvailable: flag,
});
export type PolicySummary = Read<typeof policySummary>;

/**
 * Plain fields and not yet a reader, because two readers with different demands are built from
 * them.
 */
const agentFields = {
  name: text,
  code: text,
  /** "A" is active. */
  status: text,
  agencyname: text,
  contactNumber: text,
  /** A PNG image as bare base64. */
  picture: nullable(text),
};
/**
 * Status and picture do not count as content: `{ status: 'A' }` is treated as missing, while `{
 * code: '7' }` is kept and gets the name "".
 */
export const agentInfo = record(agentFields, ['name', 'code', 'agencyname', 'contactNumber']);
export type AgentInfo = Read<typeof agentInfo>;

type AddPolicyRequest = {
  profileUuid?: string;
  policyHolderType?: 'PERSONAL';
  policyNumber?: string;
  /** "YYYY-MM-DD" */
  dateOfBirth?: string;
};

/**
 * Each step pairs a flag with a date. A step the server reports as false stays distinct from one
 * it does not mention, which has no key at all.
 */
const documentTracking = record({
  underReview: optional(flag),
  underReviewDate: nullable(textOrNumber),
  policyAccepted: optional(flag),
  policyAcceptedDate: nullable(textOrNumber),
  documentPrepared: optional(flag),
  documentPreparedDate: nullable(textOrNumber),
  documentDispatched: optional(flag),
  documentDispatchedDate: nullable(textOrNumber),
  documentDelivered: optional(flag),
  documentDeliveredDate: nullable(textOrNumber),
  /** The number of the servicing agent, who gets the confirmation code. */
  agentContactNo: optional(text),
});
export type PolicyDocumentTracking = Read<typeof documentTracking>;

/**
 * Any other status is removed, so `{ status: 'PENDING' }` reads as `{}`. Callers should test for
 * "OTP_VALIDATED" and not merely for the absence of "FAILED".
 */
const checked = record({ status: oneOf('OTP_VALIDATED', 'FAILED') });

/**
 * A missing list reads as an empty one, so the result cannot tell "no policies" from "no list
 * sent".
 */
export const getPolicyDetails = (uuid: string) =>
  call('GET', 'homeDashboard', 'getPolicyDetails', { query: { uuid }, read: record({ data: list(policySummary) }) });

export const addPolicy = (body: AddPolicyRequest = {}) =>
  call('POST', 'homeDashboard', 'registerPolicy', {
    body,
    read: record({ uuid: required(text), phoneNumber: text, policyNumber: text }),
  });

export const policySendOtp = (body: Partial<SendOtpRequest> = {}) => call('POST', 'homeDashboard', 'sendOtp', { body });

export const confirmPolicyDocSendOtp = (body: Partial<SendOtpRequest> = {}) =>
  call('POST', 'homeDashboard', 'policyDocOtp', { body });

/**
 * The reader passes "FAILED" on as an ordinary value and does not throw, so the caller has to look
 * at `status`.
 */
export const policyValidateOtp = (body: Partial<ValidateOtpRequest> = {}) =>
  call('POST', 'homeDashboard', 'validateOtp', { body, read: checked });

export const confirmPolicyDocValidateOtp = (body: Partial<ValidateOtpRequest> = {}) =>
  call('POST', 'homeDashboard', 'policyDocValidateOtp', { body, read: checked });

/**
 * The uuid goes out twice, as a query value and as a header. The stricter `name` must follow the
 * spread, or the plain one would replace it. An answer without `data` fails, because the record
 * then reads as empty and its required name throws.
 */
export const getOfferAgentInfo = ({ uuid }: { uuid: string }) =>
  call('GET', 'homeDashboard', 'offerAgentDeals', {
    query: { uuid },
    headers: { 'X-referenceid': uuid },
    read: record({ data: record({ ...agentFields, name: required(text) }) }),
  });

/** `status` false: nothing is known of this policy's document. */
export const getPolicyDocumentTrackingData = (body: { policyNumber?: string } = {}) =>
  call('POST', 'documentTracker', 'documentTrackingServiceData', {
    body,
    read: record({ status: optional(flag), data: optional(documentTracking) }),
  });
