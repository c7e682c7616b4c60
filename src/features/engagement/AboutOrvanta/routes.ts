import { lazy } from '@/base/lazy';

export const aboutOrvantaRoutes = {
  AboutOrvanta: { screen: lazy(() => import('./AboutOrvanta')), initialParams: { region: 'bd' } },
  AboutOrvantaDetails: lazy(() => import('./AboutOrvantaDetails')),
};
