import NetInfo from '@react-native-community/netinfo';
import type { Reachability } from './networkTypes';

/** Checks the connection again; the library's `fetch` returns its cached state. */
export const reachability = (): Promise<Reachability> => NetInfo.refresh();

export const onReachability = (listener: (state: Reachability) => void) => NetInfo.addEventListener(listener);
