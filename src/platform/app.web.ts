import { asked, backListeners, linkListeners, stateListeners } from './phone';

const subscribe =
  <Listener>(listeners: Set<Listener>) =>
  (listener: Listener) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  };

export const onAppActive = subscribe(stateListeners);
export const onHardwareBack = subscribe(backListeners);
export const onAppLink = subscribe(linkListeners);

export const launchLink = async (): Promise<string | null> => null;

export const closeApp = () => void asked.push({ what: 'close the app' });

export const openAppSettings = async () => void asked.push({ what: 'open the settings' });

export const openBiometricSettings = async () => void asked.push({ what: 'open the security settings' });

export async function openAddress(url: string): Promise<unknown> {
  asked.push({ what: 'open', url });
  return /^https?:/.test(url) ? window.open(url, '_blank', 'noopener') : undefined;
}
