import { lazy } from '@/base/lazy';

export const otherResourcesRoutes = { OtherResources: lazy(() => import('./OtherResources')) };
