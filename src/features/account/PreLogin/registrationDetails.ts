/** The data collected by the registration steps. */
export type RegistrationDetails = {
  isCustomer: boolean;
  policyNumber: string | null;
  mobileNumber: string | null;
  password: string | null;
  enteredName: string | null;
  transactionId: string | null;
};
