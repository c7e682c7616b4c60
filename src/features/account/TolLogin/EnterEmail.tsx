/*
 * Starts a password recovery from an e-mail address. The field checks the address, submit hands it
 * to the recovery flow, and errors of that flow come back through usePingError rather than from
 * the call. Both a screen of its own and the second page of the ForgotPassword wizard use it.
 */
import { type ComponentRef, useRef, useState } from 'react';
import { useLocalization } from '@/state/LocalizationProvider';
import { open } from '@/state/navigation';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { Input } from '@/ui/fields/Input/Input';
import { useField } from '@/ui/fields/useField';
import { StepPage } from '@/ui/pages/StepPage';
import { NoticeSheet } from '@/ui/sheets/NoticeSheet';
import { refusalOf } from './flow/pingFlow';
import { isEmail } from './isEmail';
import { useLogin } from './LoginProvider';
import { usePingError } from './usePingError';

/** Asks for the e-mail address of the account to recover. */
export default function EnterEmail() {
  const { translate } = useLocalization();
  const { forgotPasswordPingFlow } = useLogin();
  const [isUnsuccessful, setIsUnsuccessful] = useState(false);
  const entry = useRef<ComponentRef<typeof Input>>(null);
  const userName = useField(
    (typed) => {
      const address = typed.trim();
      if (!address) return translate('login', 'required_field_error');
      return isEmail(address) ? undefined : translate('login', 'error_text_email');
    },
    { isEager: true },
  );

  usePingError((error) => {
    // An error with a code opens the notice only for this exact pair, the limit on resent codes.
    // An error without a code opens it when its status is FAILED. Others are ignored here.
    const isRefused = error.code ? refusalOf(error) === 'REQUEST_FAILED OTP_RESEND_LIMIT' : error.status === 'FAILED';
    if (isRefused) setIsUnsuccessful(true);
  });

  function submit() {
    // The promise is not awaited, since a failure arrives through usePingError above. An invalid
    // entry sends nothing and moves the focus back to the field.
    if (userName.check()) void forgotPasswordPingFlow({ username: userName.value.trim() });
    else entry.current?.focus();
  }

  return (
    <>
      <StepPage
        header={translate('login', 'forgot_password_title')}
        onClose={() => open('loginScreen')}
        title={translate('login', 'enter_username_title')}
        subtitle={translate('login', 'forgot_password_content')}
        foot={<OrvantaButton isFullWidth text={translate('login', 'next_button')} onPress={submit} />}
      >
        <Input
          {...userName.field}
          ref={entry}
          label={translate('login', 'username_field')}
          autoComplete="username"
          autoCorrect={false}
          onSubmitEditing={submit}
        />
      </StepPage>
      <NoticeSheet
        isVisible={isUnsuccessful}
        title={translate('login', 'ping_forgot_password_error_title')}
        text={translate('login', 'ping_forgot_password_error_content')}
        button={translate('login', 'ok_button')}
        onClose={() => setIsUnsuccessful(false)}
      />
    </>
  );
}
