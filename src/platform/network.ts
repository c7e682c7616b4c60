import NetInfo from '@react-native-community/netinfo';
import type { Reachability } from './networkTypes';

export const reachability = (): Promise<Reachability> => NetInfo.fetch();

export const onReachability = (listener: (state: Reachability) => void) => NetInfo.addEventListener(listener);
