import { lazy } from 'react';

export const accountDeletionRoutes = {
  deletionSuccessScreen: lazy(() => import('./DeletionSuccessScreen')),
  delectEnterPassword: lazy(() => import('./DelectEnterPassword')),
};
