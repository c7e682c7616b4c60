/*
 * Takes the one-time code of a biometric login and passes it to `biometricFlow`, together with the
 * request and response that the route brought along. Errors come back through `usePingError`
 * rather than from the call, so a ref remembers whether the last call was a resend or a code.
 * Failed codes are counted until a sheet offers the hotline instead.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { callHotline } from '@/platform/callHotline';
import { useLocalization } from '@/state/LocalizationProvider';
import { goBack, open } from '@/state/navigation';
import { NoticeSheet } from '@/ui/sheets/NoticeSheet';
import { CodePage } from './CodePage';
import { codeTarget } from './codeTarget';
import type { PingRouteParams } from './flow/pingFlow';
import { useLogin } from './LoginProvider';
import { tryLater } from './tryLater';
import { usePingError } from './usePingError';

const WRONG_CODES = 4;

type Props = StaticScreenProps<PingRouteParams | undefined>;

/** The OTP screen of a biometric login. It counts wrong codes itself. */
export default function BiometricOTP({ route: { params } }: Props) {
  const { translate } = useLocalization();
  const { biometricFlow } = useLogin();
  const [wrongCodes, setWrongCodes] = useState(0);
  const [isLocked, setIsLocked] = useState(false);
  // A ref, because the error handler needs the current value and nothing on the screen depends on
  // it.
  const isAskingForCode = useRef(false);

  usePingError(() => {
    // A failed resend says nothing about a code, so it must not add to the count.
    if (isAskingForCode.current) return tryLater();
    setWrongCodes(wrongCodes + 1);
    // The state still holds the old count here, hence the `+ 1`: with three wrong codes before,
    // the fourth error locks.
    setIsLocked(wrongCodes + 1 >= WRONG_CODES);
  });

  function verify(otp: string) {
    // Closing the sheet does not reset the count, so a further code opens it again without a
    // request.
    if (wrongCodes >= WRONG_CODES) return setIsLocked(true);
    isAskingForCode.current = false;
    void biometricFlow({ ...params?.request, otp }, params?.response);
  }

  function resend() {
    isAskingForCode.current = true;
    void biometricFlow({ ...params?.request, otpResend: true }, params?.response);
  }

  return (
    <>
      <CodePage
        header={translate('login', 'login')}
        onBack={goBack}
        onClose={() => open('loginScreen')}
        subtitle={codeTarget(params, translate)}
        button={translate('registration', 'continue_button')}
        error={wrongCodes ? translate('login', 'invalid_verification_code') : undefined}
        onCode={verify}
        onResend={resend}
      />
      <NoticeSheet
        isVisible={isLocked}
        title={translate('login', 'exceeded_modal_tile')}
        text={translate('login', 'exceeded_modal_subtile')}
        button={translate('login', 'call_customer_support_button')}
        onPress={callHotline}
        onClose={() => setIsLocked(false)}
      />
    </>
  );
}
