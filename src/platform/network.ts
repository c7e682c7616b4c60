import NetInfo from '@react-native-community/netinfo';
import type { Reachability } from './networkTypes';

/** Asks the phone anew; the library's `fetch` repeats its last report. */
export const reachability = (): Promise<Reachability> => NetInfo.refresh();

export const onReachability = (listener: (state: Reachability) => void) => NetInfo.addEventListener(listener);
