import type { WaterReminderRow } from '@/services/databases/reminder';

export const GLASS_ML = 250;
export const MOST_GLASSES = 12;
const USUAL_GOAL = 8;

/** One day's water intake, in glasses. */
export type Glasses = { drunk: number; goal: number };

/** A day without a row starts from the defaults: each day has its own goal. */
export const glassesOf = (row?: Pick<WaterReminderRow, 'watergoal' | 'consumption'>): Glasses => ({
  drunk: Math.max(Number.parseInt(row?.consumption ?? '', 10) || 0, 0),
  goal: row?.watergoal || USUAL_GOAL,
});

export const withOneMore = ({ drunk, goal }: Glasses): Glasses => ({ drunk: Math.min(drunk + 1, goal), goal });

/** Lowering the goal below the glasses drunk caps them at the new goal. */
export const withGoal =
  (goal: number) =>
  ({ drunk }: Glasses): Glasses => ({ drunk: Math.min(drunk, goal), goal });
