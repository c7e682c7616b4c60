import dayjs from 'dayjs';
import { createQueue } from '@/base/createQueue';
import { emit } from '@/base/events';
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

const note = (what: string) => () => console.log(what);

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

// Each change starts from what the one before it has stored: a day keeps one row, and so does the reminder.
const queue = createQueue();

/** Changes what is stored for the day that it is by now, and begins its row when it has none. */
export const changeToday = (change: (day: Glasses) => Glasses) =>
  queue(async () => {
    const [row] = await getUserWaterIntakeInfo();
    const before = glassesOf(row);
    const { drunk, goal } = change(before);
    const columns = { watergoal: goal, consumption: `${drunk}` };
    if (row) await updateUserWaterIntake(columns);
    else await saveUserWaterIntake([{ ...columns, date: dayjs().format('YYYY-MM-DD') }]);
    if (drunk > before.drunk && drunk === goal) endForToday().catch(note('The water reminders were not moved.'));
  }).finally(() => emit('refreshWaterReminder'));

/** The goal is met by a glass: the next reminder comes tomorrow, unless the user wants them to go on. */
async function endForToday() {
  const reminder = await readReminder();
  if (reminder?.reminderoffonfulfilled !== 0) return;
  const date = dayjs().add(1, 'day').toDate();
  await waterReminderTriggerNotification({ ...requestOf(reminder), date, type: 'deleteEvent' });
}

/** Stores the reminder and schedules it from now on; a reminder that is switched off stays so. */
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
      note('The water reminders were not set.'),
    );
  });

export const removeReminder = (id: number) =>
  queue(async () => {
    await deleteUserReminderInfo(id);
    waterReminderTriggerNotification({ reminder: false }).catch(note('The water reminders were not cancelled.'));
  });
