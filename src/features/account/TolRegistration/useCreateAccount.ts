import { logs } from '@/base/log';
import { EXIT_EVENT } from '@/features/account/TolLogin/events';
import { useLogin } from '@/features/account/TolLogin/LoginProvider';
import { secureStore } from '@/platform/secureStore';
import { responseOf } from '@/services/failure';
import {
  confirmRegistration,
  type RegisterUserRequest,
  registrationEmail,
  updatePingRegistration,
} from '@/services/requests/registration';
import { useAnalytics } from '@/state/AnalyticsProvider';
import { useAuth } from '@/state/AuthProvider';
import { reportAudit } from '@/state/hooks/useUserAduitActivities';
import { useRegistration } from '@/state/RegistrationProvider';

/** `refusal` is a server error code that the user can act on. */
type Outcome = { isCreated: boolean; isUpgrade?: boolean; refusal?: string; failure?: unknown };
type Answer = { status: number; data: unknown };

const isDone = ({ status, data }: Answer): Outcome => ({ isCreated: status === 200 && !!data });

function refusalOf(failure: unknown): Outcome {
  const { status = 0, data } = responseOf(failure) ?? {};
  return { isCreated: false, failure, refusal: [400, 500].includes(status) ? data?.errors?.errorCode : undefined };
}

/** Only the app's own issuer signs such a member in. An upgrade of anybody else would overwrite their login. */
async function isMemberWithoutAccount() {
  const [token, issuer] = await Promise.all([secureStore.get('@Token'), secureStore.get('@Issuer')]).catch(() => []);
  return !!token && issuer?.toUpperCase() === 'VITALIS';
}

/** Gives a new user an account, or a signed-in member without one a full account. */
export function useCreateAccount() {
  const { errorLinkClick } = useAnalytics();
  const { profile } = useAuth();
  const { getData, setData } = useRegistration();
  const { logout } = useLogin();

  function refuse(failure: unknown) {
    void errorLinkClick('Submit', '', '', EXIT_EVENT, 'Registration API error');
    return refusalOf(failure);
  }

  /** The member logs in with the new name from now on. */
  async function upgrade(account: RegisterUserRequest) {
    const outcome = await updatePingRegistration(account).then(isDone, refuse);
    if (!outcome.isCreated) return outcome;
    await logout().catch(logs('The old session did not end.'));
    setData({ email: account.email }); // the logout cleared the record, and the login screen prefills this
    return { ...outcome, isUpgrade: true };
  }

  async function register(account: RegisterUserRequest) {
    const registered = await registrationEmail(account).then(
      (answer) => {
        reportAnswer(answer);
        return isDone(answer);
      },
      (failure) => {
        reportFailure(failure);
        return refusalOf(failure);
      },
    );
    if (!registered.isCreated) return registered;
    return confirmRegistration({ uuid: account.uuid, password: account.password }).then(isDone, refuse);
  }

  return async (password: string): Promise<Outcome> => {
    const { uuid, email, firstname, lastname } = getData() ?? {};
    const account = { uuid, username: email, email, password, firstName: firstname, lastName: lastname };
    return (await isMemberWithoutAccount()) ? upgrade({ ...account, profileUuid: profile?.uuid }) : register(account);
  };
}

// Status and reply only: the request holds the password.

function reportAnswer({ status, data }: Answer) {
  if (status === 200 && data) reportAudit({ status: 'register email api success' });
  else
    reportAudit({
      status: 'register email api failed',
      errorSteps: 'Ping Register Password conditionals Step',
      errorRemarks: `register email api failed with status code ${status}`,
      comments: JSON.stringify(data),
    });
}

function reportFailure(failure: unknown) {
  const { status, data } = responseOf(failure) ?? {};
  reportAudit({
    status: 'Ping Register Passowrd Failed',
    errorSteps: 'Ping Register Password Step',
    errorRemarks: status,
    comments: JSON.stringify(data),
  });
}
