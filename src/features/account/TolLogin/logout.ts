import { config } from '../../../config';
import { keyValueStore } from '../../../platform/keyValueStore';
import { secureStore } from '../../../platform/secureStore';
import { basicCredentials } from '../../../services/httpClient';
import { call } from '../../../services/requests/call';
import { resetTo } from '../../../state/navigation';
import { removeSession, resetToSignedOut } from '../../../state/session';
import type { LoginHost } from './host';
import { revokeAtProvider, revokeForm } from './pingRequests';
import { report } from './report';
import { tryLater } from './tryLater';

/** Absent: as after a registration, back to the choice of how to register. */
export type LogoutMode = 'logout' | 'accountDeletion';

async function storedSession() {
  const issuer = (await secureStore.get('@Issuer'))?.toUpperCase();
  const refreshToken = await secureStore.get('@RefreshToken');
  if (!issuer || !refreshToken) throw new Error('Nobody is signed in');
  return { issuer, refreshToken };
}

const revokeOwn = (refreshToken: string) =>
  fetch(`${config.API_URL}/auth/oauth2/revoke`, revokeForm(refreshToken, { Authorization: basicCredentials() }));

/** Whether the issuer has ended the session. A refusal by the app's own token service fails instead. */
async function revoke({ issuer, refreshToken }: Awaited<ReturnType<typeof storedSession>>) {
  if (issuer === 'VITALIS') {
    if (!(await revokeOwn(refreshToken)).ok) throw new Error('something went wrong while logging out...');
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

type Deletion = { uuId?: string; email?: string | null };

/** Whether the profile service has taken the account's deletion on. */
const announceDeletion = (body: Deletion) =>
  call<{ success?: boolean }>('PUT', 'profileService', 'userDelectionNotify', { body }).then(
    ({ data }) => data.success === true,
    () => false,
  );

async function leave(host: LoginHost, mode?: string) {
  host.setIsLoggedIn(false);
  host.setTokens({});
  if (mode === 'accountDeletion') resetTo('deletionSuccessScreen');
  else if (mode === 'logout') await resetToSignedOut();
  else if (host.policyHolderType !== 'NON_POLICY' || (await keyValueStore.get('@isAppIntroDone')) !== 'true')
    resetTo('registrationPolicyCheck', { showLoggedOutNotification: true });
  host.setProfile(null);
}

/**
 * Ends the session at its issuer, then on this phone; when the issuer refuses, the user stays signed in.
 * `always` ends it on this phone first, whatever the issuer says.
 */
export async function logout(host: LoginHost, mode?: LogoutMode, { always = false } = {}) {
  const { uuid: uuId, email } = host.profile ?? {};
  host.setLoading(true);
  if (always) {
    const session = await storedSession().catch(() => undefined);
    await removeSession().catch(() => console.log('The session was not removed.'));
    await leave(host, mode);
    host.setLoading(false);
    if (session) revoke(session).catch(() => console.log('The session was not revoked.'));
    return;
  }
  try {
    const session = await storedSession();
    const isWithoutPolicy = session.issuer === 'VITALIS' && host.policyHolderType === 'NON_POLICY';
    const ending = isWithoutPolicy ? undefined : mode;
    const isDeletion = ending === 'accountDeletion';
    if (!(await revoke(session)) || (isDeletion && !(await announceDeletion({ uuId, email })))) return tryLater(host);
    await removeSession({ isDeletion });
    await leave(host, ending);
    host.setLoading(false);
  } catch (failure) {
    tryLater(host);
    throw failure;
  }
}
