import { lazy } from '@/base/lazy';

/** For a host of the second edition, which adds its own home and "Profile". This app's root does not register them. */
export const secondEditionRoutes = {
  ChangePassword: lazy(() => import('./ChangePassword')),
  EnterNewPassword: lazy(() => import('./EnterNewPassword')),
  ChangePasswordSuccess: lazy(() => import('./ChangePasswordSuccess')),
  ForgotPasswordSuccess: lazy(() => import('./ForgotPasswordSuccess')),
  RegistrationSuccess: lazy(() => import('./RegistrationSuccess')),
  UpdateMobileNumberSuccess: lazy(() => import('./UpdateMobileNumberSuccess')),
};
