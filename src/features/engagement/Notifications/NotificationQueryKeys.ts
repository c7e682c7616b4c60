/** The first part of each cache key, by which push messages reload the lists. A category's list has its code there. */
export const NotificationQueryKeys = {
  all: 'all-notifications',
  unread: 'unread-notifications',
  single: 'single-notification',
} as const;
