import { config } from '../../config';
import { send } from './call';

const notificationService = `${config.API_URL}/notification/v1`;

/** `deviceId` is the token that push messages for this device are sent to. */
export const registerDevice = (profileUuid: string, deviceId: string) =>
  send('POST', `${notificationService}/register-device`, { body: { profileUuid, deviceId } });

/** Asks for the push messages that follow an event. */
export const eventBasedPushNotifi = (
  profileUuid: string,
  deviceType: 'android' | 'ios',
  eventType: 'Login' | 'BMI' | 'Cardiac',
) => send('POST', `${notificationService}/notification-queue/event`, { body: { profileUuid, deviceType, eventType } });
