import { logs } from '@/base/log';
import { keyValueStore } from '@/platform/keyValueStore';
import { secureStore } from '@/platform/secureStore';
import { type AccountDeletion, notifyAccountDeletion } from '@/services/requests/profile';
import { revokeOwnToken } from '@/services/requests/revocation';
import { resetTo } from '@/state/navigation';
import { removeSession } from '@/state/session';
import { tryLater } from '../tryLater';
import type { LoginHost } from './host';
import { revokeAtProvider } from './pingRequests';
import { report } from './report';

/** Absent: as after a registration, back to the choice of how to register. */
export type LogoutMode = 'logout' | 'accountDeletion';

async function storedSession() {
  const issuer = (await secureStore.get('@Issuer'))?.toUpperCase();
  const refreshToken = await secureStore.get('@RefreshToken');
  if (!issuer || !refreshToken) throw new Error('Nobody is signed in');
  return { issuer, refreshToken };
}

/** Whether the issuer has ended the session. An error from the app's own token service rejects instead. */
async function revoke({ issuer, refreshToken }: Awaited<ReturnType<typeof storedSession>>) {
  if (issuer === 'VITALIS') {
    if (!(await revokeOwnToken(refreshToken)).ok) throw new Error('something went wrong while logging out...');
    return true;
  }
  if (issuer !== 'PING') return false;
  const isRevoked = await revokeAtProvider(refreshToken).then(
    ({ ok }) => ok,
    () => false,
  );
  if (!isRevoked) report({ status: 'Logout Ping Failed', errorSteps: 'Error while logging out:::', comments: '' });
  return isRevoked;
}

/** Whether the profile service has accepted the account deletion. */
const announceDeletion = (body: AccountDeletion) =>
  notifyAccountDeletion(body).then(
    ({ data }) => data.success,
    () => false,
  );

/** Removes the session from this phone. No page of the user stays in the stack. */
async function endHere(host: LoginHost, mode?: LogoutMode) {
  const isDeletion = mode === 'accountDeletion';
  const introduction = await keyValueStore.get('@isAppIntroDone').catch(() => null);
  const start = mode === 'logout' && introduction === 'true' ? 'loginScreen' : 'registrationPolicyCheck';
  await removeSession({
    isDeletion,
    leave: () => (isDeletion ? resetTo('deletionSuccessScreen') : resetTo(start, { showLoggedOutNotification: true })),
  });
  host.setProfile(null);
}

/**
 * Ends the session at its issuer, then on this phone; if the issuer rejects the request, the user stays signed in.
 * `always` ends it on this phone first, regardless of the issuer's response.
 */
export async function logout(host: LoginHost, mode?: LogoutMode, { always = false } = {}) {
  const { uuid: uuId, email } = host.profile ?? {};
  host.setLoading(true);
  if (always) {
    const session = await storedSession().catch(() => undefined);
    await endHere(host, mode).catch(logs('The session was not removed.'));
    host.setLoading(false);
    if (session) revoke(session).catch(logs('The session was not revoked.'));
    return;
  }
  try {
    const session = await storedSession();
    const isWithoutPolicy = session.issuer === 'VITALIS' && host.policyHolderType === 'NON_POLICY';
    const ending = isWithoutPolicy ? undefined : mode;
    const isDeletion = ending === 'accountDeletion';
    if (!(await revoke(session)) || (isDeletion && !(await announceDeletion({ uuId, email })))) return tryLater(host);
    await endHere(host, ending);
    host.setLoading(false);
  } catch (failure) {
    tryLater(host);
    throw failure;
  }
}
