import { createQueue } from '@/base/createQueue';
import { launchLink, onAppLink } from '@/platform/app';
import { device } from '@/platform/device';
import { keyValueStore } from '@/platform/keyValueStore';

/** The last segment of the app link that waits for its page; "" when none does. */
const entry = '@myDeepLinkUrl';

let captured = 0;
/** Nobody reads an entry that is just being written or taken. */
const linkQueue = createQueue();

/** An unwritable store loses the link, nothing else. */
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

/** How many links have come since the start, and whether one waits. */
export const pendingAppLink = () =>
  linkQueue(async () => ({ captured, isPending: Boolean(await keyValueStore.get(entry)) }));

/** Gives the waiting link to one caller only. */
export const takeAppLink = () =>
  linkQueue(async () => {
    const segment = await keyValueStore.get(entry);
    if (segment) await keyValueStore.set(entry, '');
    return segment || undefined;
  });
