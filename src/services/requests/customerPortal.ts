import { config } from '@/config';
import { send } from './call';
import { agentInfo } from './policies';
import {
  anything,
  dictionary,
  flag,
  list,
  nullable,
  optional,
  type Read,
  type Reader,
  record,
  required,
  text,
  textOrNumber,
} from './readers';

/** With `status` false there is no data, and `message` says why. */
export type PolicyAnswer<Data> = { status?: boolean; data?: Data; message?: string };
/** A whole PDF as bare base64. */
export type PdfReport = PolicyAnswer<string>;
/** The certificate of a policy with two partial maturities comes in two documents. */
const certificatePair = record({ certificate1: optional(text), certificate2: optional(text) });
export type CertificatePair = Read<typeof certificatePair>;

const oneOrTwoDocuments: Reader<string | CertificatePair> = {
  fits: (value) => text.fits(value) || certificatePair.fits(value),
  read: (value) => (text.fits(value) ? text : certificatePair).read(value),
};
export type CertificateReport = PolicyAnswer<string | CertificatePair>;

/** Amounts are taka. Dates without a stated format are shown as received. */
const policyInfo = record({
  policyNumber: optional(text),
  planName: optional(text),
  policyStatus: optional(text),
  policyStatusFlag: optional(text),
  policyStatusColorFlag: optional(text),
  ownerName: optional(text),
  insuredName: optional(text),
  policyIssuanceDate: optional(text),
  /** "DD MMM YYYY" */
  maturityDate: optional(text),
  /** Some plans describe it in words. */
  coverageAmount: textOrNumber,
  cvrAmount: textOrNumber,
  mode: optional(text),
  premiumAmount: textOrNumber,
  dueDate: optional(text),
  /** False: the due date has passed. */
  dueFlag: optional(flag),
  totalPaidPremium: textOrNumber,
  /** Line of business. "10" has a cash value, "40" no automatic premium loan. */
  lob: optional(text),
});
export type PolicyInfo = Read<typeof policyInfo>;

const policyBeneficiary = record({
  name: optional(text),
  relation: optional(text),
  /** A string includes its own unit. */
  percentage: textOrNumber,
  colorFlag: nullable(text),
});
export type PolicyBeneficiary = Read<typeof policyBeneficiary>;

const policyContact = record({
  ownerName: optional(text),
  mobile: optional(text),
  email: nullable(text),
  address: optional(text),
});
export type PolicyContact = Read<typeof policyContact>;

/** The automatic bank debit. */
const eftInfo = record({
  /** "Y" is active. */
  status: optional(text),
  accountName: optional(text),
  accNo: optional(text),
  bankName: optional(text),
  branchName: optional(text),
  amount: textOrNumber,
  date: textOrNumber,
});
export type EftInfo = Read<typeof eftInfo>;

const policyFinancialDetail = record({
  disclaimer: optional(text),
  cashAmount: textOrNumber,
  accountValueNotice: optional(text),
  accountValueNoticeEN: optional(text),
  /** Automatic premium loan. */
  aplAmount: textOrNumber,
  loanAmount: nullable(textOrNumber),
  /** Without one the policy offers no loans; 0 counts as a limit. */
  availableLoanLimit: nullable(textOrNumber),
  surrenderAmount: textOrNumber,
  surrenderCharge: nullable(textOrNumber),
  processingFee: nullable(textOrNumber),
  netSurrenderAmount: textOrNumber,
  surrenderAmountNotice: optional(text),
  surrenderAmountNoticeEN: optional(text),
});
export type PolicyFinancialDetail = Read<typeof policyFinancialDetail>;

const policyTransaction = record({
  amount: textOrNumber,
  paymentDate: optional(text),
  paymentType: optional(text),
  paymentMethod: optional(text),
  receiptNumber: optional(text),
  /** "DD-MM-YYYY" */
  filterDate: optional(text),
});
export type PolicyTransaction = Read<typeof policyTransaction>;

/** The paid, remaining and total premiums, and their shares in percent. */
const premiumInfograph = record({
  paidPremium: textOrNumber,
  remainingPremium: textOrNumber,
  totalPaidPremium: textOrNumber,
  paidPremiumPercentage: textOrNumber,
  remainingPremiumPercentage: textOrNumber,
});
export type PremiumInfograph = Read<typeof premiumInfograph>;

const premiumCertificateYear = record({ fromDate: required(text), toDate: required(text), title: text });
export type PremiumCertificateYear = Read<typeof premiumCertificateYear>;

export type StatementReportRequest = {
  /** "DD/MM/YYYY", or "" */
  fromDate: string;
  toDate: string;
  policyNumber: string;
  /** [""] when none is chosen. */
  paymentMethods: string[];
  paymentTypes: string[];
};
const onlineSubmissionLink = record({
  title: optional(text),
  description: nullable(text),
  btnText: optional(text),
  url: optional(text),
});
export type OnlineSubmissionLink = Read<typeof onlineSubmissionLink>;

const riderCoverageEntry = record({
  detailedDescription: optional(text),
  coverageAmount: textOrNumber,
  /** "YYYY-MM-DD", or "" */
  expiryDate: optional(text),
});
export type RiderCoverageEntry = Read<typeof riderCoverageEntry>;

