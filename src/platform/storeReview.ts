import { isAvailableAsync, requestReview } from 'expo-store-review';
import { config } from '@/config';
import { openAddress } from './app';
import { device } from './device';

/** Shows the in-app review prompt, or opens the store where that is unavailable. The outcome is never reported. */
export async function askForReview() {
  try {
    if (await isAvailableAsync()) return await requestReview();
  } catch {} // a phone without store services fails only at this point
  await openAddress(device.os === 'ios' ? config.APPLE_STORE_LINK : config.GOOGLE_PLAY_STORE_LINK).catch(() => {});
}
