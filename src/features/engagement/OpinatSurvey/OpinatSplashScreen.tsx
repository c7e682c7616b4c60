/*
 * Thanks the user with a fixed English heading and offers one button, with a translated text, that
 * opens HomeDashBoard.
 */
import { useLocalization } from '@/state/LocalizationProvider';
import { open } from '@/state/navigation';
import { FeedbackSplashScreen } from '@/ui/pages/FeedbackSplashScreen/FeedbackSplashScreen';

/** The closing screen of a full-screen survey. */
export function OpinatSplashScreen() {
  const { translate } = useLocalization();
  return (
    <FeedbackSplashScreen
      headingText="Thank you for your feedback!"
      primaryBtnText={translate('login', 'back_to_home')}
      onPressPrimary={() => open('HomeDashBoard')}
    />
  );
}
