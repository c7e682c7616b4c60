import { createQueue } from '@/base/createQueue';
import { logs } from '@/base/log';
import { keyValueStore } from '@/platform/keyValueStore';
import { cancelWhere, MOST_PENDING, pendingTimes, schedule } from '@/platform/localNotifications';
import type { LocalNotification } from '@/platform/notificationTypes';
import { createReminderChannel } from './channel';
import { reminderKinds } from './kinds';
import { plannedRamadanReminders } from './ramadanPlan';
import { plannedWaterReminders } from './waterPlan';

const { ramadan, water } = reminderKinds;

/** Android may deliver a reminder this late; until then it is not cancelled for having passed. */
const LATE_MS = 3_600_000;

/** One queue for both kinds, because they share the OS limit on pending notifications. */
export const reminderQueue = createQueue();

/** What this process has scheduled. A force stop on Android ends the alarms, but they stay listed as pending. */
const scheduledHere = new Set<string>();

const soonestFirst = (one: LocalNotification, other: LocalNotification) => one.at - other.at;

/** Each kind is guaranteed half the limit, so that hourly water reminders cannot crowd out the sehri alarm, or the reverse. */
function share(room: number, fasting: LocalNotification[], drinking: LocalNotification[]) {
  const chosen = fasting.slice(0, room - Math.min(drinking.length, Math.floor(room / 2)));
  return [...chosen, ...drinking.slice(0, room - chosen.length)].sort(soonestFirst);
}

/** Schedules the soonest reminders of the stored plans. Later runs change only what differs. It never prompts the user. */
export async function schedulePlanned() {
  const [fasting, drinking, pending] = await Promise.all([
    plannedRamadanReminders(),
    plannedWaterReminders(),
    pendingTimes(),
  ]);
  const now = Date.now();
  // A kind whose plan is missing from storage keeps its pending reminders.
  const replaceable = [...pending].filter(
    ([id, at]) => ((fasting && ramadan.owns(id)) || (drinking && water.owns(id))) && (at > now || at < now - LATE_MS),
  );
  const room = Math.max(0, MOST_PENDING - (pending.size - replaceable.length));
  const ahead = (reminders: LocalNotification[] = []) => reminders.filter(({ at }) => at > now).sort(soonestFirst);
  const wanted = share(room, ahead(fasting), ahead(drinking));

  const unwanted = new Set(replaceable.map(([id]) => id));
  for (const { id } of wanted) unwanted.delete(id);
  if (unwanted.size) await cancelWhere((id) => unwanted.has(id));

  // The time is compared too: in another time zone, a water reminder has the same id.
  const missing = wanted.filter(({ id, at }) => !scheduledHere.has(id) || pending.get(id) !== at);
  if (missing.length) await createReminderChannel();
  for (const reminder of missing) {
    const isAlarm = ramadan.owns(reminder.id);
    await schedule(reminder, { exact: isAlarm, insistent: isAlarm }).then(
      () => scheduledHere.add(reminder.id),
      logs('A reminder was not scheduled.'),
    );
  }
}

/** Switches a kind off, and gives its share of the limit to the other. */
export async function endReminders({ planKey, owns }: typeof water | typeof ramadan) {
  await keyValueStore.remove(planKey);
  await cancelWhere(owns);
  await schedulePlanned();
}
