import { z } from 'zod/v3';
import { ANOTHER, SELF } from './loanOptions';

const REQUIRED = 'This field is required';
const required = z.string({ message: REQUIRED }).min(1, REQUIRED);

function amountProblem(amount: string | undefined, highest: number) {
  if (amount === undefined) return REQUIRED; // never entered; a cleared field fails the next check
  if (!(Number(amount) > 0)) return 'Please enter a value equal to or greater than “1”.';
  return Number(amount) > highest ? `Loan amount cannot exceed ${highest}` : undefined;
}

export const accountDetailsSchema = (highestAmount: number) =>
  z
    .object({
      loanAmount: z.string().optional(),
      payTo: required,
      selfOrPersonal: z.string().optional(),
      relationship: z.string().optional(),
    })
    .superRefine(({ loanAmount, payTo, selfOrPersonal, relationship }, check) => {
      const problems = {
        loanAmount: amountProblem(loanAmount, highestAmount),
        selfOrPersonal: payTo === SELF && !selfOrPersonal && REQUIRED,
        relationship: payTo === ANOTHER && !relationship && REQUIRED,
      };
      for (const [field, message] of Object.entries(problems))
        if (message) check.addIssue({ code: 'custom', path: [field], message });
    });

export const BankDetailsSchema = () =>
  z.object({
    accountHolderName: required,
    accountNumber: required,
    bankName: required,
    branchName: required,
    routingNumber: required,
    location: required,
  });

export const IdentityDocumentSchema = () => z.object({ documentType: required, CdocumentType: required });

/** The terms of the loan. */
export const signatureSchema = z.object({ hasAgreed: z.literal(true) });
