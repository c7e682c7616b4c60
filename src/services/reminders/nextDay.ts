import dayjs from 'dayjs';
import { getUserReminderInfo, type ReminderTimeRow } from '../databases/reminder';
import { type WaterReminderRequest, waterReminderTriggerNotification } from './water';

/** Sets tomorrow's water reminders as they are stored. "deleteEvent" ends today's. */
export const remindTomorrow = (row: ReminderTimeRow, type: WaterReminderRequest['type']) =>
  waterReminderTriggerNotification({
    reminder: row.reminder !== 0,
    date: dayjs().add(1, 'day').toDate(),
    startTime: row.starttime,
    endTime: row.endtime,
    interval: row.interval,
    type,
  });

/** Sets the next day's water reminders when the last one of today was delivered. */
export async function remindNextDay(deliveredId: string) {
  const [, position, count, day] =
    /^triggered:(\d+)toBeTriggered:(\d+)dateTime:(\S+) waterReminder$/.exec(deliveredId) ?? [];
  if (!day || position !== count || day !== dayjs().format('YYYY-MM-DD')) return;
  const [row] = await getUserReminderInfo();
  if (row) await remindTomorrow(row, 'newEvent');
}
