import type { StaticScreenProps } from '@react-navigation/native';
import { useState } from 'react';
import { callHotline } from '../../../platform/callHotline';
import { useAnalytics } from '../../../state/AnalyticsProvider';
import { useLocalization } from '../../../state/LocalizationProvider';
import { goBack, open } from '../../../state/navigation';
import { Input } from '../../../ui/Input/Input';
import { OrvantaButton } from '../../../ui/OrvantaButton/OrvantaButton';
import { NoticeSheet } from './components/NoticeSheet';
import { QuitSheet } from './components/QuitSheet';
import { StepPage } from './components/StepPage';
import { TextLink } from './components/TextLink';
import { useLogin } from './LoginProvider';
import { refusalOf } from './pingFlow';
import { useField } from './useField';
import { usePingError } from './usePingError';

const REFUSALS = 4;

type Props = StaticScreenProps<{ username: string } | undefined>;

export default function EnterPassword({ route }: Props) {
  const { translate } = useLocalization();
  const { linkClick } = useAnalytics();
  const { loginPingFlow } = useLogin();
  const password = useField((value) => (value ? undefined : translate('login', 'required_field_error')));
  const [refused, setRefused] = useState(0);
  const [isQuitting, setIsQuitting] = useState(false);
  const [isUnsuccessful, setIsUnsuccessful] = useState(false);
  const [isLocked, setIsLocked] = useState(false);

  usePingError((error) => {
    const refusal = refusalOf(error);
    if (refusal === 'VALIDATION_ERROR CREDENTIAL_VALIDATION_FAILED') {
      setRefused(refused + 1);
      setIsLocked(refused + 1 >= REFUSALS);
    } else if (refusal !== 'REQUEST_FAILED OTP_RESEND_LIMIT') return;
    setIsUnsuccessful(true);
  });

  function submit() {
    if (!password.check()) return;
    if (refused >= REFUSALS) return setIsLocked(true);
    void linkClick('Submit');
    void loginPingFlow({ ...route.params, password: password.value });
  }

  return (
    <>
      <StepPage
        header={translate('login', 'login')}
        onClose={() => setIsQuitting(true)}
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
        <TextLink text={translate('login', 'forgot_password_title')} onPress={() => open('enterEmail')} />
      </StepPage>
      <QuitSheet isVisible={isQuitting} onProceed={goBack} onClose={() => setIsQuitting(false)} />
      <NoticeSheet
        isVisible={isUnsuccessful}
        title={translate('login', 'invalid_error_modal_title')}
        text={translate('login', 'invalid_error_modal_subtitle')}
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
