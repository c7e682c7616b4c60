import { keyValueStore } from '../platform/keyValueStore';
import { secureStore } from '../platform/secureStore';
import { resetTo } from './navigation';

const secrets = ['@Token', '@RefreshToken', '@Issuer', '@cookie'];
const marks = ['@NORMALLOGIN', '@NONREGLOGIN', '@IDLETIMESTAMP', '@givenName'];
/** After a logout the home tab shows its promotion again; after a deletion the mark stays. */
const promotion = 'isPromoBanner';

/** Ends the signed-in state on this phone. Read what the issuer must be told before. */
export async function removeSession({ isDeletion = false } = {}) {
  await Promise.all([
    ...secrets.map(secureStore.remove),
    keyValueStore.removeMany(isDeletion ? marks : [...marks, promotion]),
  ]);
}

/** Leaves the page on which a signed-out user starts again, with the notice of the logout. */
export async function resetToSignedOut() {
  const introduction = await keyValueStore.get('@isAppIntroDone').catch(() => null);
  resetTo(introduction === 'true' ? 'loginScreen' : 'registrationPolicyCheck', { showLoggedOutNotification: true });
}
