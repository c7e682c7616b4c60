import type { WaterReminderRow } from '@/services/databases/reminder';

export const GLASS_ML = 250;
export const MOST_GLASSES = 12;
const USUAL_GOAL = 8;

/** One day's water. */
export type Glasses = { drunk: number; goal: number };

/** A day that has no row yet starts anew: each day has a goal of its own. */
export const glassesOf = (row?: Pick<WaterReminderRow, 'watergoal' | 'consumption'>): Glasses => ({
  drunk: Math.max(Number.parseInt(row?.consumption ?? '', 10) || 0, 0),
  goal: row?.watergoal || USUAL_GOAL,
});

export const withOneMore = ({ drunk, goal }: Glasses): Glasses => ({ drunk: Math.min(drunk + 1, goal), goal });

/** A goal below what was drunk counts as just met. */
export const withGoal =
  (goal: number) =>
  ({ drunk }: Glasses): Glasses => ({ drunk: Math.min(drunk, goal), goal });
