import dayjs from 'dayjs';
import { cancelWhere, mayNotify } from '@/platform/localNotifications';
import type { ReminderTimeRow } from '../databases/reminder';
import { reminderKinds } from './kinds';
import { endReminders, reminderQueue, schedulePlanned } from './schedule';
import { storedWaterPlan, storeWaterPlan } from './waterPlan';

export type WaterReminderRequest = {
  reminder?: boolean;
  /** The first day to remind on. */
  date?: Date | string | number;
  /** "hh:mm A", like the next field. */
  startTime?: string;
  endTime?: string;
  /** Hours. */
  interval?: number | string;
  /** Absent when the user saves. "newEvent" tops up what is scheduled; "deleteEvent" starts over on `date`. */
  type?: 'newEvent' | 'deleteEvent';
};

export const requestOf = (row: ReminderTimeRow): WaterReminderRequest => ({
  reminder: row.reminder !== 0,
  startTime: row.starttime,
  endTime: row.endtime,
  interval: row.interval,
});

/** Call it only from a task in `reminderQueue`. */
export async function applyWaterRequest({
  reminder,
  date,
  startTime = '',
  endTime = '',
  interval,
  type,
}: WaterReminderRequest) {
  if (!reminder) return endReminders(reminderKinds.water);
  const running = type === 'newEvent' ? await storedWaterPlan() : undefined;
  const after = running?.after ?? Math.max(Date.now(), dayjs(date).startOf('day').valueOf() - 1);
  await storeWaterPlan({ startTime, endTime, intervalHours: Number(interval), after });
  if (type !== 'newEvent') await cancelWhere(reminderKinds.water.owns);
  // Only on a save: in the background, Android holds back the permission result until the app is opened.
  if (!type) await mayNotify().catch(() => {});
  await schedulePlanned();
}

/** Sets the water reminders from the given day on. */
export const waterReminderTriggerNotification = (request: WaterReminderRequest) =>
  reminderQueue(() => applyWaterRequest(request));
