import type { Reachability } from './networkTypes';
import { networkListeners, simulated } from './phone';

const state = (): Reachability => ({ isConnected: simulated.online, isInternetReachable: simulated.online });

export const reachability = async () => state();

export function onReachability(listener: (state: Reachability) => void) {
  const tell = () => listener(state());
  networkListeners.add(tell);
  tell();
  return () => void networkListeners.delete(tell);
}
