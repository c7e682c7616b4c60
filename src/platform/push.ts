import type { RemoteMessage } from '@react-native-firebase/messaging';
import notifee from 'react-native-notify-kit';
import type { PushMessage } from './pushTypes';

/** Returns nothing in a build without the Firebase files, which has no push. */
function connect() {
  try {
    const library = require('@react-native-firebase/messaging') as typeof import('@react-native-firebase/messaging');
    return { ...library, messaging: library.getMessaging() };
  } catch {
    return undefined;
  }
}
const firebase = connect();

export const hasPush = firebase !== undefined;

// Otherwise the local notification library intercepts presses on push messages on iOS.
if (firebase) notifee.setNotificationConfig({ ios: { handleRemoteNotifications: false } }).catch(() => {});

const none = () => {};

const messageOf = ({ notification, data }: RemoteMessage) => ({ notification, data }) as PushMessage;

export const onPush = (listener: (message: PushMessage) => void) =>
  firebase?.onMessage(firebase.messaging, (message) => listener(messageOf(message))) ?? none;

/** A message that the system showed while the app was in the background was pressed. */
export const onPushPressed = (listener: (message: PushMessage) => void) =>
  firebase?.onNotificationOpenedApp(firebase.messaging, (message) => listener(messageOf(message))) ?? none;

export const onBackgroundPush = (handler: (message: PushMessage) => Promise<unknown>) =>
  firebase?.setBackgroundMessageHandler(firebase.messaging, (message) => handler(messageOf(message)));

/** The message whose press started the app. */
export async function launchPush(): Promise<PushMessage | undefined> {
  const message = await firebase?.getInitialNotification(firebase.messaging);
  return message ? messageOf(message) : undefined;
}

/** The push token that the notification service sends this device's messages to. */
export const pushToken = async () => firebase?.getToken(firebase.messaging);
