import { type ContextData, trackAction, trackState } from './tracker';

/** Each page, and the one before it. */
const PAGES = {
  home: ['Homepage'],
  policyCheck: ['Account Registration - Policy Check', 'Homepage'],
  mobile: ['Account Registration - enter Mobile Number', 'Account Registration - Policy Check'],
  policy: ['Account Registration - enter Policy Number', 'Account Registration - Policy Check'],
  verify: ['Account Registration - Verify Account', 'Account Registration - mobile Number / Policy Number'],
  password: ['Account Registration - Create Password', 'Account Registration - Verify Account'],
  biometric: ['Account Registration - Biometric prompt', 'Account Registration - Create New Password'],
  success: ['Account Registration - Success Screen', 'Account Registration - Biometric Prompt'],
} satisfies Record<string, [name: string, previous?: string]>;

/** What is reported, on which page, and for a button its name. */
const EVENTS = {
  homepageState: ['Quill: Homepage', 'home'],
  homepageAction: ['Quill: Homepage - Register Button clicked', 'home', 'Register Button'],
  policyCheckState: ['Quill: Registration Start', 'policyCheck'],
  policyNoAction: ['Quill: Policy Check - No', 'policyCheck', 'Policy Check - No'],
  policyYesAction: ['Quill: Policy Check - Yes', 'policyCheck', 'Policy Check - Yes'],
  enterMobileState: ['Quill: Enter Mobile Number', 'mobile'],
  enterMobileAction: ['Quill: Request verificaton Code', 'mobile', 'Request Verification Code'],
  enterPolicyState: ['Quill: Enter Policy Number', 'policy'],
  enterPolicyAction: ['Quill: Request verification Code', 'policy', 'Request Verification Code'],
  verifyAccountState: ['Quill: Verify OTP', 'verify'],
  verifyAccountAction: ['Quill: Verify Account', 'verify', 'Continue'],
  createPasswordState: ['Quill: Create password page', 'password'],
  createPasswordAction: ['Quill: Create Password', 'password', 'Create Password'],
  biometricState: ['Quill: Biometrics', 'biometric'],
  biometricSkipAction: ['Quill: Biometric Skip', 'biometric', 'Skip for Now'],
  biometricEnableAction: ['Quill: Biometric Enable', 'biometric', 'Enable Biometric'],
  biometricSettingAction: ['Biometric:Go to settings', 'biometric', 'Go to Settings'],
  registrationComplete: ['Quill: Registration Complete', 'success'],
} satisfies Record<string, [name: string, page: keyof typeof PAGES, button?: string]>;

export type RegistrationEvent = keyof typeof EVENTS;

type User = { analyticsVisitorID?: string } | null | undefined;

/** Reports a step of the registration. An unknown one is not reported and gives null. */
export function registrationAnalytics(event: string, user?: User, journeySeconds: string | null = null) {
  if (!Object.hasOwn(EVENTS, event)) return null;
  const [name, page, button]: readonly string[] = EVENTS[event as RegistrationEvent];
  const [pageName, previousPage]: readonly string[] = PAGES[page as keyof typeof PAGES];
  const visitor = user?.analyticsVisitorID;
  const contextData: ContextData = {
    'orvanta.user.id': visitor || '',
    'orvanta.user.status': visitor ? 'authenticated' : 'unauthenticated',
    'orvanta.pagename': `Quill: ${pageName}`,
    ...(previousPage && { 'orvanta.content.previouspage': `Quill: ${previousPage}` }),
    ...(event === 'policyCheckState' && { 'orvanta.event.registrationStart': '1' }),
    ...(event === 'registrationComplete' && {
      'orvanta.event.registrationComplete': '1',
      'orvanta.event.registrationJourneyDuration': journeySeconds,
    }),
  };
  if (button) trackAction({ name, contextData: { ...contextData, 'orvanta.content.ctadetail': button } });
  else trackState({ name, contextData });
}
