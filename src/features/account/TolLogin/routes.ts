import { lazy } from '@/base/lazy';

export const loginRoutes = {
  loginScreen: lazy(() => import('./LoginToYourAccount')),
  enterPassword: lazy(() => import('./EnterPassword')),
  verifyAccount: lazy(() => import('./VerifyAccount')),
  enterNewPassword: lazy(() => import('./EnterNewPassword')),
  enterEmail: lazy(() => import('./EnterEmail')),
  forgotPasswordSuccess: lazy(() => import('./ForgotPasswordSuccess')),
  sentForgotPasswordLink: lazy(() => import('./SentForgotPasswordLink')),
  biometricPrompt: lazy(() => import('./EnableBiometric')),
  biometricOTP: lazy(() => import('./BiometricOTP')),
  otpPreference: lazy(() => import('./OTPPreference')),
  OtpResendPreference: lazy(() => import('./OtpResendPreference')),
  forgotPassword: lazy(() => import('./ForgotPassword')),
  pingStack: lazy(() => import('./PingStack')),
  enterCorporatePolicy: lazy(() => import('./EnterCorporatePolicy')),
  enterDob: lazy(() => import('./EnterDOB')),
};
