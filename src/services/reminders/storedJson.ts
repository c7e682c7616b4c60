import { keyValueStore } from '@/platform/keyValueStore';
import type { KeyValueKey } from '@/platform/storageKeys';
import type { Reader } from '../requests/readers';

/** A missing or invalid JSON entry reads as missing. A storage error rejects. */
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
