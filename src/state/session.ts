import { announceUserChange } from '@/base/userChange';
import { keyValueStore } from '@/platform/keyValueStore';
import { secureStore } from '@/platform/secureStore';
import { sessionQueue } from '@/services/sessionQueue';
import { closeSignedInPages } from './navigation';

const secrets = ['@Token', '@RefreshToken', '@Issuer', '@cookie'];
const marks = ['@NORMALLOGIN', '@NONREGLOGIN', '@IDLETIMESTAMP', '@givenName', '@policyData'];
/** After a logout the home tab shows its promotion again; after a deletion the mark stays. */
const promotion = 'isPromoBanner';

type Tokens = { access_token?: string; refresh_token?: string };

/** Signs in on this phone. Half a session is none: when a write fails, nothing is kept and the caller hears of it. */
export const keepSession = (
  { access_token, refresh_token }: Tokens,
  issuer: 'PING' | 'VITALIS',
  loginTimes: Record<string, string> = {},
) =>
  sessionQueue(async () => {
    if (!access_token || !refresh_token) throw new Error('The answer held no tokens');
    // Before the tokens change, so that no page of the user before asks anything with them.
    closeSignedInPages();
    announceUserChange();
    try {
      await keyValueStore.removeMany(marks); // of the session that this one follows
      await secureStore.set('@Token', access_token);
      await secureStore.set('@RefreshToken', refresh_token);
      await secureStore.set('@Issuer', issuer);
      for (const [key, value] of Object.entries(loginTimes)) await keyValueStore.set(key, value);
    } catch (failure) {
      await forget([...marks, promotion]).catch(() => {});
      throw failure;
    }
  });

/** Who is signed in, also before the profile has been loaded. Fails when the token does not tell. */
export async function signedInUuid(): Promise<string> {
  const payload = (await secureStore.get('@Token'))?.split('.')[1] ?? '';
  const base64 = payload.replaceAll('-', '+').replaceAll('_', '/');
  const user = JSON.parse(atob(base64.padEnd(Math.ceil(base64.length / 4) * 4, '=')));
  const uuid = user.uuid || user.orvInternalReferenceID;
  if (!uuid) throw new Error('The token names no user');
  return uuid;
}

const forget = (entries: string[]) =>
  Promise.all([...secrets.map(secureStore.remove), keyValueStore.removeMany(entries)]);

/**
 * Ends the signed-in state on this phone. Read what the issuer must be told before.
 * `leave` closes the user's pages in the same render that drops their data, so that none asks again without a token.
 */
export const removeSession = ({ isDeletion = false, leave = () => {} } = {}) =>
  sessionQueue(() =>
    forget(isDeletion ? marks : [...marks, promotion]).finally(() => {
      leave();
      announceUserChange();
    }),
  );
