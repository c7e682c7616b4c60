import { config } from '@/config';
import { send } from './call';
import { flag, list, number, oneOf, optional, type Read, record, required, text, textOrNumber } from './readers';

/** Each has a list of its own in the notification centre. */
export const NOTIFICATION_CATEGORIES = ['CAT_MY_INSURANCE', 'CAT_VITALIS', 'CAT_OTHERS'] as const;
export type NotificationCategory = (typeof NOTIFICATION_CATEGORIES)[number];

const notificationType = oneOf(
  'TYPE_MEMBERSHIP_UPGRADE_SUCCESSFUL',
  'TYPE_MEMBERSHIP_UPGRADE_UNSUCCESSFUL',
  'TYPE_NON_POLICY_MEMBERSHIP_UPGRADE_SUCCESSFUL',
  'TYPE_MEMBERSHIP_UPGRADE_INCOMPLETE',
  'TYPE_LEAD_GEN_INCOMPLETE_IMMED',
  'TYPE_LEAD_GEN_INCOMPLETE_24HR',
  'TYPE_LEAD_GEN_INCOMPLETE_31DAYS',
  'TYPE_GENERAL_OFFER',
  'CAT_MY_INSURANCE',
  'TYPE_EVENT_BASED_PUSH_NOTIFICATION',
  'TYPE_USER_SPECIFIC',
);
export type NotificationType = NonNullable<Read<typeof notificationType>>;

const content = {
  title: text,
  /** A backslash and an "n" stand for a paragraph break. */
  body: text,
  effectiveDateTime: textOrNumber,
  readStatus: optional(flag),
  category: oneOf(...NOTIFICATION_CATEGORIES),
  /** Decides what its screen shows. Undefined for a type that this version does not know. */
  notificationType,
  metaData: record({ policyNumber: text, policyName: text, redirectUrl: text }),
};
const item = record({ uuid: optional(text), ...content }, ['uuid', 'title', 'body']);
export type NotificationCenterItem = Read<typeof item>;

const notificationPage = record({
  items: list(item),
  /** `page` counts from 1. */
  pagination: record({ page: number, isLastPage: flag }),
});
export type NotificationPage = Read<typeof notificationPage>;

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
  send('GET', notificationCenter, {
    query: { 'language-code': languageCode, 'profile-uuid': profileUuid, page, size: 10, category },
    read: record({ data: required(notificationPage) }),
  });

export const getUnreadCount = (profileUuid: string) =>
  send('GET', `${notificationCenter}/unread-count`, {
    read: record({ data: record({ unreadCount: number }) }),
    query: { 'profile-uuid': profileUuid, 'api-v': 2 },
  });

export const getNotification = (notificationId: string, languageCode: string) =>
  send('GET', `${notificationCenter}/:notificationId`, {
    path: { notificationId },
    query: { 'language-code': languageCode },
    read: record({ data: required(record({ uuid: text, ...content })) }),
  });

export const markNotificationRead = (notificationId: string, profileUuid: string) =>
  send('PUT', `${notificationCenter}/:notificationId/read`, {
    path: { notificationId },
    query: { 'profile-uuid': profileUuid, 'api-v': 2 },
  });
