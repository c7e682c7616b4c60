import { lazy } from 'react';

export const loginRoutes = {
  enterPassword: lazy(() => import('./EnterPassword')),
  verifyAccount: lazy(() => import('./VerifyAccount')),
  biometricOTP: lazy(() => import('./BiometricOTP')),
  otpPreference: lazy(() => import('./OTPPreference')),
  OtpResendPreference: lazy(() => import('./OtpResendPreference')),
};
