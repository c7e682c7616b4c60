/*
 * Pairs each Ramadan route name with a function that imports its page.
 */
import { lazy } from '@/base/lazy';

export const ramadanRoutes = {
  sehriiftarScreen: lazy(() => import('./SehriIftarPage')),
  tasbihScreen: lazy(() => import('./TasbihPage')),
  ViewingPrayerTiming: lazy(() => import('./ViewingPrayerTime')),
};
