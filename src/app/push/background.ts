import { onBackground } from '../../platform/localNotifications';
import type { NotificationEvent } from '../../platform/notificationTypes';
import { onBackgroundPush } from '../../platform/push';

/** The last water reminder of a day sets those of the next. */
export async function keepReminding({ type, id }: NotificationEvent) {
  if (type !== 'delivered' || !id.endsWith('waterReminder')) return;
  try {
    const { remindNextDay } = await import('../../services/reminders/nextDay');
    await remindNextDay(id);
  } catch {
    console.log('The next water reminders were not set.');
  }
}

/** Called when the app's code is loaded: the phone also loads it without a screen, to hand these over. */
export function listenInBackground() {
  onBackgroundPush(async () => {}); // the system shows such a message by itself
  onBackground(keepReminding);
}
