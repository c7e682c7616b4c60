/*
 * Builds the handlers for the settings rows: most open a screen, while the referral row shares a
 * text. The texts are translated when a handler runs, using the translate function given at
 * creation, so a change of language needs a new set.
 */
import { share } from '@/platform/share';
import { open } from '@/state/navigation';
import type { Translate } from './profileFields';
import type { ModuleActions } from './profileTypes';

/** Where the rows of the settings list lead. */
export function moduleActions(translate: Translate, language: string): ModuleActions {
  // Common to both legal documents, which differ only in title and type. The region is fixed; only
  // the language varies.
  const document = { region: 'bd', language };
  return {
    onManageFamilyMembers: () => open('manageFamilyMembersListing'),
    onReferAFriend: () =>
      void share({
        title: translate('profile', 'mycircle_referafriendtitle'),
        message: translate('profile', 'mycircle_referafriendbody'),
      }).catch(() => {}), // the failure is visible to the user
    onReferredBy: () => open('ReferredBy'),
    onPreferences: () => open('Preferences'),
    onAccountSettings: () => open('AccountSettings'),
    termsAndConditionsHandler: () =>
      open('TermsAndPrivacy', {
        ...document,
        title: translate('profile', 'label_termsnconditions'),
        type: 'termsAndConditions',
      }),
    privacyStatementHandler: () =>
      open('TermsAndPrivacy', {
        ...document,
        title: translate('profile', 'label_privacy_policy'),
        type: 'privacyPolicy',
      }),
  };
}
