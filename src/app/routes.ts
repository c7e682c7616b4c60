import { lazy } from '@/base/lazy';
import { homeRoutes } from '@/features/home/DashBoard/routes';

export const shellRoutes = {
  dashboard: {
    screen: lazy(() => {
      homeRoutes.HomeDashBoard.load().catch(() => {}); // its first tab, fetched beside it
      return import('./home/Dashboard');
    }),
    options: { gestureEnabled: false }, // the steps of the login lie below, with the typed password
  },
  SwitchProfile: lazy(() => import('./SwitchProfile/SwitchProfile')),
};
