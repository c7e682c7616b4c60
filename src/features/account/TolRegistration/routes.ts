import { lazy } from '@/base/lazy';

export const registrationRoutes = {
  registrationPolicyCheck: lazy(() => import('./PolicyCheck')),
  registrationEnterMobileNumber: lazy(() => import('./RegEnterMobileNumber')),
  registrationOTP: lazy(() => import('./RegOTPScreen')),
  registrationAccountPrompt: lazy(() => import('./RegAccountPrompt')),
  registrationEnterEmail: lazy(() => import('./RegEnterEmail')),
  registrationCreatePassword: lazy(() => import('./RegCreatePassword')),
  registrationEnterUsername: lazy(() => import('./RegEnterUsername')),
  registrationEnterGivenName: lazy(() => import('./RegEnterGivenName')),
  registrationSuccess: lazy(() => import('./RegistrationSuccessScreen')),
  registrationPersonalPolicy: lazy(() => import('./RegPersonalPolicy')),
  registrationCompanyPolicy: lazy(() => import('./EnterCompanyPolicy')),
};
