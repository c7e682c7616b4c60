import dayjs from 'dayjs';
import { type Database, database } from '@/platform/database';
import { failWith, table } from './table';

export type WaterReminderRow = {
  id: number;
  /** Glasses. */
  watergoal: number;
  /** Glasses drunk that day. */
  consumption: string;
  /** "YYYY-MM-DD" */
  date: string;
};
export type ReminderTimeRow = {
  id: number;
  /** 1 or 0, like the next field. */
  reminder: number;
  /** Whether reminders continue after the day's goal is met. */
  reminderoffonfulfilled: number;
  /** "hh:mm A" */
  starttime: string;
  endtime: string;
  /** Hours. */
  interval: string;
};
type Flag = boolean | number;
type WaterIntake = Omit<WaterReminderRow, 'id' | 'watergoal'> & { watergoal: number | string };
type ReminderTime = Omit<ReminderTimeRow, 'id' | 'reminder' | 'reminderoffonfulfilled'> & {
  reminder: Flag;
  reminderoffonfulfilled: Flag;
};

const db = database('reminder.db');
const intake = table<WaterReminderRow>(db, 'waterreminder', {
  watergoal: 'INTEGER NOT NULL',
  consumption: 'TEXT NOT NULL',
  date: 'TEXT NOT NULL',
});
const times = table<ReminderTimeRow>(db, 'remindertime', {
  reminder: 'BOOLEAN',
  reminderoffonfulfilled: 'BOOLEAN',
  starttime: 'TEXT NOT NULL',
  endtime: 'TEXT NOT NULL',
  interval: 'TEXT NOT NULL',
});
const day = (daysAgo = 0) => dayjs().subtract(daysAgo, 'day').format('YYYY-MM-DD');

export const getDBConnection = () => db.opened().then(() => db);

export const createWaterReminderTable = () => intake.create();

export const createReminderTimeTable = () => times.create();

/** Today's rows. */
export const getUserWaterIntakeInfo = () =>
  intake.read('date = ?', day()).catch(failWith('Failed to get waterInfotake !!!'));

/** The eight days before today. */
export const getUserWaterIntakeInfoHistory = () =>
  intake.read('date >= ? AND date < ?', day(8), day()).catch(failWith('Failed to get waterInfotake !!!'));

export const getUserReminderInfo = () => times.read().catch(failWith('Failed to get reminder Info !!!'));

export const saveUserWaterIntake = (rows: WaterIntake[]) => intake.insert(...rows);

export const saveUserReminderInfo = (rows: ReminderTime[]) => times.insert(...rows);

/** Changes today's rows. */
export const updateUserWaterIntake = (changes: Partial<WaterIntake>) => intake.updateWhere(changes, 'date = ?', day());

export const updateUserReminderInfo = (changes: Partial<ReminderTime> & { id?: number }, id?: number) =>
  times.update(changes, id);

export const deleteUserWaterIntakeInfo = (id?: number) => intake.remove(id);

export const deleteUserReminderInfo = (id?: number) => times.remove(id);

export const deleteWaterReminderTable = (on: Database) => on.run('DROP TABLE waterreminder');
