import type { useLocalization } from '@/state/LocalizationProvider';

/** The profile's tier names, and the headings of the upgrade screen. */
export const CONSTANTS = (translate: ReturnType<typeof useLocalization>['translate']) =>
  ({
    MEMBERSHIPS: { BASIC: 'Basic', STANDARD: 'Standard', PREMIUM: 'Premium' },
    STANDARD_TITLE: translate('membershipplans', 'standard_header'),
    PREMIMUM_TITLE: translate('membershipplans', 'premium_header'),
  }) as const;
