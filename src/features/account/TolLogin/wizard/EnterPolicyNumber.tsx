/*
 * Sets up IdentityStep to identify a customer by policy number before a reset. The typed number
 * goes to verifyAccountForReset. A failure with status 400 becomes a message at the field and uses
 * up an attempt, while for other failures `refusalOf` returns undefined, which opens the server
 * error sheet.
 */
import { callHotline } from '@/platform/callHotline';
import { responseOf } from '@/services/failure';
import { verifyAccountForReset } from '@/services/requests/olderAccount';
import { useLocalization } from '@/state/LocalizationProvider';
import { PolicyHelpSheet } from '../components/PolicyHelpSheet';
import type { RecoveryDetails } from '../ForgotPassword';
import { IdentityStep } from './IdentityStep';

/**
 * The receiver has to add `isCustomer` itself to get complete recovery details.
 */
type Found = Omit<RecoveryDetails, 'isCustomer'>;

/**
 * `policyNumber` is spread in last, so the number as typed replaces any that came in the service's
 * data.
 */
export function EnterPolicyNumber({ onVerifyPolicySuccess }: { onVerifyPolicySuccess: (found: Found) => void }) {
  const { translate } = useLocalization();
  return (
    <IdentityStep
      texts={{
        title: translate('registration', 'company_policy_title'),
        subtitle: translate('login', 'login_details_content'),
        label: translate('registration', 'policy_number_field'),
        button: translate('login', 'request_verification_code'),
        tooManyTitle: translate('login', 'forgot_email_modal_title'),
        tooManyText: translate('login', 'forgot_email_modal_subtitle'),
        call: translate('login', 'call_customer_support_button'),
      }}
      help={(isVisible, onClose) => <PolicyHelpSheet isVisible={isVisible} onClose={onClose} />}
      problemOf={(typed) => (typed ? undefined : translate('login', 'required_field_error'))}
      verify={(policyNumber) => verifyAccountForReset({ isCustomer: true, policyNumber })}
      refusalOf={(failure) =>
        responseOf(failure)?.status === 400 ? translate('login', 'invalid_mobile_no_error') : undefined
      }
      onVerified={(found, policyNumber) => onVerifyPolicySuccess({ ...found, policyNumber })}
      callSupport={callHotline}
    />
  );
}
