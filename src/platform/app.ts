import { AppState, BackHandler, Linking } from 'react-native';
import { device } from './device';

/** Tells whether the app came to the front or left it. */
export function onAppActive(listener: (active: boolean) => void) {
  const subscription = AppState.addEventListener('change', (state) => listener(state === 'active'));
  return () => subscription.remove();
}

/** The newest listener is asked first; true keeps the key from doing anything else. */
export function onHardwareBack(listener: () => boolean) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
}

export const closeApp = () => BackHandler.exitApp();

export function onAppLink(listener: (url: string) => void) {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}

export const launchLink = () => Linking.getInitialURL();

/** Dials `tel:` numbers, writes `mailto:` letters and opens pages in the system browser. */
export const openAddress = (url: string): Promise<unknown> => Linking.openURL(url);

export const openAppSettings = () => Linking.openSettings();

/** Where a finger or a face is enrolled; an iPhone lets apps open their own page only. */
export const openBiometricSettings = () =>
  device.os === 'android' ? Linking.sendIntent('android.settings.SECURITY_SETTINGS') : Linking.openSettings();
