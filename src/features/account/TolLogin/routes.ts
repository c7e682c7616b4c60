import { lazy } from 'react';

export const loginRoutes = {
  enterPassword: lazy(() => import('./EnterPassword')),
};
