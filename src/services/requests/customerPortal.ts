import { config } from '../../config';
import { send } from './call';
import type { AgentInfo } from './policies';

/** `status` false: there is nothing to give, and `message` says why. */
export type PolicyAnswer<Data> = { status?: boolean; data?: Data | null; message?: string };
/** A whole PDF as bare base64. */
export type PdfReport = PolicyAnswer<string>;
/** The certificate of a policy with two partial maturities comes in two documents. */
export type CertificatePair = { certificate1?: string; certificate2?: string };
export type CertificateReport = PolicyAnswer<string | CertificatePair>;

/** Amounts are taka. Dates without a form of their own are shown as they come. */
export type PolicyInfo = {
  policyNumber?: string;
  planName?: string;
  policyStatus?: string;
  policyStatusFlag?: string;
  policyStatusColorFlag?: string;
  ownerName?: string;
  insuredName?: string;
  policyIssuanceDate?: string;
  /** "DD MMM YYYY" */
  maturityDate?: string;
  /** Some plans describe it in words. */
  coverageAmount?: number | string;
  cvrAmount?: number;
  mode?: string;
  premiumAmount?: number;
  dueDate?: string;
  /** False: the due date has passed. */
  dueFlag?: boolean;
  totalPaidPremium?: number;
  /** Line of business. "10" has a cash value, "40" no automatic premium loan. */
  lob?: string;
};
export type PolicyBeneficiary = {
  name?: string;
  relation?: string;
  /** A text carries its own unit. */
  percentage?: number | string;
  colorFlag?: string | null;
};
export type PolicyContact = { ownerName?: string; mobile?: string; email?: string | null; address?: string };
/** The automatic bank debit. */
export type EftInfo = {
  /** "Y" is active. */
  status?: string;
  accountName?: string;
  accNo?: string;
  bankName?: string;
  branchName?: string;
  amount?: number;
  date?: string;
};
export type PolicyFinancialDetail = {
  disclaimer?: string;
  cashAmount?: number;
  accountValueNotice?: string;
  accountValueNoticeEN?: string;
  /** Automatic premium loan. */
  aplAmount?: number;
  loanAmount?: number | null;
  /** Without one the policy knows no loans; 0 is a limit. */
  availableLoanLimit?: number | string | null;
  surrenderAmount?: number;
  surrenderCharge?: number | string | null;
  processingFee?: number | string | null;
  netSurrenderAmount?: number;
  surrenderAmountNotice?: string;
  surrenderAmountNoticeEN?: string;
};
export type PolicyTransaction = {
  amount?: number;
  paymentDate?: string;
  paymentType?: string;
  paymentMethod?: string;
  receiptNumber?: string;
  /** "DD-MM-YYYY" */
  filterDate?: string;
};
/** How many premiums are paid, are left and make the whole, and their shares in percent. */
export type PremiumInfograph = {
  paidPremium?: number | string;
  remainingPremium?: number | string;
  totalPaidPremium?: number | string;
  paidPremiumPercentage?: number | string;
  remainingPremiumPercentage?: number | string;
};
export type PremiumCertificateYear = { fromDate: string; toDate: string; title: string };
export type StatementReportRequest = {
  /** "DD/MM/YYYY", or "" */
  fromDate: string;
  toDate: string;
  policyNumber: string;
  /** [""] when none is chosen. */
  paymentMethods: string[];
  paymentTypes: string[];
};
export type OnlineSubmissionLink = { title?: string; description?: string | null; btnText?: string; url?: string };
export type RiderCoverageEntry = {
  detailedDescription?: string;
  coverageAmount?: number;
  /** "YYYY-MM-DD", or "" */
  expiryDate?: string;
};
/** By the name of the coverage type, in the order to show them. */
export type RiderCoverage = PolicyAnswer<Record<string, RiderCoverageEntry[]>>;

const v1 = `${config.Policy_API_URL}/policy-service/api/v1`;
const v2 = `${config.Policy_API_URL}/policy-service/api/v2`;