/** By the name of the coverage type, in the order to show them. */
const riderCoverage = record({ status: required(flag), data: dictionary(list(riderCoverageEntry)) });
export type RiderCoverage = Read<typeof riderCoverage>;

const anyEnvelope = record({
  status: optional(flag),
  message: optional(text),
  /** In the financial detail: the insurer's system is down, so the values are unavailable. */
  isLifeLineDown: optional(flag),
  data: anything,
});

/** A body with neither content nor a status fails: read as "no data", it would show zeros or "not enrolled". */
const envelope = <Data>(content: Reader<Data>): Reader<PolicyAnswer<Data> & { isLifeLineDown?: boolean }> => ({
  fits: anyEnvelope.fits,
  read(body) {
    const { data, ...rest } = anyEnvelope.read(body);
    if (content.fits(data)) return { ...rest, data: content.read(data) };
    if (rest.status === undefined && !rest.isLifeLineDown) throw new Error('The response lacks its content');
    return rest;
  },
});

/** The body of an error response, which may give a reason. */
export const refusal = record({ message: text });

const v1 = `${config.Policy_API_URL}/policy-service/api/v1`;
const v2 = `${config.Policy_API_URL}/policy-service/api/v2`;

const get = <Data>(
  content: Reader<Data>,
  url: string,
  options: Omit<NonNullable<Parameters<typeof send>[2]>, 'read'>,
) => send('GET', url, { ...options, read: envelope(content) });

export const payInformation = (policyNumber: string) =>
  get(policyInfo, `${v1}/policy/policy-info/:policyNumber`, { path: { policyNumber } });

export const agentInformation = (policyNumber: string) =>
  get(agentInfo, `${v1}/policy/agent-info/:policyNumber`, { path: { policyNumber } });

export const BeneficiaryInformation = (policyNumber: string) =>
  get(list(policyBeneficiary), `${v1}/policy/beneficiary-list/:policyNumber`, { path: { policyNumber } });

export const ContactInformation = (policyNumber: string) =>
  get(policyContact, `${v1}/policy/contact/info/:policyNumber`, { path: { policyNumber } });

export const eftInformation = (policyNumber: string) =>
  get(eftInfo, `${v1}/payment/eft-info/:policyNumber`, { path: { policyNumber } });

export const financialInfo = (policyNumber: string) =>
  get(policyFinancialDetail, `${v1}/payment/financial-detail/:policyNumber`, { path: { policyNumber } });

export const transactionHistory = (policyNumber: string) =>
  get(list(policyTransaction), `${v1}/payment/transaction/details/list/:policyNumber`, { path: { policyNumber } });

export const paymentInfoGraphy = (policyNumber: string) =>
  get(premiumInfograph, `${v1}/payment/financial/get-infograph/:policyNumber`, { path: { policyNumber } });

export const getUserCoverageHistory = (policyNumber: string) =>
  send('GET', `${v1}/policy/riders/details`, { query: { policyNumber }, read: riderCoverage });

export const getOnlineSubmission = (language: string) =>
  get(list(onlineSubmissionLink), `${v1}/online/submission/links`, { query: { 'language-code': language } });

/** The link that a friend is invited with. */
export const getDataforReferAFriend = (policyNumber: string) =>
  get(text, `${v1}/url/referrer`, { query: { policyNumber } });

// Documents

export const getLastEReceipt = (policyNumber: string) =>
  get(text, `${v1}/policy/last/e-receipt/report/:policyNumber`, { path: { policyNumber } });

export const getEReceiptPdf = (policyNumber: string, receiptNumber: string) =>
  get(text, `${v1}/policy/e-receipt/statement/report/:policyNumber/:receiptNumber`, {
    path: { policyNumber, receiptNumber },
  });

export const getBonusStatement = (policyNumber: string) =>
  get(text, `${v1}/policy/bonus/statements/report/:policyNumber`, { path: { policyNumber } });

export const getAnnualStatement = (policyNumber: string) =>
  get(text, `${v1}/policy/annual/statements/report/:policyNumber`, { path: { policyNumber } });

export const getPolicyStatement = (body: StatementReportRequest) =>
  send('POST', `${v2}/policy/statements/report`, { body, read: envelope(text) });

export const premiumCertificateYearDetails = (policyNumber: string) =>
  get(list(premiumCertificateYear), `${v1}/certificate/premium-certificate/year-data`, { query: { policyNumber } });

/** Slashes stay unescaped in the dates, but are escaped in the policy number. */
export const premiumCertificateInformation = (
  policyNumber: string,
  { fromDate, toDate }: Omit<PremiumCertificateYear, 'title'>,
) =>
  get(text, `${v1}/certificate/premium-certificate/:policyNumber/:dates`, {
    path: { policyNumber, dates: `${fromDate}/${toDate}`.split('/') },
  });

const certificate = (base: string, kind: string) => (policyNumber: string) =>
  get(oneOrTwoDocuments, `${base}/certificate/${kind}/:policyNumber`, { path: { policyNumber } });

export const InsuranceCertificateInformation = certificate(v2, 'insurance-certificate');
export const SurrenderCertificateInformation = certificate(v2, 'surrender-certificate');
export const PartialMaturityCertificateInformation = certificate(v2, 'partial-maturity-certificate');
export const CouponCertificateInformation = certificate(v1, 'coupon-certificate');
