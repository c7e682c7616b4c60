/*
 * Renders the upgrade splash with a fixed pair of test ids, which win over any in `props`.
 */
import { UpgradeMembershipSplashScreen, type UpgradeSplashProps } from './UpgradeMembershipSplashScreen';

const testIDs = ['mus-primary-reverse', 'mus-secondary-reverse'] as const;

export const MembershipUpgradeSplash = (props: UpgradeSplashProps) => (
  <UpgradeMembershipSplashScreen {...props} testIDs={testIDs} />
);
