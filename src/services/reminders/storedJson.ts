import { keyValueStore } from '@/platform/keyValueStore';
import type { KeyValueKey } from '@/platform/storageKeys';
import type { Reader } from '../requests/readers';

/** An entry that is missing, or no JSON, reads as missing. A store that cannot be read is a failure. */
export async function storedJson<Value>(key: KeyValueKey, reader: Reader<Value>) {
  return reader.read(parsed(await keyValueStore.get(key)));
}

export function parsed(json: string | null): unknown {
  try {
    return JSON.parse(json ?? 'null');
  } catch {
    return undefined;
  }
}
