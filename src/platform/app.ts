import { AppState, BackHandler, Linking } from 'react-native';
import { device } from './device';

/** Reports when the app enters or leaves the foreground. */
export function onAppActive(listener: (active: boolean) => void) {
  const subscription = AppState.addEventListener('change', (state) => listener(state === 'active'));
  return () => subscription.remove();
}

/** The newest listener is called first; returning true consumes the hardware back press. */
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

/** Opens `tel:` and `mailto:` links, and web pages in the system browser. */
export const openAddress = (url: string): Promise<unknown> => Linking.openURL(url);

export const openAppSettings = () => Linking.openSettings();

/** Opens the settings for enrolling biometrics; iOS lets an app open only its own settings page. */
export const openBiometricSettings = () =>
  device.os === 'android' ? Linking.sendIntent('android.settings.SECURITY_SETTINGS') : Linking.openSettings();
