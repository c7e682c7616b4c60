import { createQueue } from '@/base/createQueue';
import { logs } from '@/base/log';
import { onUserChange } from '@/base/userChange';
import { keyValueStore } from '@/platform/keyValueStore';
import { createChannel, mayNotify } from '@/platform/localNotifications';
import { pushToken } from '@/platform/push';
import { registerDevice } from '@/services/requests/notifications';

let alone = createQueue();
// A request of the previous user never settles, and would block the queue.
onUserChange(() => {
  alone = createQueue();
});

async function register(uuid: string) {
  const registered = JSON.stringify(uuid);
  const [answer, owner] = await Promise.all([
    keyValueStore.get('isPushNotificationAllowed'),
    keyValueStore.get('pushNotificationProfile'),
  ]);
  if (answer !== null && owner === registered) return;
  if (!(await mayNotify())) return keyValueStore.set('isPushNotificationAllowed', 'false');

  const token = await pushToken();
  if (!token) return; // a build without push
  await registerDevice(uuid, token);
  await createChannel('tolmar-push-notification-channel', 'Tolmar Push Notification Channel');
  await keyValueStore.set('isPushNotificationAllowed', 'true');
  await keyValueStore.set('pushNotificationProfile', registered);
}

/** Registers this phone for push, once per user. Until that succeeds, every call tries again. */
export const requestPushNotificationPermission = (uuid: string) =>
  alone(() => register(uuid)).catch(logs('This phone is not registered for push messages.'));
