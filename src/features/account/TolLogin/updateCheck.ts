import { device } from '@/platform/device';
import { keyValueStore } from '@/platform/keyValueStore';
import type { KeyValueKey } from '@/platform/storageKeys';
import { reminderKinds } from '@/services/reminders/kinds';
import { appVersionCheck } from '@/services/requests/login';

const KEPT: KeyValueKey[] = ['@isAppIntroDone', '@toggle', '@region', '@myDeepLinkUrl', reminderKinds.water.planKey];

/** An outdated build may have stored what the next one cannot read. */
async function removeOldEntries() {
  const kept = (await keyValueStore.get('@isAppIntroDone')) ? KEPT : [];
  await keyValueStore.removeMany((await keyValueStore.keys()).filter((key) => !kept.includes(key)));
}

/** Whether the server no longer serves this build, which then starts afresh. */
export async function isUpdateNeeded() {
  const { data } = await appVersionCheck({ type: device.os, version: device.buildNumber });
  if (data.success !== false) return false;
  await removeOldEntries();
  return true;
}
