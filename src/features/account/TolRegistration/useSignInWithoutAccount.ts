import dayjs from 'dayjs';
import { onUserChange } from '@/base/userChange';
import { tryLater } from '@/features/account/TolLogin/tryLater';
import { authToken, readTokens } from '@/services/requests/otp';
import { type ConfirmRegistrationRequest, confirmRegistration } from '@/services/requests/registration';
import { useIsStillInFront } from '@/state/hooks/useIsStillInFront';
import { useRegistration } from '@/state/RegistrationProvider';
import { keepSession } from '@/state/session';

type Registration = ConfirmRegistrationRequest & { uuid: string };

/** Registrations that the server has confirmed: a retry only requests the tokens. */
const confirmed = new Set<string>();
onUserChange(() => confirmed.clear());

async function tokensFor(registration: Registration) {
  const { uuid } = registration;
  if (!confirmed.has(uuid)) {
    const { data } = await confirmRegistration(registration);
    if (!data) throw new Error('The registration was not confirmed');
    confirmed.add(uuid);
  }
  const response = await authToken({ grant_type: 'basic', uuid });
  if (!response.ok) throw new Error('No tokens for the new member');
  return readTokens(response);
}

/** Ends a registration that has no user name. Resolves to whether the member is signed in; a failure shows a toast. */
export function useSignInWithoutAccount() {
  const { keepingRecord } = useRegistration();
  const isInFront = useIsStillInFront();

  async function signIn(registration: Registration) {
    const tokens = await tokensFor(registration);
    if (!isInFront()) return false;
    const now = dayjs().format();
    await keepingRecord(() => keepSession(tokens, 'VITALIS', { '@NONREGLOGIN': now, '@NORMALLOGIN': now }));
    return true;
  }

  return (registration: Registration) =>
    signIn(registration).catch(() => {
      if (isInFront()) tryLater();
      return false;
    });
}
