import { isAvailableAsync, requestReview } from 'expo-store-review';
import { config } from '@/config';
import { openAddress } from './app';
import { device } from './device';

/** Asks for a rating of the app over the open page, or in the store where the phone cannot. Nobody hears how it ends. */
export async function askForReview() {
  try {
    if (await isAvailableAsync()) return await requestReview();
  } catch {} // a phone without the store's services says only now that it cannot
  await openAddress(device.os === 'ios' ? config.APPLE_STORE_LINK : config.GOOGLE_PLAY_STORE_LINK).catch(() => {});
}
