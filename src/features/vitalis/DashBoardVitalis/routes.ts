import { lazy } from '@/base/lazy';

export const carePathwayRoutes = { DashBoardVitalis: lazy(() => import('./DashBoardVitalis')) };
