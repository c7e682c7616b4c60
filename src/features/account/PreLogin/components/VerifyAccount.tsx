import type { ComponentProps } from 'react';
import { CodeStep } from '@/features/account/TolLogin/wizard/CodeStep';
import type { Echoed } from '@/services/requests/olderAccount';
import { open } from '@/state/navigation';
import { callSupport } from '../support';
import { CALL, REQUIRED } from '../texts';

/** A login is locked after too many codes; the other journeys can begin again. */
const LOCKED = {
  tooManyTitle: 'Account locked due to too many incorrect verification code attempts.',
  tooManyText:
    'You have reached the maximum number of verification attempts. For security reasons, your account is temporarily locked. Please contact out customer support team to reactivate your account.',
  tooManyButton: CALL,
};
const EXCEEDED = {
  tooManyTitle: 'You’ve exceeded the maximum number of attempts to enter the correct verification code.',
  tooManyText: 'Please restart the registration process and try again.',
  tooManyButton: 'Back To Home',
};

type Props = Pick<
  ComponentProps<typeof CodeStep>,
  'verify' | 'needs' | 'onVerified' | 'resend' | 'onResent' | 'onSubmit'
> & {
  mobileNumber: Echoed;
  /** Ends the journey; absent in a login. */
  onChildClose?: () => void;
};

export const VerifyAccount = ({ mobileNumber, onChildClose, ...step }: Props) => (
  <CodeStep
    {...step}
    texts={{
      title: 'Verify Your Account',
      subtitle: `Verification code has been sent to your registered mobile ending ${String(mobileNumber ?? '').slice(-4)}`,
      missing: REQUIRED,
      wrong: 'Invalid verification code',
      resendIn: 'Request to resend in ',
      resend: 'Send verification code again',
      button: 'Continue',
      ...(onChildClose ? EXCEEDED : LOCKED),
    }}
    note={[
      'If you did not receive your verification code after several requests, please contact ',
      'Customer Support',
      '.',
    ]}
    callSupport={callSupport}
    onGiveUp={
      onChildClose &&
      (() => {
        open('Home');
        onChildClose();
      })
    }
  />
);
