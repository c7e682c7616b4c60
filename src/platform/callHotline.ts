import { config } from '../config';
import { openAddress } from './app';

/** Opens the phone's dialler with the number of the customer support. */
export const callHotline = () => void openAddress(`tel:${config.HOTLINE}`).catch(() => {}); // a tablet cannot call
