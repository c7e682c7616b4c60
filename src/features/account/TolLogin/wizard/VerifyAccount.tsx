/*
 * Sets up CodeStep to check the code that was sent for a password reset. Each check pairs the
 * typed code with the transaction in `details`, and a rejected check is reported for audit on its
 * way back to CodeStep. Asking for another code repeats the policy check and hands the new
 * transaction id to the parent.
 */
import { callHotline } from '@/platform/callHotline';
import { responseOf } from '@/services/failure';
import { verifyAccountForReset, verifyResetCode } from '@/services/requests/olderAccount';
import { reportAudit } from '@/state/hooks/useUserAduitActivities';
import { useLocalization } from '@/state/LocalizationProvider';
import { open } from '@/state/navigation';
import type { RecoveryDetails } from '../ForgotPassword';
import { CodeStep } from './CodeStep';

type Props = {
  details: RecoveryDetails;
  /**
   * The parent must put this id into `details`, since the next check reads it from there;
   * otherwise the new code would be sent with the earlier transaction.
   */
  onNewCode: (transactionId: RecoveryDetails['transactionId']) => void;
  onVerifyOtpSuccess: () => void;
  onChildClose: () => void;
};

function report(failure: unknown): never {
  // If there is no response, both values are undefined and the audit is still sent.
  const { status, data } = responseOf<unknown>(failure) ?? {};
  reportAudit({
    status: 'ForgotPassword Ping Flow ',
    errorSteps: 'OnVerifyOTP ForgotPassword',
    errorRemarks: { status, data }, // the rest of a failure holds the code
    comments: 'authentication required fail log',
  });
  // Without this the catch would turn the rejection into a success with no response.
  throw failure;
}

export function VerifyAccount({ details, onNewCode, onVerifyOtpSuccess, onChildClose }: Props) {
  const { translate } = useLocalization();
  // `mobileNumber` can be a number or missing, so it is made into text before the last four
  // characters are taken: 5550102468 gives "2468", and null gives an empty string.
  const { mobileNumber, policyNumber, transactionId } = details;

  return (
    <CodeStep
      texts={{
        title: translate('login', 'verify_account'),
        subtitle: translate('login', 'verification_code_sent') + `${mobileNumber ?? ''}`.slice(-4),
        missing: translate('login', 'invalid_verification_code'),
        wrong: translate('login', 'invalid_verification_code'),
        resendIn: translate('login', 'resend_in'),
        resend: translate('login', 'sent_code_again'),
        button: translate('registration', 'continue_button'),
        tooManyTitle: translate('login', 'maximum_number_attempts'),
        tooManyText: translate('login', 'restart_registration'),
        tooManyButton: translate('login', 'back_to_home'),
      }}
      note={[
        translate('login', 'customer_support_text_1'),
        translate('login', 'customer_support_text_2'),
        translate('login', 'customer_support_text_3'),
      ]}
      verify={(userEnteredOTP) => verifyResetCode({ transactionId, userEnteredOTP }).catch(report)}
      onVerified={onVerifyOtpSuccess}
      // The service sends a code with each check of the policy.
      resend={() => verifyAccountForReset({ isCustomer: true, policyNumber })}
      onResent={(found) => onNewCode(found.transactionId)}
      callSupport={callHotline}
      onGiveUp={() => {
        onChildClose();
        open('loginScreen');
      }}
    />
  );
}
