import { open } from '@/state/navigation';
import { FeedbackSplashScreen } from '@/ui/pages/FeedbackSplashScreen/FeedbackSplashScreen';

/** `button` replaces the label after a password change that was not a recovery. */
export default function ForgotPasswordSuccess({ button = 'Back To Login' }: { button?: string }) {
  return (
    <FeedbackSplashScreen
      iconImage={require('@/features/account/TolLogin/pictures/success.svg')}
      headingText="Your account password has been successfully updated!"
      descriptionText="Please log in with your new password"
      primaryBtnText={button}
      onPressPrimary={() => open('Home')}
    />
  );
}
