import AsyncStorage from '@react-native-async-storage/async-storage';
import type { KeyValueKey } from './storageKeys';

export const keyValueStore = {
  get: (key: KeyValueKey) => AsyncStorage.getItem(key),
  set: (key: KeyValueKey, value: string) => AsyncStorage.setItem(key, value),
  remove: (key: KeyValueKey) => AsyncStorage.removeItem(key),
  removeMany: (keys: readonly KeyValueKey[]) => AsyncStorage.multiRemove(keys),
  /** A browser keeps the secure entries in the same place. Keys that an older version left behind are listed too. */
  keys: async () => (await AsyncStorage.getAllKeys()).filter((key) => !key.startsWith('secure:')) as KeyValueKey[],
};
