import { lazy } from 'react';

export const aboutOrvantaRoutes = {
  AboutOrvanta: { screen: lazy(() => import('./AboutOrvanta')), initialParams: { region: 'bd' } },
  AboutOrvantaDetails: lazy(() => import('./AboutOrvantaDetails')),
};
