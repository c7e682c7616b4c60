import { lazy } from '../base/lazy';
import { homeRoutes } from '../features/home/DashBoard/routes';

export const shellRoutes = {
  dashboard: lazy(() => {
    homeRoutes.HomeDashBoard.load().catch(() => {}); // its first tab, fetched beside it
    return import('./home/Dashboard');
  }),
  SwitchProfile: lazy(() => import('./SwitchProfile/SwitchProfile')),
};
