/*
 * Confirms an upgrade request with fixed translated texts; closing returns to Home, the main
 * button to the dashboard.
 */
import { useLocalization } from '@/state/LocalizationProvider';
import { returnTo } from '@/state/navigation';
import { CustomFeedBackLeadGen } from './components/CustomFeedBackLeadGen';

export default function UpgradeMembershipFeedback() {
  const { translate } = useLocalization();
  // Without an altDescription, the text is a single paragraph.
  return (
    <CustomFeedBackLeadGen
      title={translate('leadgenform', 'feedback_screen_title')}
      description={translate('leadgenform', 'feedback_screen_description')}
      centerImg={require('./pictures/tryOther.svg')}
      onPressClose={() => returnTo('Home')}
      onPressButton={() => returnTo('dashboard')}
    />
  );
}
