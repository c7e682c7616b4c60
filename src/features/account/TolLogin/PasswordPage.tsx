/*
 * Collects a password, hands it to the parent and learns of a refusal through usePingError, not
 * from onPassword, which returns nothing. A wrong password raises the count of refusals and opens
 * a notice in the parent's words. Once the limit is reached, a second sheet offers the hotline and
 * submitting no longer passes the password on. The count lives in this component's state, so it
 * belongs to one mounted page.
 */
import { type ReactNode, useState } from 'react';
import { callHotline } from '@/platform/callHotline';
import { useAnalytics } from '@/state/AnalyticsProvider';
import { useLocalization } from '@/state/LocalizationProvider';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { Input } from '@/ui/fields/Input/Input';
import { useField } from '@/ui/fields/useField';
import { StepPage } from '@/ui/pages/StepPage';
import { NoticeSheet } from '@/ui/sheets/NoticeSheet';
import { refusalOf } from './flow/pingFlow';
import { usePingError } from './usePingError';

/**
 * The fourth refusal locks: with refused at 3, 3 + 1 >= 4 holds, while at the third 2 + 1 >= 4
 * does not.
 */
const REFUSALS = 4;

type Props = {
  header: string;
  onClose: () => void;
  /** The message for a wrong password. */
  refusal: { title: string; text: string };
  onPassword: (password: string) => void;
  /** Below the field. */
  children?: ReactNode;
};

/** Asks for the identity provider's password, with limited attempts. */
export function PasswordPage({ header, onClose, refusal, onPassword, children }: Props) {
  const { translate } = useLocalization();
  const { linkClick } = useAnalytics();
  const password = useField((value) => (value ? undefined : translate('login', 'required_field_error')));
  const [refused, setRefused] = useState(0);
  const [isUnsuccessful, setIsUnsuccessful] = useState(false);
  const [isLocked, setIsLocked] = useState(false);

  // Two refusals concern this page; any other returns before a sheet opens. The resend limit opens
  // the notice too but does not count as a wrong password.
  usePingError((error) => {
    const code = refusalOf(error);
    if (code === 'VALIDATION_ERROR CREDENTIAL_VALIDATION_FAILED') {
      setRefused(refused + 1);
      // Adds 1 again because setRefused changes the value only for the next render; refused still
      // holds the old count here.
      setIsLocked(refused + 1 >= REFUSALS);
    } else if (code !== 'REQUEST_FAILED OTP_RESEND_LIMIT') return;
    setIsUnsuccessful(true);
  });

  function submit() {
    if (!password.check()) return;
    // Closing the lock sheet clears isLocked but not the count, so another submit reopens the
    // sheet instead of sending the password.
    if (refused >= REFUSALS) return setIsLocked(true);
    void linkClick('Submit');
    onPassword(password.value);
  }

  return (
    <>
      <StepPage
        header={header}
        onClose={onClose}
        title={translate('login', 'enter_password')}
        foot={<OrvantaButton isFullWidth text={translate('login', 'submit_button')} onPress={submit} />}
      >
        <Input
          {...password.field}
          label={translate('login', 'password_field')}
          secureTextEntry
          autoComplete="current-password"
          returnKeyType="go"
          onSubmitEditing={submit}
        />
        {children}
      </StepPage>
      <NoticeSheet
        isVisible={isUnsuccessful}
        {...refusal}
        button={translate('login', 'ok_button')}
        onClose={() => setIsUnsuccessful(false)}
      />
      <NoticeSheet
        isVisible={isLocked}
        title={translate('login', 'error_modal_title')}
        text={translate('login', 'error_modal_subtitle')}
        button={translate('login', 'call_customer_support_button')}
        onPress={callHotline}
        onClose={() => setIsLocked(false)}
      />
    </>
  );
}
