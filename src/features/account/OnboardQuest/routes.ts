import { lazy } from '../../../base/lazy';

/** Swiping back would lose the answers, or lead from a first login back into its steps. */
const options = { gestureEnabled: false };

export const onboardQuestRoutes = {
  SplashOnboardQuest: { screen: lazy(() => import('./SplashOnboardQuest')), options },
  OnboardQuest: { screen: lazy(() => import('./OnboardQuest')), options },
  QuestFeedback: { screen: lazy(() => import('./QuestFeedback')), options },
};
