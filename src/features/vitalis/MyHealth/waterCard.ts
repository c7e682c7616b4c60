import { GLASS_ML, glassesOf } from '@/features/vitalis/WaterReminderTracker/glasses';
import type { HealthInformationItem } from '@/services/requests/homeDashboard';

/** Today's water intake, stored only on the device, as an entry in the results list. */
export type WaterCardItem = {
  name: 'WaterIntakeHistory';
  title: string;
  /** In millilitres, like `waterGoal`. */
  consumption: number;
  waterGoal: number;
  persentage: number;
  url: 'WaterReminderTracker';
};
export type HealthEntry = HealthInformationItem | WaterCardItem;

export const isWaterCard = (entry: HealthEntry): entry is WaterCardItem => entry.name === 'WaterIntakeHistory';

async function glassesToday() {
  try {
    const { createWaterReminderTable, getUserWaterIntakeInfo } = await import('@/services/databases/reminder');
    await createWaterReminderTable(); // the tracker may never have been opened
    const [today] = await getUserWaterIntakeInfo();
    return glassesOf(today);
  } catch {
    return glassesOf();
  }
}

export async function waterCard(): Promise<WaterCardItem> {
  const { drunk, goal } = await glassesToday();
  return {
    name: 'WaterIntakeHistory',
    title: 'Water Reminder & Tracker',
    consumption: drunk * GLASS_ML,
    waterGoal: goal * GLASS_ML,
    persentage: (drunk / goal) * 100,
    url: 'WaterReminderTracker',
  };
}
