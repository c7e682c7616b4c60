import { type ComponentProps, useEffect, useState } from 'react';
import { Input } from '../../../../ui/Input/Input';
import { OrvantaToast } from '../../../../ui/OrvantaToast/OrvantaToast';
import { TermsAndCondition } from '../../../engagement/Legal/TermsAndCondition';
import { useField } from '../../TolLogin/useField';
import { REQUIRED } from '../texts';
import { EnterNumber } from './EnterNumber';

/** Forbids a hyphen and a blank, which the recovery lets pass. */
const POLICY_FORM = /^[a-zA-Z0-9]+$/;

const demandConsent = () =>
  OrvantaToast.show({
    text1: 'You must agree to the Terms and Conditions and Privacy Statement of Orvanta services to proceed.',
    type: 'error',
    visibilityTime: 8000,
  });

type Props = Pick<ComponentProps<typeof EnterNumber>, 'kind' | 'refusalOf' | 'onVerified'> & {
  verify: (typed: string, name: string) => ReturnType<ComponentProps<typeof EnterNumber>['verify']>;
  onSubmit: () => void;
};

/** The number of a new user, with the consent; someone without a policy tells the name too. */
export function RegistrationNumber({ kind, verify, onSubmit, ...step }: Props) {
  const isOwner = kind === 'policyNumber';
  const [isAgreed, setIsAgreed] = useState(false);
  const [isChecked, setIsChecked] = useState(false);
  const name = useField(
    (typed) => {
      if (!typed) return REQUIRED;
      return /^[a-zA-Z ]+$/.test(typed) ? undefined : 'The name you entered is invalid.';
    },
    { isCheckedOnBlur: true },
  );

  useEffect(() => OrvantaToast.onPress(), []);

  function agree(isTicked: boolean) {
    setIsAgreed(isTicked);
    if (isTicked) OrvantaToast.onPress();
    else if (isChecked) demandConsent();
  }

  function check() {
    setIsChecked(true);
    if (!isAgreed) demandConsent();
    const isNamed = isOwner || name.check();
    return isAgreed && isNamed;
  }

  return (
    <EnterNumber
      {...step}
      kind={kind}
      title={isOwner ? undefined : 'Enter Your Name and Mobile Number'}
      form={isOwner ? POLICY_FORM : undefined}
      verify={(typed) => verify(typed, name.value)}
      above={!isOwner && <Input {...name.field} label="Your Name" autoCapitalize="words" autoComplete="name" />}
      below={<TermsAndCondition isChecked={isAgreed} isError={isChecked && !isAgreed} onCheck={agree} />}
      others={{ check, isFormCounted: isAgreed, onSubmit }}
    />
  );
}
