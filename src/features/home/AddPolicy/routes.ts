import { lazy } from '@/base/lazy';

export const addPolicyRoutes = {
  AddPolicy: lazy(() => import('./AddPolicy')),
  AddPolicyFinalScreen: lazy(() => import('./AddPolicyFinalScreen')),
};
