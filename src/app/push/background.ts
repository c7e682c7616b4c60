import { log } from '@/base/log';
import { keyValueStore } from '@/platform/keyValueStore';
import { onBackground, pendingTimes } from '@/platform/localNotifications';
import type { NotificationEvent } from '@/platform/notificationTypes';
import { onBackgroundPush } from '@/platform/push';
import { isReminder, reminderKinds } from '@/services/reminders/kinds';

/** Scheduled notifications count too: key-value storage can be cleared while the water reminder's database row stays. */
async function hasReminders() {
  const plans = await Promise.all(Object.values(reminderKinds).map(({ planKey }) => keyValueStore.get(planKey)));
  return plans.some(Boolean) || [...(await pendingTimes()).keys()].some(isReminder);
}

/** Tops up the pending reminders. A phone without any loads neither the schedulers nor the database. */
export async function keepReminding() {
  try {
    if (!(await hasReminders())) return;
    const { topUpReminders } = await import('@/services/reminders/topUp');
    await topUpReminders();
  } catch {
    log('The reminders were not topped up.');
  }
}

/** Android reports every delivery; iOS only those in the foreground. */
export async function topUpOnDelivery({ type, id }: NotificationEvent) {
  if (type === 'delivered' && isReminder(id)) await keepReminding();
}

/** Called when the bundle loads, because the OS also runs it headless to deliver these events. */
export function listenInBackground() {
  onBackgroundPush(async () => {}); // the system shows such a message by itself
  onBackground(topUpOnDelivery);
}
