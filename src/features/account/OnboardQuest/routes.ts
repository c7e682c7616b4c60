import { lazy } from '@/base/lazy';

export const onboardQuestRoutes = {
  SplashOnboardQuest: lazy(() => import('./SplashOnboardQuest')),
  OnboardQuest: lazy(() => import('./OnboardQuest')),
  QuestFeedback: lazy(() => import('./QuestFeedback')),
};
