import { useEffect } from 'react';
import { create } from 'zustand';
import type { PickedImage } from '@/platform/formFileTypes';

type Files = PickedImage[];

const files = (): Files => [];

/** The initial values of each step of a loan request. */
export const blanks = {
  AccountDetails: {
    policyNumber: '',
    insuredName: '',
    ownerName: '',
    /** Taka, in digits. */
    loanAmount: undefined as string | undefined,
    isMaximum: false,
    payTo: '',
    selfOrPersonal: '1',
    relationship: '',
    tradeLicense: files(),
  },
  BankDetails: {
    accountHolderName: undefined as string | undefined,
    nameMismatch: files(),
    accountNumber: '',
    bankName: '',
    branchName: '',
    routingNumber: '',
    location: '',
    paymentType: 'EFT',
  },
  IdentityDocument: { documentType: '', front: files(), back: files(), CdocumentType: '', bankProof: files() },
  PolicyDocument: { schedule: files(), firstPage: files(), lastPage: files(), endorsements: files() },
  Signature: { signature: files(), hasAgreed: false },
};

export type FormStep = keyof typeof blanks;
export type LoanDraft = typeof blanks;

/** The steps that are done. The draft lives as long as a page of the request is in the stack. */
export const useLoanDraft = create<Partial<LoanDraft>>(() => ({}));

let pages = 0;

export function useDraftLife() {
  useEffect(() => {
    pages++;
    return () => {
      if (!--pages) useLoanDraft.setState({}, true);
    };
  }, []);
}
