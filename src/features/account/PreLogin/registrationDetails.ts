import type { Echoed } from '@/services/requests/olderAccount';

/** The data collected by the registration steps. */
export type RegistrationDetails = {
  isCustomer: boolean;
  policyNumber: Echoed;
  mobileNumber: Echoed;
  password: string | null;
  enteredName: string | null;
  transactionId: Echoed;
};
