/*
 * Asks for the password and starts the login flow with it and the user name from the route. The
 * link below the field opens the recovery by e-mail instead. Closing shows a sheet first, and only
 * proceeding there goes back.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import { useState } from 'react';
import { useLocalization } from '@/state/LocalizationProvider';
import { goBack, open } from '@/state/navigation';
import { TextLink } from '@/ui/buttons/TextLink';
import { QuitSheet } from '@/ui/sheets/QuitSheet';
import { useLogin } from './LoginProvider';
import { PasswordPage } from './PasswordPage';

/**
 * The parameters may be missing. Spreading undefined adds nothing, so the flow then receives the
 * password alone, without a user name.
 */
type Props = StaticScreenProps<{ username: string } | undefined>;

export default function EnterPassword({ route }: Props) {
  const { translate } = useLocalization();
  const { loginPingFlow } = useLogin();
  const [isQuitting, setIsQuitting] = useState(false);
  return (
    <>
      <PasswordPage
        header={translate('login', 'login')}
        onClose={() => setIsQuitting(true)}
        refusal={{
          title: translate('login', 'invalid_error_modal_title'),
          text: translate('login', 'invalid_error_modal_subtitle'),
        }}
        onPassword={(password) => void loginPingFlow({ ...route.params, password })}
      >
        <TextLink text={translate('login', 'forgot_password_title')} onPress={() => open('enterEmail')} />
      </PasswordPage>
      <QuitSheet isVisible={isQuitting} onProceed={goBack} onClose={() => setIsQuitting(false)} />
    </>
  );
}
