import { lazy } from '@/base/lazy';

export const tasbihRoutes = {
  TasbihCounterSplashScreen: lazy(() => import('./TasbihCounterSplashScreen')),
  TasbihCounterListView: lazy(() => import('./TasbihCounterListView')),
  TasbihCounterMain: lazy(() => import('./TasbihCounterMain')),
};
