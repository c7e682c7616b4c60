/*
 * Confirms that a deletion request was received, not that the account is already gone: the text
 * allows up to 72 hours. The one button reports the click, then resets to the login screen and
 * asks it for the logged-out notification.
 */
import { useAnalytics } from '@/state/AnalyticsProvider';
import { resetTo } from '@/state/navigation';
import { FeedbackSplashScreen } from '@/ui/pages/FeedbackSplashScreen/FeedbackSplashScreen';

export default function DeletionSuccessScreen() {
  const { linkClick } = useAnalytics();
  return (
    <FeedbackSplashScreen
      iconImage={require('./pictures/success.svg')}
      headingText="Your account deletion request has been received"
      descriptionText="Your request may take up to 72 hours to be processed and take effect. Nevertheless, we always welcome you back!"
      primaryBtnText="Done"
      onPressPrimary={() => {
        void linkClick('Account Deleted Successfully');
        resetTo('loginScreen', { showLoggedOutNotification: true });
      }}
    />
  );
}
