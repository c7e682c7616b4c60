import { useEffect, useState } from 'react';
import { keyValueStore } from '@/platform/keyValueStore';
import { optional, type Read, record, text } from '@/services/requests/readers';

const KEY = '@policyData';

const selectedPolicy = record({ policyNumber: optional(text) });
export type SelectedPolicy = Read<typeof selectedPolicy>;

/** The selected policy, as stored by the policy dashboard or the home tab. */
export async function storedPolicy(): Promise<SelectedPolicy | null> {
  try {
    return selectedPolicy.read(JSON.parse((await keyValueStore.get(KEY)) ?? 'null'));
  } catch {
    return null;
  }
}

/** Selects the policy that a page was opened with, else takes the one selected last. Undefined until that is known. */
export function useSelectedPolicy(params: SelectedPolicy | undefined) {
  const given = params?.policyNumber ? params : undefined;
  const [stored, setStored] = useState<SelectedPolicy | null>();
  useEffect(() => {
    if (given) keyValueStore.set(KEY, JSON.stringify(given)).catch(() => {});
    else void storedPolicy().then(setStored);
  }, [given]);
  return given ?? stored;
}
