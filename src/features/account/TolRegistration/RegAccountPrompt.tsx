/*
 * Offers account creation and, to holders without a policy, a way to skip it. Both choices record
 * `accountCreated` in the registration data before moving on, except when the user is already
 * logged in and skips: then they go straight to the page after login. Otherwise skipping signs the
 * user in by `uuid` first, and the success screen opens only if that works.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import { useState } from 'react';
import { useLogin } from '@/features/account/TolLogin/LoginProvider';
import { useAnalytics } from '@/state/AnalyticsProvider';
import { useOneAtATime } from '@/state/hooks/useOneAtATime';
import { useLocalization } from '@/state/LocalizationProvider';
import { open } from '@/state/navigation';
import { useRegistration } from '@/state/RegistrationProvider';
import { Button } from '@/ui/buttons/Button';
import { StepPage } from '@/ui/pages/StepPage';
import { Picture } from '@/ui/photos/Picture';
import { QuitSheet } from '@/ui/sheets/QuitSheet';
import { useSignInWithoutAccount } from './useSignInWithoutAccount';

type Props = StaticScreenProps<
  | {
      from?: string;
      /**
       * Identifies the user for the sign-in that follows a skip; someone already logged in doesn't
       * need it.
       */
      uuid?: string;
      /** The OTP login has stored its tokens. */
      loggedIn?: boolean;
    }
  | undefined
>;

/** Offers a full account to someone who has logged in by code. */
export default function RegAccountPrompt({ route }: Props) {
  // Opened without parameters, the page treats the user as not logged in.
  const { uuid, loggedIn = false } = route.params ?? {};
  const { translate } = useLocalization();
  const { linkClick } = useAnalytics();
  const { regData, setData } = useRegistration();
  const { navigateToPostLoginPage } = useLogin();
  const run = useOneAtATime();
  const signInWithoutAccount = useSignInWithoutAccount();
  const [isQuitting, setIsQuitting] = useState(false);
  // Decides two things: whether the skip button is shown, and whether account creation starts with
  // the username or the email step.
  const isWithoutPolicy = regData.policyHolderType === 'NON_POLICY';

  function create() {
    void linkClick('Create Account');
    setData({ accountCreated: true });
    open(isWithoutPolicy ? 'registrationEnterUsername' : 'registrationEnterEmail');
  }

  async function finish(user: string) {
    // A falsy result ends the skip here, so the user stays on this page and neither the analytics
    // event nor the success screen follows.
    if (!(await signInWithoutAccount({ uuid: user }))) return;
    void linkClick('Skip');
    open('registrationSuccess', { skipBtn: true });
  }

  function skip() {
    // Returns before `setData`, so the registration data is left as it was. Signing in again would
    // be pointless, as the tokens are already stored.
    if (loggedIn) return void navigateToPostLoginPage();
    setData({ accountCreated: false });
    // `run` keeps a second tap from starting another sign-in while the first is still going.
    if (uuid) void run(() => finish(uuid));
  }

  return (
    <>
      <StepPage
        header={translate('registration', 'account_registration_title')}
        onClose={() => setIsQuitting(true)}
        picture={
          <Picture
            source={require('./pictures/deviceLockIllustration.svg')}
            contentFit="contain"
            style={{ width: '100%', height: 220 }}
          />
        }
        title={translate('registration', 'reg_prompt_title')}
        subtitle={translate('registration', 'reg_prompt_subtitle')}
        foot={
          <>
            <Button text={translate('registration', 'create_account_button')} onPress={create} />
            {isWithoutPolicy && (
              <Button primary={false} text={translate('registration', 'skip_button')} onPress={skip} />
            )}
          </>
        }
      />
      <QuitSheet
        journey="registration"
        isVisible={isQuitting}
        onProceed={() => (loggedIn ? void navigateToPostLoginPage() : open('loginScreen'))}
        onClose={() => setIsQuitting(false)}
      />
    </>
  );
}
