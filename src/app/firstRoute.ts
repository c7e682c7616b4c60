import { keyValueStore } from '@/platform/keyValueStore';
import { secureStore } from '@/platform/secureStore';

/** A storage error counts as empty storage, so that the app always opens. */
export async function firstRoute() {
  const introduction = await keyValueStore.get('@isAppIntroDone').catch(() => null);
  const token = await secureStore.get('@Token').catch(() => null);
  if (!introduction) return 'AppLaunch';
  if (token) return 'dashboard';
  return introduction === 'true' ? 'loginScreen' : 'registrationPolicyCheck';
}
