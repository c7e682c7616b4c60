import { lazy } from '../../../base/lazy';

export const supportRoutes = { Support: lazy(() => import('./Support')) };
