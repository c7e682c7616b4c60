import { log } from '@/base/log';
import { keyValueStore } from '@/platform/keyValueStore';
import { secureStore } from '@/platform/secureStore';

export async function clearAppData() {
  try {
    await keyValueStore.removeMany(await keyValueStore.keys());
    await secureStore.remove('userName');
  } catch {
    log('The data of the app could not be cleared.');
  }
}
