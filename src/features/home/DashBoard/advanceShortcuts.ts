/*
 * Builds ready-made shortcuts in code, in the same resolved form that the tiles use, so they need
 * no pass through getRes.
 */
import type { ResolvedShortcut } from '@/features/shared/EntryRules/getRes';
import { dashboardIcons } from '@/features/shared/Shortcuts/dashboardIcons';
import type { useLocalization } from '@/state/LocalizationProvider';

export type Translate = ReturnType<typeof useLocalization>['translate'];

/**
 * `image` is a key of dashboardIcons, not a picture. The title serves both languages, so a caller
 * who wants it translated passes the translated text, as the 'aboutUs' entry does.
 */
export const shortcutTo = (
  title: string,
  image: string,
  navigate: ResolvedShortcut['navigate'],
  params?: object,
): ResolvedShortcut => ({ title, titleInBd: title, image: dashboardIcons[image], isNew: false, navigate, params });

/** Login shortcuts for testers. No screen shows them now. */
export const TolmarAdvanceShortcuts = (translate: Translate) => [
  shortcutTo('Switch Profile', 'CustomerOnboardingNotification', 'SwitchProfile'),
  shortcutTo(translate('prelogin', 'aboutUs'), 'OrvantaLogo', 'AboutOrvanta'),
  shortcutTo('Registration', 'CreateAccountNotification', 'registrationPolicyCheck'),
  shortcutTo('Biometrics', 'Protection', 'biometricPrompt'),
  shortcutTo('Login', 'MyPolicy', 'loginScreen'),
  shortcutTo('Identity Provider', 'Protection', 'pingStack'),
];
