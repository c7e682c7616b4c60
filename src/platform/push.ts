import type { RemoteMessage } from '@react-native-firebase/messaging';
import notifee from 'react-native-notify-kit';
import type { PushMessage } from './pushTypes';

/** Nothing in a build without the Firebase files: there is no push then. */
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

// On iPhones the other library takes the presses on push messages otherwise.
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

/** What the notification service sends this device's messages to. */
export const pushToken = async () => firebase?.getToken(firebase.messaging);
