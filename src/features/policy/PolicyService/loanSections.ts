import type { PickedImage } from '@/platform/formFileTypes';
import { blanks, type FormStep, type LoanDraft } from './loanDraft';
import {
  ANOTHER,
  accountKinds,
  BUSINESS,
  bankProofs,
  identityDocuments,
  NATIONAL_CARD,
  policyPages,
  SELF,
} from './loanOptions';

type Draft = Partial<LoanDraft>;
/** A value, or the picked files. */
export type SummaryRow = { label: string; value?: string; documents?: PickedImage[] };
export type SummarySection = { step: FormStep; rows: SummaryRow[] };

const labelOf = (options: { value: string; label: string }[], value: string) =>
  options.find((option) => option.value === value)?.label ?? value;
/** Left out when nothing was given. */
const optional = (label: string, documents: PickedImage[]): SummaryRow[] =>
  documents.length ? [{ label, documents }] : [];

const amountText = (taka: string | undefined) => `৳${Number(taka).toLocaleString('en-IN')}`;

const rowsOf: { [Step in FormStep]: (values: LoanDraft[Step]) => SummaryRow[] } = {
  AccountDetails: ({ payTo, selfOrPersonal, relationship, tradeLicense, ...values }) => [
    { label: 'Policy Number', value: values.policyNumber },
    { label: 'Insured Name', value: values.insuredName },
    { label: 'Owner Name', value: values.ownerName },
    { label: values.isMaximum ? 'Maximum Loan Amount' : 'Loan Amount', value: amountText(values.loanAmount) },
    { label: 'Pay To', value: payTo },
    ...(payTo === ANOTHER ? [{ label: 'Relation', value: relationship }] : []),
    ...(payTo === SELF ? [{ label: 'Account', value: labelOf(accountKinds, selfOrPersonal) }] : []),
    ...(payTo === SELF && selfOrPersonal === BUSINESS ? optional('Updated Trade License', tradeLicense) : []),
  ],
  BankDetails: ({ nameMismatch, ...values }) => [
    { label: 'Account Holder Name', value: values.accountHolderName },
    ...optional('Name Mismatch Application', nameMismatch),
    { label: 'Account Number', value: values.accountNumber },
    { label: 'Bank Name', value: values.bankName },
    { label: 'Branch', value: values.branchName },
    { label: 'Routing', value: values.routingNumber },
    { label: 'Location', value: values.location },
    { label: 'Payment', value: values.paymentType },
  ],
  IdentityDocument: ({ documentType, front, back, CdocumentType, bankProof }) => [
    {
      label: documentType === NATIONAL_CARD ? 'National Identity Document' : labelOf(identityDocuments, documentType),
      documents: [...front, ...back],
    },
    { label: labelOf(bankProofs, CdocumentType), documents: bankProof },
  ],
  PolicyDocument: (files) =>
    Object.entries(policyPages).map(([name, label]) => ({
      label,
      documents: files[name as keyof typeof files],
    })),
  Signature: ({ signature }) => [{ label: 'Upload Signature', documents: signature }],
};

/** The sections of the summary screen. An incomplete step has no rows. */
export const loanSections = (draft: Draft): SummarySection[] =>
  (Object.keys(blanks) as FormStep[]).map((step) => {
    const values = draft[step];
    return { step, rows: values ? rowsOf[step](values as never) : [] };
  });
