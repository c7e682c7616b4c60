/*
 * Tells the user about the password reset and routes onwards. Confirming opens the entry of a new
 * password, and closing returns to the login screen. It takes no route parameters and passes none
 * on, so the next screen must get what it needs elsewhere.
 */
import KeyRound from 'lucide-react-native/icons/key-round';
import { useLocalization } from '@/state/LocalizationProvider';
import { open } from '@/state/navigation';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { StepPage } from '@/ui/pages/StepPage';
import { RoundPicture } from './components/RoundPicture';

/** For a recovery by e-mail, which opens here through an app link only. */
export default function SentForgotPasswordLink() {
  const { translate } = useLocalization();
  return (
    <StepPage
      header={translate('login', 'forgot_password_title')}
      onClose={() => open('loginScreen')}
      picture={<RoundPicture icon={KeyRound} />}
      title={translate('login', 'reset_password')}
      subtitle={translate('login', 'reset_password_content')}
      foot={
        <OrvantaButton isFullWidth text={translate('login', 'ok_button')} onPress={() => open('enterNewPassword')} />
      }
    />
  );
}
