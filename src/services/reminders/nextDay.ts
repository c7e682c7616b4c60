import dayjs from 'dayjs';
import { getUserReminderInfo } from '../databases/reminder';
import { waterReminderTriggerNotification } from './water';

/** Sets the next day's water reminders when the last one of today was delivered. */
export async function remindNextDay(deliveredId: string) {
  const [, position, count, day] =
    /^triggered:(\d+)toBeTriggered:(\d+)dateTime:(\S+) waterReminder$/.exec(deliveredId) ?? [];
  if (!day || position !== count || day !== dayjs().format('YYYY-MM-DD')) return;
  const [row] = await getUserReminderInfo();
  if (!row) return;
  await waterReminderTriggerNotification({
    reminder: row.reminder !== 0,
    date: dayjs().add(1, 'day').toDate(),
    startTime: row.starttime,
    endTime: row.endtime,
    interval: row.interval,
    type: 'newEvent',
  });
}
