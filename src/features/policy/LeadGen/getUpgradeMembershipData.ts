import type { Translate } from './leadGenRules';

/** `dob` is "DD/MM/YYYY". */
export type UpgradeAnswers = { policy: string; dob: string };

export const getUpgradeMembershipData = (translate: Translate) =>
  [
    { key: 'policy', headerTitle: translate('leadgenform', 'new_policy_title') },
    { key: 'dob', headerTitle: translate('leadgenform', 'dob_title') },
  ] as const;