const get = <Data>(url: string, options: Parameters<typeof send<PolicyAnswer<Data>>>[2]) =>
  send<PolicyAnswer<Data>>('GET', url, options);

export const payInformation = (policyNumber: string) =>
  get<PolicyInfo>(`${v1}/policy/policy-info/:policyNumber`, { path: { policyNumber } });

export const agentInformation = (policyNumber: string) =>
  get<AgentInfo>(`${v1}/policy/agent-info/:policyNumber`, { path: { policyNumber } });

export const BeneficiaryInformation = (policyNumber: string) =>
  get<PolicyBeneficiary[]>(`${v1}/policy/beneficiary-list/:policyNumber`, { path: { policyNumber } });

export const ContactInformation = (policyNumber: string) =>
  get<PolicyContact>(`${v1}/policy/contact/info/:policyNumber`, { path: { policyNumber } });

export const eftInformation = (policyNumber: string) =>
  get<EftInfo>(`${v1}/payment/eft-info/:policyNumber`, { path: { policyNumber } });

/** While `isLifeLineDown`, the insurer's system cannot tell the values. */
export const financialInfo = (policyNumber: string) =>
  send<PolicyAnswer<PolicyFinancialDetail> & { isLifeLineDown?: boolean }>(
    'GET',
    `${v1}/payment/financial-detail/:policyNumber`,
    { path: { policyNumber } },
  );

export const transactionHistory = (policyNumber: string) =>
  get<PolicyTransaction[]>(`${v1}/payment/transaction/details/list/:policyNumber`, { path: { policyNumber } });

export const paymentInfoGraphy = (policyNumber: string) =>
  get<PremiumInfograph>(`${v1}/payment/financial/get-infograph/:policyNumber`, { path: { policyNumber } });

export const getUserCoverageHistory = (policyNumber: string) =>
  send<RiderCoverage>('GET', `${v1}/policy/riders/details`, { query: { policyNumber } });

export const getOnlineSubmission = (language: string) =>
  get<OnlineSubmissionLink[]>(`${v1}/online/submission/links`, { query: { 'language-code': language } });

/** The link that a friend is invited with. */
export const getDataforReferAFriend = (policyNumber: string) =>
  get<string>(`${v1}/url/referrer`, { query: { policyNumber } });

// Documents

export const getLastEReceipt = (policyNumber: string) =>
  get<string>(`${v1}/policy/last/e-receipt/report/:policyNumber`, { path: { policyNumber } });

export const getEReceiptPdf = (policyNumber: string, receiptNumber: string) =>
  get<string>(`${v1}/policy/e-receipt/statement/report/:policyNumber/:receiptNumber`, {
    path: { policyNumber, receiptNumber },
  });

export const getBonusStatement = (policyNumber: string) =>
  get<string>(`${v1}/policy/bonus/statements/report/:policyNumber`, { path: { policyNumber } });

export const getAnnualStatement = (policyNumber: string) =>
  get<string>(`${v1}/policy/annual/statements/report/:policyNumber`, { path: { policyNumber } });

export const getPolicyStatement = (body: StatementReportRequest) =>
  send<PdfReport>('POST', `${v2}/policy/statements/report`, { body });

export const premiumCertificateYearDetails = (policyNumber: string) =>
  get<PremiumCertificateYear[]>(`${v1}/certificate/premium-certificate/year-data`, { query: { policyNumber } });

/** `path` is the policy number and the two dates of a year, joined by "/". */
export const premiumCertificateInformation = (path: string) =>
  get<string>(`${v1}/certificate/premium-certificate/:path`, { path: { path: path.split('/') } });

const certificate = (base: string, kind: string) => (policyNumber: string) =>
  send<CertificateReport>('GET', `${base}/certificate/${kind}/:policyNumber`, { path: { policyNumber } });

export const InsuranceCertificateInformation = certificate(v2, 'insurance-certificate');
export const SurrenderCertificateInformation = certificate(v2, 'surrender-certificate');
export const PartialMaturityCertificateInformation = certificate(v2, 'partial-maturity-certificate');
export const CouponCertificateInformation = certificate(v1, 'coupon-certificate');
