import { lazy } from '@/base/lazy';

export const homeRoutes = { HomeDashBoard: lazy(() => import('./HomeDashBoard')) };
