import { type ReactNode, useState } from 'react';
import { log, logs } from '@/base/log';
import { useArrival, useWizardPage, WizardSheet } from '@/features/account/TolLogin/wizard/WizardSheet';
import { keyValueStore } from '@/platform/keyValueStore';
import { useAuth } from '@/state/AuthProvider';
import { type Credentials, useBiometrics } from '@/state/BiometricsProvider';
import { EnableBiometric } from './components/EnableBiometric';
import { VerifyAccount } from './components/VerifyAccount';
import { LoginToYourAccount } from './LoginToYourAccount';

type Props = {
  isVisible: boolean;
  onPressClose: () => void;
  /** The backdrop or the hardware back button. */
  onPressBackdrop: () => void;
  /** The login has ended, or the user goes on without one. */
  onChildClose: () => void;
  /** Follows `onChildClose`. */
  onLoginSuccessful: () => void;
};

/** This storage key exists once the biometric login offer has been shown on this phone. */
const SEEN = '@is-first-time-login';

/** The login of the second market: mobile number and password, then a code. */
export function Login({ isVisible, onPressClose, onPressBackdrop, onChildClose, onLoginSuccessful }: Props) {
  const { login, verifyOtp } = useAuth();
  const { getCredentials, saveCredentials } = useBiometrics();
  const [page, setPage] = useWizardPage(isVisible);
  const [user, setUser] = useState<Credentials>({ username: '', password: '' });

  function finish() {
    onChildClose();
    onLoginSuccessful();
  }

  /** Offers biometric login at the first login on this phone, and to a user who is not the enrolled one. */
  async function offerSensor() {
    const [isSeen, owner] = await Promise.all([keyValueStore.get(SEEN), getCredentials()]).catch(() => {
      log('The sensor’s user was not read.');
      return [];
    });
    const isOwner = owner?.username === user.username;
    // Biometric login replays the stored password, so a changed password must be stored again.
    if (isOwner && owner.password !== user.password)
      await saveCredentials(user.username, user.password).catch(logs('The new password was not stored.'));
    if (isSeen && isOwner) finish();
    else setPage(2);
  }

  return (
    <WizardSheet
      isVisible={isVisible}
      page={page}
      onPressBack={page ? () => setPage(page - 1) : undefined}
      onPressClose={onPressClose}
      onPressBackdrop={onPressBackdrop}
    >
      <LoginToYourAccount
        key="login"
        onVerifyLoginSuccess={(found) => {
          setUser(found);
          setPage(1);
        }}
        onChildClose={onChildClose}
      />
      <VerifyAccount
        key="code"
        mobileNumber={user.username}
        verify={(code) => verifyOtp(user.username, code)}
        onVerified={() => void offerSensor()}
        resend={() => login(user.username, user.password)}
      />
      <FirstOffer key="biometric">
        <EnableBiometric button="Yes" credentials={user} onFinish={finish} />
      </FirstOffer>
    </WizardSheet>
  );
}

/** Records that the offer has been shown. */
function FirstOffer({ children }: { children: ReactNode }) {
  useArrival(() => keyValueStore.set(SEEN, 'true').catch(logs('The offer was not noted as seen.')));
  return children;
}
