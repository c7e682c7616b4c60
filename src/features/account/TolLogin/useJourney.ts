import { useLocalization } from '@/state/LocalizationProvider';
import { flowOf, type PingSource } from './flow/pingFlow';
import { useLogin } from './LoginProvider';

/** What differs among the flows that share a page: the name in its header, how it goes on, and where it starts again. */
export function useJourney(source: PingSource | undefined) {
  const { translate } = useLocalization();
  const { loginPingFlow, biometricFlow, forgotPasswordPingFlow, delectPingFlow } = useLogin();
  const login = { header: translate('login', 'login'), goOn: loginPingFlow, start: 'loginScreen' } as const;
  const journeys = {
    login,
    biometric: { ...login, goOn: biometricFlow },
    recovery: {
      header: translate('login', 'forgot_password_title'),
      goOn: forgotPasswordPingFlow,
      start: 'enterEmail',
    } as const,
    deletion: { ...login, header: 'Delect My Account', goOn: delectPingFlow },
  };
  const flow = flowOf(source);
  return { ...journeys[flow], flow };
}
