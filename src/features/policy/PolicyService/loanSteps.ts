import { navigation, openByName, resetTo } from '@/state/navigation';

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

/** Returns to the policy screen in the stack, or resets the stack to the selected policy's screen. */
export function leaveRequest() {
  const below = navigation.getRootState()?.routes.find(({ name }) => name === 'PolicyDashboard');
  if (below) openByName('PolicyDashboard', below.params);
  else resetTo('PolicyDashboard');
}
