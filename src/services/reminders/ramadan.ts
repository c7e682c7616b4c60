import { maySetExactAlarms, openAlarmSettings } from '@/platform/localNotifications';
import { reminderKinds } from './kinds';
import { storeRamadanPlan } from './ramadanPlan';
import { endReminders, reminderQueue, schedulePlanned } from './schedule';

/** Schedules reminders for the coming sehri and iftar times (epoch milliseconds), replacing all earlier ones. */
export const onCreateTriggerNotification = (isOn: boolean, sehriTimes: number[], iftarTimes: number[]) =>
  reminderQueue(async () => {
    if (!isOn) return endReminders(reminderKinds.ramadan);
    if (!(await maySetExactAlarms())) await openAlarmSettings();
    // The timetable could not be loaded, so the pending reminders are kept.
    if (!sehriTimes.length || !iftarTimes.length) return;
    await storeRamadanPlan({ sehriTimes, iftarTimes });
    await schedulePlanned();
  });
