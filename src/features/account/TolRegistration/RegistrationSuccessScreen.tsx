/*
 * Closes the registration with a success page that leads to the login or to the dashboard. On
 * arrival it turns the loader off, remembers the address of a new account for the login, and loads
 * the profile if somebody is signed in.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { logs } from '@/base/log';
import { keptProfile } from '@/base/profile';
import { rememberName } from '@/features/account/TolLogin/rememberedName';
import { getProfileDetails } from '@/services/requests/profile';
import { useAnalytics } from '@/state/AnalyticsProvider';
import { useAuth } from '@/state/AuthProvider';
import { useSetLoading } from '@/state/LoaderProvider';
import { useLocalization } from '@/state/LocalizationProvider';
import { resetTo } from '@/state/navigation';
import { useRegistration } from '@/state/RegistrationProvider';
import { signedInUuid } from '@/state/session';
import { FeedbackSplashScreen } from '@/ui/pages/FeedbackSplashScreen/FeedbackSplashScreen';

type Props = StaticScreenProps<
  | {
      /** The member is signed in and has no account; otherwise there is one to log in with. */
      skipBtn?: boolean;
    }
  | undefined
>;

export default function RegistrationSuccessScreen({ route }: Props) {
  // Three cases: true shows the texts for a member without an account, false leads to the login,
  // and undefined combines the account texts with the way to the dashboard.
  const skipBtn = route.params?.skipBtn;
  const { translate } = useLocalization();
  const { linkClick } = useAnalytics();
  const setLoading = useSetLoading();
  const { setProfile } = useAuth();
  const { email } = useRegistration().regData;
  const isToLogIn = skipBtn === false;

  const arrive = useEffectEvent(() => {
    setLoading(false);
    // With `skipBtn` true there is no account, so an address left in the registration data must
    // not be offered as a login name. A failure is only logged.
    if (skipBtn !== true && email) rememberName(email).catch(logs('The name was not kept.'));
    if (isToLogIn) return; // nobody is signed in
    // An empty profile has no keys and is not stored, so it cannot replace the one already held.
    // The second handler covers a failure of the session lookup as well as of the request.
    signedInUuid()
      .then(getProfileDetails)
      .then(
        ({ data }) => Object.keys(data ?? {}).length && setProfile(keptProfile(data)),
        () => {}, // the home tab loads it again
      );
  });
  // Runs on mount only; the effect event needs no place in the dependency list and reads the
  // current values.
  useEffect(() => arrive(), []);

  const button = isToLogIn ? 'log_in' : 'go_to_dashboard';
  return (
    <FeedbackSplashScreen
      iconImage={require('./pictures/success.svg')}
      headingText={translate('registration', skipBtn ? 'reg_success_skip_title' : 'reg_success_title')}
      descriptionText={translate(
        'registration',
        skipBtn ? 'reg_success_skip_description' : 'reg_success_description',
      ).trim()}
      primaryBtnText={translate('registration', button)}
      onPressPrimary={() => {
        void linkClick(isToLogIn ? 'Log In' : 'Go to Dashboard');
        resetTo(isToLogIn ? 'loginScreen' : 'dashboard');
      }}
    />
  );
}
