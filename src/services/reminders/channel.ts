import { createChannel } from '@/platform/localNotifications';

/** Shared by all local reminders. */
export const channelId = 'tolmar-local-push-notification-channel';

export const createReminderChannel = () => createChannel(channelId, 'local Push Notification');
