import { useState } from 'react';
import { DoYouOwnOrvantaPolicy } from '@/features/account/TolLogin/wizard/DoYouOwnOrvantaPolicy';
import type { Found } from '@/features/account/TolLogin/wizard/useRequest';
import { useWizardPage, WizardSheet } from '@/features/account/TolLogin/wizard/WizardSheet';
import { responseOf } from '@/services/failure';
import {
  type Echoed,
  saveResetPassword,
  verifyAccountForReset,
  verifyResetCode,
} from '@/services/requests/olderAccount';
import { openByName } from '@/state/navigation';
import { EnterMobileNumber } from './components/EnterMobileNumber';
import { EnterPolicyNumber } from './components/EnterPolicyNumber';
import { FirstPassword } from './components/PasswordStep';
import { VerifyAccount } from './components/VerifyAccount';
import { OWNER } from './texts';

type ForgotPasswordDetails = Found & { isCustomer: boolean };

type Props = {
  isVisible: boolean;
  onPressClose: () => void;
  /** The backdrop or the hardware back button. */
  onPressBackdrop: () => void;
  /** Called on back from the first page. */
  onPressBack?: () => void;
  /** The recovery has ended. */
  onChildClose: () => void;
};

/** Password recovery for accounts of the second market. */
export function ForgotPassword({ isVisible, onPressClose, onPressBackdrop, onPressBack, onChildClose }: Props) {
  const [page, setPage] = useWizardPage(isVisible);
  const [details, setDetails] = useState<ForgotPasswordDetails>({ isCustomer: false });
  const { isCustomer, policyNumber, mobileNumber, transactionId } = details;
  const kind = isCustomer ? 'policyNumber' : 'mobileNumber';
  const NumberStep = isCustomer ? EnterPolicyNumber : EnterMobileNumber;

  const verify = (number: Echoed) => verifyAccountForReset({ isCustomer, [kind]: number });

  const answer = (isOwner: boolean) => () => {
    setDetails({ ...details, isCustomer: isOwner });
    setPage(1);
  };

  return (
    <WizardSheet
      isVisible={isVisible}
      title="Forgot Password"
      page={page}
      onPressBack={() => (page ? setPage(page - 1) : onPressBack?.())}
      onPressClose={onPressClose}
      onPressBackdrop={onPressBackdrop}
    >
      <DoYouOwnOrvantaPolicy key="owner" texts={OWNER} onPressYes={answer(true)} onPressNo={answer(false)} />
      <NumberStep
        key={kind}
        verify={verify}
        refusalOf={(failure, wrong) => (responseOf(failure)?.status === 400 ? wrong : undefined)}
        onVerified={(found, typed) => {
          setDetails({ ...found, [kind]: typed, isCustomer });
          setPage(2);
        }}
      />
      <VerifyAccount
        key="code"
        mobileNumber={mobileNumber}
        verify={(userEnteredOTP) => verifyResetCode({ transactionId, userEnteredOTP })}
        onVerified={() => setPage(3)}
        resend={() => verify(details[kind])}
        onResent={(found) => setDetails({ ...details, transactionId: found.transactionId })}
        onChildClose={onChildClose}
      />
      <FirstPassword
        key="password"
        title="Enter Your New Password"
        button="Update"
        save={(newPassword) =>
          saveResetPassword({
            isCustomer,
            userName: mobileNumber,
            policyNumber,
            transactionId,
            newPassword,
            confirmPassword: newPassword,
          })
        }
        refusalOf={(failure) =>
          responseOf(failure)?.status === 400
            ? { title: 'An Error Occured', text: 'Please Contact Customer Support for Assistance.' }
            : undefined
        }
        onSaved={() => {
          onChildClose();
          openByName('ForgotPasswordSuccess');
        }}
      />
    </WizardSheet>
  );
}
