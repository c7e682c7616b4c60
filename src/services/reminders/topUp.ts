import { createReminderTimeTable, getUserReminderInfo } from '../databases/reminder';
import { reminderQueue, schedulePlanned } from './schedule';
import { applyWaterRequest, requestOf } from './water';

/** Schedules further reminders to replace those that have passed. The water reminders follow their stored row. */
export const topUpReminders = () =>
  reminderQueue(async () => {
    const rows = await createReminderTimeTable()
      .then(getUserReminderInfo)
      .catch(() => undefined);
    if (!rows) return schedulePlanned(); // the sehri alarm does not depend on the database
    const [row] = rows;
    await applyWaterRequest({ ...(row && requestOf(row)), type: 'newEvent' });
  });
