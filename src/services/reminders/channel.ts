import { createChannel } from '@/platform/localNotifications';

/** Shared by all reminders of the phone itself. */
export const channelId = 'tolmar-local-push-notification-channel';

export const createReminderChannel = () => createChannel(channelId, 'local Push Notification');
