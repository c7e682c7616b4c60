import { config } from '../config';
import { openAddress } from './app';
import { device } from './device';

/** Opens the phone's dialler with the number of the customer support. */
const dial = (scheme: string) => () => void openAddress(`${scheme}:${config.HOTLINE}`).catch(() => {}); // a tablet cannot call

export const callHotline = dial('tel');

/** An iPhone asks first and comes back to the app after the call. */
export const promptHotline = dial(device.os === 'ios' ? 'telprompt' : 'tel');
