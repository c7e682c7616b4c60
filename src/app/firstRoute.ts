import { keyValueStore } from '@/platform/keyValueStore';
import { secureStore } from '@/platform/secureStore';

/** An unreadable store counts as an empty one, so that the app opens in any case. */
export async function firstRoute() {
  const introduction = await keyValueStore.get('@isAppIntroDone').catch(() => null);
  const token = await secureStore.get('@Token').catch(() => null);
  if (!introduction) return 'AppLaunch';
  if (token) return 'dashboard';
  return introduction === 'true' ? 'loginScreen' : 'registrationPolicyCheck';
}
