import { lazy } from '@/base/lazy';

export const appIntroRoutes = {
  AppLaunch: lazy(() => import('./AppLaunchScreen')),
  SelectLanguage: lazy(() => import('./SelectLanguage')),
  IntroSlider: lazy(() => import('./IntroductionSlider')),
};
