import dayjs from 'dayjs';
import { createQueue } from '@/base/createQueue';
import { emit } from '@/base/events';
import { logs } from '@/base/log';
import {
  createReminderTimeTable,
  createWaterReminderTable,
  deleteUserReminderInfo,
  getUserReminderInfo,
  getUserWaterIntakeInfo,
  saveUserReminderInfo,
  saveUserWaterIntake,
  updateUserReminderInfo,
  updateUserWaterIntake,
} from '@/services/databases/reminder';
import { requestOf, waterReminderTriggerNotification } from '@/services/reminders/water';
import { type Glasses, glassesOf } from './glasses';
import type { ReminderForm } from './reminderForm';

export async function readToday() {
  await createWaterReminderTable();
  const [row] = await getUserWaterIntakeInfo();
  return glassesOf(row);
}

export async function readReminder() {
  await createReminderTimeTable();
  const [row] = await getUserReminderInfo();
  return row ?? null;
}

// Writes are serialised, so that each day, and the reminder, keep a single row.
const queue = createQueue();

/** Updates the current day's row, and creates it if there is none. */
export const changeToday = (change: (day: Glasses) => Glasses) =>
  queue(async () => {
    const [row] = await getUserWaterIntakeInfo();
    const before = glassesOf(row);
    const { drunk, goal } = change(before);
    const columns = { watergoal: goal, consumption: `${drunk}` };
    if (row) await updateUserWaterIntake(columns);
    else await saveUserWaterIntake([{ ...columns, date: dayjs().format('YYYY-MM-DD') }]);
    if (drunk > before.drunk && drunk === goal) endForToday().catch(logs('The water reminders were not moved.'));
  }).finally(() => emit('refreshWaterReminder'));

/** Once the goal is met, the next reminder comes tomorrow, unless the user chose to keep them going. */
async function endForToday() {
  const reminder = await readReminder();
  if (reminder?.reminderoffonfulfilled !== 0) return;
  const date = dayjs().add(1, 'day').toDate();
  await waterReminderTriggerNotification({ ...requestOf(reminder), date, type: 'deleteEvent' });
}

/** Stores the reminder and schedules it from now on; a disabled reminder stays disabled. */
export const saveReminder = ({ interval, startTime, endTime, goesOn }: Required<ReminderForm>) =>
  queue(async () => {
    const columns = {
      reminderoffonfulfilled: goesOn,
      starttime: startTime,
      endtime: endTime,
      interval: `${interval}`,
    };
    const row = await readReminder();
    const reminder = row?.reminder !== 0;
    if (row) await updateUserReminderInfo(columns, row.id);
    else await saveUserReminderInfo([{ ...columns, reminder }]);
    waterReminderTriggerNotification({ reminder, date: new Date(), startTime, endTime, interval }).catch(
      logs('The water reminders were not set.'),
    );
  });

export const removeReminder = (id: number) =>
  queue(async () => {
    await deleteUserReminderInfo(id);
    waterReminderTriggerNotification({ reminder: false }).catch(logs('The water reminders were not cancelled.'));
  });
