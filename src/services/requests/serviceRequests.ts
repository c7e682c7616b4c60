import { withFile } from '../../platform/formFile';
import type { PickedImage } from '../../platform/formFileTypes';
import { call } from './call';
import type { PdfReport, PolicyAnswer } from './customerPortal';

/** A step that a request passes, in the order of the steps. */
export type TrackerStep = {
  title: string;
  status: 'completed' | 'pending' | 'declined';
  /** As shown; empty when nobody knows it. */
  date: string;
  /** What happened, where there is more to say than usual. */
  description?: string;
};
export type ServiceRequestSummary = {
  SRNumber: string;
  requestType: string;
  requestStatus: string;
  /** Of the status, behind and in its text. */
  colorCode: string;
  textColorCode: string;
  /** "DD/MM/YYYY" */
  submissionDate: string;
  steps: TrackerStep[];
};

/** All but the number are texts as shown. */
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
export type LoanRequest = {
  policyNumber: string;
  /** Taka, without a fraction. */
  loanAmount: number;
  payTo: string;
  /** "1" is a personal account of the owner's, "2" a business account. */
  selfOrPersonal?: string;
  /** Of the other person who gets the money. */
  relationship?: string;
  accountHolderName: string;
  accountNumber: string;
  bankName: string;
  branchName: string;
  routingNumber: string;
  location: string;
  paymentType: string;
  documentType: string;
  CdocumentType: string;
};
/** A file and the form's part that it travels in. */
export type LoanDocument = { part: string; file: PickedImage };

async function formOf(documents: LoanDocument[]) {
  const form = new FormData();
  for (const { part, file } of documents) await withFile(form, part, file);
  return form;
}
const headers = { 'Content-Type': 'multipart/form-data' };

export const getServiceRequests = (policyNumber: string) =>
  call<PolicyAnswer<ServiceRequestSummary[]>>('GET', 'serviceRequests', 'serviceRequests', { path: { policyNumber } });

/** The newest first. */
export const getLoanRequests = (uuid: string) =>
  call<PolicyAnswer<LoanRequestRow[]>>('GET', 'serviceRequests', 'loanRequests', { path: { uuid } });

export async function submitLoanRequest(uuid: string, request: LoanRequest, documents: LoanDocument[]) {
  const body = await formOf(documents);
  body.append('request', JSON.stringify(request));
  return call<PolicyAnswer<LoanRequestRow>>('POST', 'serviceRequests', 'loanRequests', {
    path: { uuid },
    body,
    headers,
  });
}

/** What a pending request waits for. */
export const sendRequiredDocuments = async (uuid: string, receiptNumber: string, documents: LoanDocument[]) =>
  call<PolicyAnswer<LoanRequestRow>>('POST', 'serviceRequests', 'loanDocuments', {
    path: { uuid, receiptNumber },
    body: await formOf(documents),
    headers,
  });

export const getLoanReport = (uuid: string, receiptNumber: string, report: 'acknowledgement' | 'application') =>
  call<PdfReport>('GET', 'serviceRequests', 'loanReport', { path: { uuid, receiptNumber, report } });
