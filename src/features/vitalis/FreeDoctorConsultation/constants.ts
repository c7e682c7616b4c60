import type { useLocalization } from '@/state/LocalizationProvider';

/** The tiers as the profile names them, and the headings of the page that offers the higher ones. */
export const CONSTANTS = (translate: ReturnType<typeof useLocalization>['translate']) =>
  ({
    MEMBERSHIPS: { BASIC: 'Basic', STANDARD: 'Standard', PREMIUM: 'Premium' },
    STANDARD_TITLE: translate('membershipplans', 'standard_header'),
    PREMIMUM_TITLE: translate('membershipplans', 'premium_header'),
  }) as const;
