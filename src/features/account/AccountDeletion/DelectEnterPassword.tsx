/*
 * Asks for the password before an account is deleted. The user name comes with the route, the
 * password from `PasswordPage`, and `confirm` passes both to `delectPingFlow` of the login
 * provider. Closing the page leads to the dashboard instead.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import { useLogin } from '@/features/account/TolLogin/LoginProvider';
import { PasswordPage } from '@/features/account/TolLogin/PasswordPage';
import { useAnalytics } from '@/state/AnalyticsProvider';
import { useLocalization } from '@/state/LocalizationProvider';
import { open } from '@/state/navigation';

type Props = StaticScreenProps<
  | {
      /** The user name at the identity provider: the profile's e-mail address. */
      username: string;
      route?: string;
    }
  | undefined
>;

/** Only the owner may delete an account. */
export default function DelectEnterPassword({ route }: Props) {
  // The route may be opened without parameters, and then there is no user name.
  const username = route.params?.username;
  const { translate } = useLocalization();
  const { linkClick } = useAnalytics();
  const { delectPingFlow } = useLogin();

  function confirm(password: string) {
    void linkClick('Delect Submit');
    // The deletion starts only with a user name; the click above is reported either way. Neither
    // promise is awaited.
    if (username) void delectPingFlow({ username, password });
  }

  return (
    <PasswordPage
      header="Delete My Account"
      onClose={() => open('dashboard')}
      refusal={{
        title: translate('login', 'invalid_error_modal_title_ping_deletion'),
        text: translate('login', 'invalid_error_modal_subtitle_ping_deletion'),
      }}
      onPassword={confirm}
    />
  );
}
