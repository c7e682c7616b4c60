/** The first part of each query key, which push messages use to invalidate the lists. A category's list uses its code. */
export const NotificationQueryKeys = {
  all: 'all-notifications',
  unread: 'unread-notifications',
  single: 'single-notification',
} as const;
