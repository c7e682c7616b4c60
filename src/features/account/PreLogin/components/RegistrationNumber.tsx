/*
 * Wraps the policy or mobile number step with a consent checkbox and, for someone without a
 * policy, a name field. `check` joins these extra conditions to the step's own check, and the name
 * travels with the number to `verify` and `onVerified`.
 */
import { useEffect, useState } from 'react';
import type { Found } from '@/features/account/TolLogin/wizard/useRequest';
import { TermsAndCondition } from '@/features/engagement/Legal/TermsAndCondition';
import { OrvantaToast, showErrorToast } from '@/ui/feedback/OrvantaToast/OrvantaToast';
import { Input } from '@/ui/fields/Input/Input';
import { useField } from '@/ui/fields/useField';
import { REQUIRED } from '../texts';
import { EnterMobileNumber } from './EnterMobileNumber';
import type { NumberProps } from './EnterNumber';
import { EnterPolicyNumber } from './EnterPolicyNumber';

/** Rejects hyphens and spaces, which password recovery allows. */
const POLICY_FORM = /^[a-zA-Z0-9]+$/;

/**
 * Shared by a submission without consent and by unticking the box after one.
 */
const demandConsent = () =>
  showErrorToast(
    'You must agree to the Terms and Conditions and Privacy Statement of Orvanta services to proceed.',
    8000,
  );

type Props = Pick<NumberProps, 'refusalOf'> & {
  isCustomer: boolean;
  /**
   * Takes the name on both paths; the wizard leaves it out of the request for a customer.
   */
  verify: (typed: string, name: string) => ReturnType<NumberProps['verify']>;
  onVerified: (found: Found, typed: string, name: string) => void;
  onSubmit: () => void;
};

/** Asks a new user for a number and consent, and for a name if there is no policy. */
export function RegistrationNumber({ isCustomer, verify, refusalOf, onVerified, onSubmit }: Props) {
  const [isAgreed, setIsAgreed] = useState(false);
  // Means that a submission was tried, not that the box is ticked. Until then the missing consent
  // is not marked as an error.
  const [isChecked, setIsChecked] = useState(false);
  const name = useField(
    (typed) => {
      if (!typed) return REQUIRED;
      // Accepts the letters A to Z and spaces: 'Ana Maria' passes, 'Ana-Maria' does not.
      return /^[a-zA-Z ]+$/.test(typed) ? undefined : 'The name you entered is invalid.';
    },
    { isCheckedOnBlur: true },
  );

  useEffect(() => OrvantaToast.onPress(), []);

  function agree(isTicked: boolean) {
    setIsAgreed(isTicked);
    // Consent settles the complaint, while withdrawing it after a first try brings the toast back
    // at once.
    if (isTicked) OrvantaToast.onPress();
    else if (isChecked) demandConsent();
  }

  function check() {
    setIsChecked(true);
    if (!isAgreed) demandConsent();
    // Runs even without consent, so that both problems show after one press. A customer has no
    // name field, so `name.check` must be skipped or it would block the step.
    const isNamed = isCustomer || name.check();
    return isAgreed && isNamed;
  }

  // Built once for both paths, so that consent and the checks work alike in each.
  const step: NumberProps = {
    verify: (typed) => verify(typed, name.value),
    refusalOf,
    onVerified: (found, typed) => onVerified(found, typed, name.value),
    below: <TermsAndCondition isChecked={isAgreed} isError={isChecked && !isAgreed} onCheck={agree} />,
    others: { check, isFormCounted: isAgreed, onSubmit },
  };
  if (isCustomer) return <EnterPolicyNumber {...step} form={POLICY_FORM} />;
  return (
    <EnterMobileNumber
      {...step}
      title="Enter Your Name and Mobile Number"
      above={<Input {...name.field} label="Your Name" autoCapitalize="words" autoComplete="name" />}
    />
  );
}
