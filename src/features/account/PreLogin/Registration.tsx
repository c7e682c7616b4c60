import { type ReactNode, useState } from 'react';
import { answerOf } from '../../../services/failure';
import { postData } from '../../../services/httpClient';
import { useAuth } from '../../../state/AuthProvider';
import { openByName } from '../../../state/navigation';
import { DoYouOwnOrvantaPolicy } from '../TolLogin/wizard/DoYouOwnOrvantaPolicy';
import { useArrival, useWizardPage, WizardSheet } from '../TolLogin/wizard/WizardSheet';
import { API_URL_REGISTER, API_URL_VERIFY } from './addresses';
import { EnableBiometric } from './components/EnableBiometric';
import type { Found } from './components/EnterNumber';
import { FirstPassword } from './components/PasswordStep';
import { RegistrationNumber } from './components/RegistrationNumber';
import { VerifyAccount } from './components/VerifyAccount';
import { firstError } from './firstError';
import type { RegistrationEvent } from './registrationAnalytics';
import { OWNER } from './texts';
import { startTime } from './tracker';
import { useReport } from './useReport';

type RegistrationDetails = {
  isCustomer: boolean;
  policyNumber: string | null;
  mobileNumber: string | null;
  password: string | null;
  enteredName: string | null;
  transactionId: string | null;
};

type Props = {
  isVisible: boolean;
  onPressClose: () => void;
  /** The backdrop or the hardware back key. */
  onPressBackdrop: () => void;
  /** The registration has ended. */
  onChildClose: () => void;
};

const POLICY_WITH_ACCOUNT = 2013;

const PRESSES = {
  enable: 'biometricEnableAction',
  skip: 'biometricSkipAction',
  settings: 'biometricSettingAction',
} as const;

/** The way to an account of the second market. */
export function Registration({ isVisible, onPressClose, onPressBackdrop, onChildClose }: Props) {
  const { verifyOtpRegistration } = useAuth();
  const report = useReport();
  const [page, setPage] = useWizardPage(isVisible);
  const [details, setDetails] = useState<RegistrationDetails>({
    isCustomer: false,
    policyNumber: null,
    mobileNumber: null,
    password: null,
    enteredName: null,
    transactionId: null,
  });
  const { isCustomer, policyNumber, mobileNumber, password, enteredName, transactionId } = details;
  const kind = isCustomer ? 'policyNumber' : 'mobileNumber';

  /** What a page does not tell stays as it was. */
  function goOn(next: number, found: Partial<RegistrationDetails>) {
    const told = Object.entries(found).filter(([, value]) => value !== undefined);
    setDetails({ ...details, ...Object.fromEntries(told) });
    setPage(next);
  }

  const verify = (typed: string | null, name: string | null) =>
    postData(API_URL_VERIFY, { isCustomer, [kind]: typed, ...(!isCustomer && { name }) });

  return (
    <WizardSheet
      isVisible={isVisible}
      title="Account Registration"
      page={page}
      onPressBack={page ? () => setPage(page - 1) : undefined}
      onPressClose={onPressClose}
      onPressBackdrop={onPressBackdrop}
    >
      <Reported key="owner" event="policyCheckState" onArrive={startTime}>
        <DoYouOwnOrvantaPolicy
          texts={OWNER}
          onPressYes={() => {
            goOn(1, { isCustomer: true });
            report('policyYesAction');
          }}
          onPressNo={() => {
            goOn(1, { isCustomer: false });
            report('policyNoAction');
          }}
        />
      </Reported>
      <Reported key={kind} event={isCustomer ? 'enterPolicyState' : 'enterMobileState'}>
        <RegistrationNumber
          kind={kind}
          verify={verify}
          refusalOf={(failure, wrong) => {
            const error = isCustomer ? firstError(failure) : undefined;
            return (error?.errCode === POLICY_WITH_ACCOUNT && error.desc) || wrong;
          }}
          onSubmit={() => report(isCustomer ? 'enterPolicyAction' : 'enterMobileAction')}
          onVerified={({ name, ...found }: Found = {}, typed) =>
            goOn(2, {
              isCustomer: found.isCustomer,
              transactionId: found.transactionId,
              ...(isCustomer
                ? { mobileNumber: found.mobileNumber, policyNumber: found.policyNumber }
                : { mobileNumber: typed, enteredName: name }),
            })
          }
        />
      </Reported>
      <Reported key="code" event="verifyAccountState">
        <VerifyAccount
          mobileNumber={mobileNumber}
          onSubmit={() => report('verifyAccountAction')}
          verify={(code) =>
            verifyOtpRegistration(transactionId, code, isCustomer, enteredName, mobileNumber, policyNumber)
          }
          onVerified={(answer) => goOn(3, { transactionId: answer?.transactionId })}
          resend={() => verify(details[kind], enteredName)}
          onResent={(answer) => goOn(2, { transactionId: answer?.transactionId })}
          onChildClose={onChildClose}
        />
      </Reported>
      <Reported key="password" event="createPasswordState">
        <FirstPassword
          title="Create Your Password"
          button="Create Password"
          save={(chosen) => {
            report('createPasswordAction');
            return postData(API_URL_REGISTER, {
              transactionId,
              isCustomer,
              userName: mobileNumber,
              policyNumber,
              password: chosen,
              name: enteredName,
            });
          }}
          refusalOf={(failure) =>
            answerOf(failure)?.status === 409
              ? {
                  title: 'User already exists.',
                  text: 'An account with the mobile number you entered is already exists. Please use "Forgot Password" to reset your password or contact Customer Support for assistance.',
                }
              : undefined
          }
          onSaved={(chosen, answer) => goOn(4, { password: chosen, mobileNumber: answer?.mobileNumber })}
        />
      </Reported>
      <Reported key="biometric" event="biometricState">
        <EnableBiometric
          button="Enable Biometric"
          credentials={{ username: mobileNumber ?? '', password: password ?? '' }}
          onPress={(button) => report(PRESSES[button])}
          onFinish={() => {
            onChildClose();
            openByName('RegistrationSuccess');
          }}
        />
      </Reported>
    </WizardSheet>
  );
}

type ReportedProps = { event: RegistrationEvent; onArrive?: () => void; children: ReactNode };

/** A page that is reported each time it comes to view. */
function Reported({ event, onArrive, children }: ReportedProps) {
  const report = useReport();
  useArrival(() => {
    report(event);
    onArrive?.();
  });
  return children;
}
