import { maySetExactAlarms, openAlarmSettings } from '@/platform/localNotifications';
import { reminderKinds } from './kinds';
import { storeRamadanPlan } from './ramadanPlan';
import { endReminders, reminderQueue, schedulePlanned } from './schedule';

/** Sets the reminders of the coming sehri and iftar times (epoch milliseconds) in the place of all earlier ones. */
export const onCreateTriggerNotification = (isOn: boolean, sehriTimes: number[], iftarTimes: number[]) =>
  reminderQueue(async () => {
    if (!isOn) return endReminders(reminderKinds.ramadan);
    if (!(await maySetExactAlarms())) await openAlarmSettings();
    // The timetable could not be loaded: the pending reminders are the best there is.
    if (!sehriTimes.length || !iftarTimes.length) return;
    await storeRamadanPlan({ sehriTimes, iftarTimes });
    await schedulePlanned();
  });
