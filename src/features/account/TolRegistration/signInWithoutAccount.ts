import dayjs from 'dayjs';
import { authToken } from '../../../services/requests/otp';
import { type ConfirmRegistrationRequest, confirmRegistration } from '../../../services/requests/registration';
import { keepSession } from '../../../state/session';

/** Registrations that the server has confirmed: another try only asks for the tokens. */
const confirmed = new Set<string>();

/** Ends a registration that has no user name, and signs the member in. Fails unless all of it is done. */
export async function signInWithoutAccount(registration: ConfirmRegistrationRequest & { uuid: string }) {
  const { uuid } = registration;
  if (!confirmed.has(uuid)) {
    const { data } = await confirmRegistration(registration);
    if (!data) throw new Error('The registration was not confirmed');
    confirmed.add(uuid);
  }
  const answer = await authToken({ grant_type: 'basic', uuid });
  if (!answer.ok) throw new Error('No tokens for the new member');
  const now = dayjs().format();
  await keepSession(await answer.json(), 'VITALIS', { '@NONREGLOGIN': now, '@NORMALLOGIN': now });
  confirmed.delete(uuid);
}
