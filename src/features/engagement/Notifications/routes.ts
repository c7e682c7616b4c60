/*
 * Maps route names to screens, each loaded through its own dynamic import.
 */
import { lazy } from '@/base/lazy';

export const notificationRoutes = {
  Notifications: lazy(() => import('./Notifications')),
  NotificationDetails: lazy(() => import('./NotificationDetails')),
  GeneralOffer: lazy(() => import('./GeneralOffer')),
};
