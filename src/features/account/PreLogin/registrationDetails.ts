/** What the steps of a registration have found out. */
export type RegistrationDetails = {
  isCustomer: boolean;
  policyNumber: string | null;
  mobileNumber: string | null;
  password: string | null;
  enteredName: string | null;
  transactionId: string | null;
};
