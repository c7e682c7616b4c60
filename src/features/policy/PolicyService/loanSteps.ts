import { isInStack, open, resetTo } from '../../../state/navigation';

/** The routes of a loan request in their order, each with its title. */
export const loanSteps = {
  AccountDetails: 'Loan Request',
  BankDetails: 'Your Bank Details',
  IdentityDocument: 'Identity Document',
  PolicyDocument: 'Policy Document',
  Signature: 'Signature',
  Summary: 'Summary',
};
export type LoanStep = keyof typeof loanSteps;

export const stepOrder = Object.keys(loanSteps) as LoanStep[];

/** The policy's page takes the place of the request, also where it did not lie below. */
export function leaveRequest() {
  if (isInStack('PolicyDashboard')) open('PolicyDashboard');
  else resetTo('PolicyDashboard');
}
