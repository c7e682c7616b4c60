import { lazy } from '@/base/lazy';

export const waterReminderRoutes = {
  WaterReminderTracker: lazy(() => import('./WaterReminderTracker')),
  EditWaterReminderTracker: lazy(() => import('./EditWaterReminderTracker')),
  WaterReminderTrackerHistory: lazy(() => import('./WaterReminderTrackerHistory')),
};
