import { announceUserChange } from '@/base/userChange';
import { keyValueStore } from '@/platform/keyValueStore';
import { secureStore } from '@/platform/secureStore';
import type { KeyValueKey, SecureKey } from '@/platform/storageKeys';
import { sessionQueue } from '@/services/sessionQueue';
import { closeSignedInPages } from './navigation';

const secrets: SecureKey[] = ['@Token', '@RefreshToken', '@Issuer', '@cookie'];
const marks: KeyValueKey[] = ['@NORMALLOGIN', '@NONREGLOGIN', '@IDLETIMESTAMP', '@givenName', '@policyData'];
/** After a logout the home tab shows its promotion again; after a deletion the mark stays. */
const promotion = 'isPromoBanner';

export type LoginTimes = Partial<Record<'@NORMALLOGIN' | '@NONREGLOGIN', string>>;
type Tokens = { access_token?: string; refresh_token?: string };

/** Stores the session. If any write fails, nothing is kept and the promise rejects. */
export const keepSession = (
  { access_token, refresh_token }: Tokens,
  issuer: 'PING' | 'VITALIS',
  loginTimes: LoginTimes = {},
) =>
  sessionQueue(async () => {
    if (!access_token || !refresh_token) throw new Error('The answer held no tokens');
    // Before the tokens change, so that the previous user's screens send no request with the new ones.
    closeSignedInPages();
    announceUserChange();
    try {
      await keyValueStore.removeMany(marks); // left by the previous session
      await secureStore.set('@Token', access_token);
      await secureStore.set('@RefreshToken', refresh_token);
      await secureStore.set('@Issuer', issuer);
      for (const [key, value] of Object.entries(loginTimes)) await keyValueStore.set(key as keyof LoginTimes, value);
    } catch (failure) {
      await forget([...marks, promotion]).catch(() => {});
      throw failure;
    }
  });

/** The signed-in user's uuid, even before the profile has loaded. Rejects when the token has none. */
export async function signedInUuid(): Promise<string> {
  const payload = (await secureStore.get('@Token'))?.split('.')[1] ?? '';
  const base64 = payload.replaceAll('-', '+').replaceAll('_', '/');
  const user = JSON.parse(atob(base64.padEnd(Math.ceil(base64.length / 4) * 4, '=')));
  const uuid = user.uuid || user.orvInternalReferenceID;
  if (!uuid) throw new Error('The token names no user');
  return uuid;
}

const forget = (entries: KeyValueKey[]) =>
  Promise.all([...secrets.map(secureStore.remove), keyValueStore.removeMany(entries)]);

/**
 * Removes the session from this phone. Callers must first read whatever the issuer's logout needs.
 * `leave` closes the user's screens in the same render that drops their data, so that none refetches without a token.
 */
export const removeSession = ({ isDeletion = false, leave = () => {} } = {}) =>
  sessionQueue(() =>
    forget(isDeletion ? marks : [...marks, promotion]).finally(() => {
      leave();
      announceUserChange();
    }),
  );
