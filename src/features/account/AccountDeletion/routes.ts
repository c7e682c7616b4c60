/*
 * Maps the route names of account deletion to screens that are imported lazily.
 */
import { lazy } from '@/base/lazy';

export const accountDeletionRoutes = {
  deletionSuccessScreen: lazy(() => import('./DeletionSuccessScreen')),
  delectEnterPassword: lazy(() => import('./DelectEnterPassword')),
};
