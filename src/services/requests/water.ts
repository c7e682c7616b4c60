import { call } from './call';

export type WaterReminderLog = {
  /** "hh:mm A", like `startTime`. */
  endtime: string;
  /** Hours. */
  reminderInterval: number | string;
  /** Reminders go on after the day's goal is met. */
  goalAccomplished: boolean;
  startTime: string;
  uuId?: string;
};

export const waterReminderLogSave = (body: WaterReminderLog) =>
  call('POST', 'waterReminderLog', 'saveWaterReminderLog', { body });
