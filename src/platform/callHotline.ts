import { config } from '@/config';
import { openAddress } from './app';
import { device } from './device';

const dial = (scheme: string, number: string) =>
  void openAddress(`${scheme}:${number}`.replaceAll(' ', '')).catch(() => {}); // a tablet cannot call

/** Opens the phone's dialler. */
export const call = (number: string) => dial('tel', number);

export const callHotline = () => call(config.HOTLINE);

/** iOS asks for confirmation and returns to the app after the call. */
export const promptCall = (number: string) => dial(device.os === 'ios' ? 'telprompt' : 'tel', number);

export const promptHotline = () => promptCall(config.HOTLINE);
