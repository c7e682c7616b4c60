import { lazy } from '@/base/lazy';
import { homeRoutes } from '@/features/home/DashBoard/routes';

export const shellRoutes = {
  dashboard: {
    screen: lazy(() => {
      homeRoutes.HomeDashBoard.load().catch(() => {}); // preloads the first tab in parallel
      return import('./home/Dashboard');
    }),
    options: { gestureEnabled: false }, // the login screens are below in the stack, with the typed password
  },
  SwitchProfile: lazy(() => import('./SwitchProfile/SwitchProfile')),
};
