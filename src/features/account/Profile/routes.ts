/*
 * Maps screen names to lazily loaded modules; each import sits in a function and starts only when
 * that is called.
 */
import { lazy } from '@/base/lazy';

export const profileRoutes = {
  Profile: lazy(() => import('./ProfileWrapper')),
  ReferredBy: lazy(() => import('./ReferredBy')),
  AccountSettings: lazy(() => import('./AccountSettings')),
  DelectQuestionPrompt: lazy(() => import('./DelectAccountQuestionPrompt')),
  DelectAccountPrompt: lazy(() => import('./DelectMyAccountPrompt')),
};
