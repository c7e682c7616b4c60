import type { ComponentProps } from 'react';
import { IdentityStep } from '@/features/account/TolLogin/wizard/IdentityStep';
import { callSupport } from '../support';
import { CALL, REQUIRED } from '../texts';

type StepProps = ComponentProps<typeof IdentityStep>;

/** What a wizard gives to `EnterPolicyNumber` and `EnterMobileNumber`. */
export type NumberProps = Pick<StepProps, 'verify' | 'onVerified' | 'above' | 'below' | 'others'> & {
  /** The message for a rejected number; undefined means a service failure. */
  refusalOf: (failure: unknown, wrong: string) => string | undefined;
};

type Props = NumberProps &
  Pick<StepProps, 'entry' | 'help'> & {
    texts: Omit<StepProps['texts'], 'button' | 'call'> & { wrong: string };
    form: RegExp;
  };

/** Asks for the number that identifies the user. */
export const EnterNumber = ({ texts: { wrong, ...texts }, form, refusalOf, ...step }: Props) => (
  <IdentityStep
    {...step}
    texts={{ ...texts, button: 'Request Verification Code', call: CALL }}
    problemOf={(typed) => (form.test(typed) ? undefined : typed ? wrong : REQUIRED)}
    refusalOf={(failure) => refusalOf(failure, wrong)}
    callSupport={callSupport}
  />
);
