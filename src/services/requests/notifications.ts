import { config } from '../../config';
import { send } from './call';

/** Each has a list of its own in the notification centre. */
export type NotificationCategory = 'CAT_MY_INSURANCE' | 'CAT_VITALIS' | 'CAT_OTHERS';
export type NotificationCenterItem = {
  uuid: string;
  title?: string;
  /** A backslash and an "n" stand for a paragraph break. */
  body?: string;
  effectiveDateTime?: string;
  readStatus?: boolean;
  category?: NotificationCategory;
  /** Says what its page shows. */
  notificationType?: string;
  metaData?: { policyNumber?: string | null; policyName?: string | null; redirectUrl?: string | null } | null;
};
export type NotificationPage = {
  items: NotificationCenterItem[];
  /** `page` counts from 1. */
  pagination?: { page: number; isLastPage: boolean };
};

const notificationService = `${config.API_URL}/notification/v1`;
const notificationCenter = `${notificationService}/notification-center`;

/** `deviceId` is the token that push messages for this device are sent to. */
export const registerDevice = (profileUuid: string, deviceId: string) =>
  send('POST', `${notificationService}/register-device`, { body: { profileUuid, deviceId } });

/** Asks for the push messages that follow an event. */
export const eventBasedPushNotifi = (
  profileUuid: string,
  deviceType: 'android' | 'ios',
  eventType: 'Login' | 'BMI' | 'Cardiac',
) => send('POST', `${notificationService}/notification-queue/event`, { body: { profileUuid, deviceType, eventType } });

/** Asks for reminders of a form that was left half-way. */
export const scheduleReminder = (
  profileUuid: string,
  notificationType: 'TYPE_LEAD_GEN_INCOMPLETE_IMMED' | 'TYPE_MEMBERSHIP_UPGRADE_INCOMPLETE',
) =>
  send('POST', `${notificationService}/notification-schedule`, {
    query: { 'profile-uuid': profileUuid },
    body: { notificationType },
  });

export const getNotificationPage = (
  languageCode: string,
  profileUuid: string,
  page: number,
  category?: NotificationCategory,
) =>
  send<{ data: NotificationPage }>('GET', notificationCenter, {
    query: { 'language-code': languageCode, 'profile-uuid': profileUuid, page, size: 10, category },
  });

export const getUnreadCount = (profileUuid: string) =>
  send<{ data: { unreadCount: number } }>('GET', `${notificationCenter}/unread-count`, {
    query: { 'profile-uuid': profileUuid, 'api-v': 2 },
  });

export const getNotification = (notificationId: string, languageCode: string) =>
  send<{ data: NotificationCenterItem }>('GET', `${notificationCenter}/:notificationId`, {
    path: { notificationId },
    query: { 'language-code': languageCode },
  });

export const markNotificationRead = (notificationId: string, profileUuid: string) =>
  send('PUT', `${notificationCenter}/:notificationId/read`, {
    path: { notificationId },
    query: { 'profile-uuid': profileUuid, 'api-v': 2 },
  });
