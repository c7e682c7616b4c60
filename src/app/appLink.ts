import { createQueue } from '@/base/createQueue';
import { launchLink, onAppLink } from '@/platform/app';
import { device } from '@/platform/device';
import { keyValueStore } from '@/platform/keyValueStore';

/** Storage key of the pending app link's last segment; the value is "" when none is pending. */
const entry = '@myDeepLinkUrl';

let captured = 0;
/** Keeps reads and writes of the stored link from overlapping. */
const linkQueue = createQueue();

/** A storage error only loses the link. */
const keep = (url: string) => keyValueStore.set(entry, url.split('/').pop() ?? '').catch(() => {});

/** Keeps the link that launched the app and those that reach it later. Android only. */
export function captureAppLinks() {
  if (device.os !== 'android') return;
  void linkQueue(async () => {
    const url = await launchLink().catch(() => null);
    if (url) await keep(url);
  });
  return onAppLink((url) => {
    captured += 1;
    void linkQueue(() => keep(url));
  });
}

/** The number of links received since launch, and whether one is pending. */
export const pendingAppLink = () =>
  linkQueue(async () => ({ captured, isPending: Boolean(await keyValueStore.get(entry)) }));

/** Gives the waiting link to one caller only. */
export const takeAppLink = () =>
  linkQueue(async () => {
    const segment = await keyValueStore.get(entry);
    if (segment) await keyValueStore.set(entry, '');
    return segment || undefined;
  });
