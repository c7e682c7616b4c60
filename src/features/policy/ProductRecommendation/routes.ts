/*
 * Maps screen names to lazy components whose dynamic imports keep the screens' modules out of this
 * one.
 */
import { lazy } from '@/base/lazy';

export const productRecommendationRoutes = {
  ProductRecommendationJourney: lazy(() => import('./ProductRecommendationJourney')),
  RuleBasedLoader: lazy(() => import('./RuleBasedLoader')),
  AIBasedLoader: lazy(() => import('./AIBasedLoader')),
  FinalAIRecommendations: lazy(() => import('./FinalAIRecommendations')),
};
