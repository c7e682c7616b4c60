/*
 * Creates the account with the chosen password and the details gathered on the earlier pages.
 * `FirstPassword` takes the input and runs the request; this step supplies the call and tells an
 * existing account, status 409, from a service failure.
 */
import { responseOf } from '@/services/failure';
import { registerUser } from '@/services/requests/olderAccount';
import type { RegistrationDetails } from '../registrationDetails';
import { useReport } from '../useReport';
import { FirstPassword } from './PasswordStep';

const USER_EXISTS = {
  title: 'User already exists.',
  text: 'An account with the mobile number you entered is already exists. Please use "Forgot Password" to reset your password or contact Customer Support for assistance.',
};

type Props = {
  details: RegistrationDetails;
  /**
   * The mobile number comes from the server's answer, not from `details`.
   */
  onSuccessCreatePassword: (password: string, mobileNumber: string) => void;
};

/** The step that creates the account. */
export function CreateYourPassword({ details, onSuccessCreatePassword }: Props) {
  // Renamed to the fields that `registerUser` expects: the mobile number serves as the user name.
  const { transactionId, isCustomer, mobileNumber: userName, policyNumber, enteredName: name } = details;
  const report = useReport();

  // Reports each attempt before its outcome is known, so a retry is reported again.
  function register(password: string) {
    report('createPasswordAction');
    return registerUser({ transactionId, isCustomer, userName, policyNumber, password, name });
  }

  return (
    <FirstPassword
      title="Create Your Password"
      button="Create Password"
      save={register}
      needs="mobileNumber"
      refusalOf={(failure) => (responseOf(failure)?.status === 409 ? USER_EXISTS : undefined)}
      onSaved={(password, { mobileNumber }) => onSuccessCreatePassword(password, mobileNumber)}
    />
  );
}
