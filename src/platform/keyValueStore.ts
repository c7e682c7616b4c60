import AsyncStorage from '@react-native-async-storage/async-storage';

export const keyValueStore = {
  get: (key: string) => AsyncStorage.getItem(key),
  set: (key: string, value: string) => AsyncStorage.setItem(key, value),
  remove: (key: string) => AsyncStorage.removeItem(key),
  removeMany: (keys: string[]) => AsyncStorage.multiRemove(keys),
  /** A browser keeps the secure entries in the same place. */
  keys: async () => (await AsyncStorage.getAllKeys()).filter((key) => !key.startsWith('secure:')),
};
