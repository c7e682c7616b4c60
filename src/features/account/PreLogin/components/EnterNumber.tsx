import type { ComponentProps } from 'react';
import { NoticeSheet } from '../../TolLogin/components/NoticeSheet';
import { IdentityStep } from '../../TolLogin/wizard/IdentityStep';
import { callSupport } from '../support';
import { CALL, REQUIRED } from '../texts';

export const MOBILE_FORM = /^9\d{9}$/;
export const WRONG_MOBILE = 'The mobile number you entered is invalid. Please try again.';

/** By the name that the number has in a request. */
const KINDS = {
  policyNumber: {
    title: 'Enter Your Policy Number',
    subtitle: 'We’ll send a verification code to the registered mobile number linked to the policy number entered.',
    label: 'Policy Number',
    tooManyTitle: 'You have entered the incorrect policy number several times.',
    tooManyText: 'Please contact Customer Support to confirm your policy number.',
    wrong: 'The policy number you entered is incorrect. Please try again.',
    form: /./,
  },
  mobileNumber: {
    title: 'Enter Your Mobile Number',
    subtitle: 'We will send a verification code to the mobile number that you enter below',
    label: 'Username (Mobile No.)',
    tooManyTitle: 'You have entered an invalid mobile number several times.',
    tooManyText: 'Please try again with a different mobile number or contact Customer Support for assistance.',
    wrong: WRONG_MOBILE,
    form: MOBILE_FORM,
  },
};

export type NumberKind = keyof typeof KINDS;

/** What the service knows about the user. */
export type Found = {
  isCustomer?: boolean;
  policyNumber?: string | null;
  mobileNumber?: string | null;
  name?: string | null;
  transactionId?: string | null;
};

type Props = Pick<
  ComponentProps<typeof IdentityStep<Found>>,
  'verify' | 'onVerified' | 'above' | 'below' | 'others'
> & {
  kind: NumberKind;
  title?: string;
  form?: RegExp;
  /** What is said about a refusal, for which there is a text. Nothing: the service itself has failed. */
  refusalOf: (failure: unknown, wrong: string) => string | undefined;
};

/** By which number does the service know the user? */
export function EnterNumber({ kind, title, form = KINDS[kind].form, refusalOf, ...step }: Props) {
  const { wrong, ...texts } = KINDS[kind];
  return (
    <IdentityStep
      {...step}
      texts={{ ...texts, title: title ?? texts.title, button: 'Request Verification Code', call: CALL }}
      entry={
        kind === 'mobileNumber'
          ? { keyboardType: 'number-pad', maxLength: 10, autoComplete: 'tel-national' }
          : undefined
      }
      help={kind === 'policyNumber' ? policyHelp : undefined}
      problemOf={(typed) => (form.test(typed) ? undefined : typed ? wrong : REQUIRED)}
      refusalOf={(failure) => refusalOf(failure, wrong)}
      callSupport={callSupport}
    />
  );
}

/** Where a policy number stands. */
export const policyHelp = (isVisible: boolean, onClose: () => void) => (
  <NoticeSheet
    isVisible={isVisible}
    title="Where can I find my Policy Number?"
    text={
      'You may find your policy number in the official policy document provided by Orvanta in hard copy or electronic form.\n\nAlternatively, you may call our Customer Support to inquire about your policy number.'
    }
    button={CALL}
    onPress={callSupport}
    closeButton="Close"
    onClose={onClose}
  />
);
