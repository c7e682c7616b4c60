/*
 * Leads a new user through five pages: policy owner or not, number, code, password and biometric
 * offer. Each page hands its result to `goOn`, which merges it into the shared `details` and turns
 * the page, and later pages read their input from there. The answer to the number, the code and a
 * resend each brings a new `transactionId`, which the next request must carry. `Reported` wraps
 * each page to send its analytics event, and the first page also starts the journey timer.
 */
import { type ReactNode, useState } from 'react';
import { DoYouOwnOrvantaPolicy } from '@/features/account/TolLogin/wizard/DoYouOwnOrvantaPolicy';
import type { Found } from '@/features/account/TolLogin/wizard/useRequest';
import { useArrival, useWizardPage, WizardSheet } from '@/features/account/TolLogin/wizard/WizardSheet';
import { type Echoed, verifyNewUser } from '@/services/requests/olderAccount';
import { useAuth } from '@/state/AuthProvider';
import { openByName } from '@/state/navigation';
import { CreateYourPassword } from './components/CreateYourPassword';
import { EnableBiometric } from './components/EnableBiometric';
import { RegistrationNumber } from './components/RegistrationNumber';
import { VerifyAccount } from './components/VerifyAccount';
import { firstError } from './firstError';
import type { RegistrationEvent } from './registrationAnalytics';
import type { RegistrationDetails } from './registrationDetails';
import { OWNER } from './texts';
import { startTime } from './tracker';
import { useReport } from './useReport';

type Props = {
  isVisible: boolean;
  onPressClose: () => void;
  /** The backdrop or the hardware back button. */
  onPressBackdrop: () => void;
  /** The registration has ended. */
  onChildClose: () => void;
};

/**
 * For this code the server's own description is shown in place of the standard message.
 */
const POLICY_WITH_ACCOUNT = 2013;

/**
 * Maps the button that the biometric offer reports to its analytics event. `as const` keeps the
 * values as literal types instead of plain strings.
 */
const PRESSES = {
  enable: 'biometricEnableAction',
  skip: 'biometricSkipAction',
  settings: 'biometricSettingAction',
} as const;

/** The registration wizard of the second market. */
export function Registration({ isVisible, onPressClose, onPressBackdrop, onChildClose }: Props) {
  const { verifyOtpRegistration } = useAuth();
  const report = useReport();
  const [page, setPage] = useWizardPage(isVisible);
  // Null marks what is not known yet or does not apply to the chosen path.
  const [details, setDetails] = useState<RegistrationDetails>({
    isCustomer: false,
    policyNumber: null,
    mobileNumber: null,
    password: null,
    enteredName: null,
    transactionId: null,
  });
  const { isCustomer, policyNumber, mobileNumber, password, enteredName, transactionId } = details;
  // Serves as the page's key, as the field name in the verify request, and as the field of
  // `details` to verify again on a resend.
  const kind = isCustomer ? 'policyNumber' : 'mobileNumber';

  // Merges into the `details` of the current render, so two calls from the same render would lose
  // the first one's fields. Pass everything in one call.
  function goOn(next: number, found: Partial<RegistrationDetails>) {
    setDetails({ ...details, ...found });
    setPage(next);
  }

  /** Sets the fields of both paths, so that nothing from an earlier attempt reaches the new account. */
  function takeIdentity(found: Found, typed: string, typedName: string) {
    // The server's values win; what was typed fills in where the answer leaves a field undefined.
    // A customer who typed 'AB12' and gets no policy number back keeps 'AB12', with `enteredName`
    // null.
    const { policyNumber = typed, name = typedName } = found;
    goOn(2, {
      isCustomer: found.isCustomer ?? isCustomer,
      transactionId: found.transactionId,
      ...(isCustomer
        ? { mobileNumber: found.mobileNumber ?? null, policyNumber, enteredName: null }
        : { mobileNumber: typed, policyNumber: null, enteredName: name }),
    });
  }

  // Sends the number under the name of the current path, and the name only for someone without a
  // policy. The number page and the resend on the code page both use it.
  const verify = (typed: Echoed, name: string | null) =>
    verifyNewUser({ isCustomer, [kind]: typed, ...(!isCustomer && { name }) });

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
            // Sets the path together with the page, since the next page's key, form and request
            // all depend on `isCustomer`.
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
          isCustomer={isCustomer}
          verify={verify}
          refusalOf={(failure, wrong) => {
            // Only the policy path looks into the failure; the mobile path keeps the standard
            // message.
            const error = isCustomer ? firstError(failure) : undefined;
            // An empty description also falls back to `wrong`, so the user does not get a blank
            // message.
            return (error?.errCode === POLICY_WITH_ACCOUNT && error.desc) || wrong;
          }}
          onSubmit={() => report(isCustomer ? 'enterPolicyAction' : 'enterMobileAction')}
          onVerified={takeIdentity}
        />
      </Reported>
      <Reported key="code" event="verifyAccountState">
        <VerifyAccount
          mobileNumber={mobileNumber}
          onSubmit={() => report('verifyAccountAction')}
          verify={(code) =>
            verifyOtpRegistration(transactionId, code, isCustomer, enteredName, mobileNumber, policyNumber)
          }
          needs="transactionId"
          onVerified={(answer) => goOn(3, { transactionId: answer.transactionId })}
          resend={() => verify(details[kind], enteredName)}
          onResent={(answer) => goOn(2, { transactionId: answer.transactionId })}
          onChildClose={onChildClose}
        />
      </Reported>
      <Reported key="password" event="createPasswordState">
        <CreateYourPassword
          details={details}
          onSuccessCreatePassword={(chosen, userName) => goOn(4, { password: chosen, mobileNumber: userName })}
        />
      </Reported>
      <Reported key="biometric" event="biometricState">
        <EnableBiometric
          button="Enable Biometric"
          credentials={{ username: `${mobileNumber ?? ''}`, password: password ?? '' }}
          onPress={(button) => report(PRESSES[button])}
          onFinish={() => {
            // Closes the wizard before navigating, so that its sheet is not left open when the
            // success screen appears.
            onChildClose();
            openByName('RegistrationSuccess');
          }}
        />
      </Reported>
    </WizardSheet>
  );
}

/**
 * `onArrive` runs after the event has been sent, on the same arrival.
 */
type ReportedProps = { event: RegistrationEvent; onArrive?: () => void; children: ReactNode };

/** Sends an analytics event each time the page is shown. */
function Reported({ event, onArrive, children }: ReportedProps) {
  const report = useReport();
  useArrival(() => {
    report(event);
    onArrive?.();
  });
  return children;
}
