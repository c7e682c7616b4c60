import { useWindowDimensions } from 'react-native';
import { useBackKey } from '@/state/hooks/useBackKey';
import { useLocalization } from '@/state/LocalizationProvider';
import { FeedbackSplashScreen } from '@/ui/pages/FeedbackSplashScreen/FeedbackSplashScreen';
import { goHome } from './goHome';

export default function QuestFeedback() {
  const { translate } = useLocalization();
  const { width } = useWindowDimensions();
  useBackKey(goHome);
  return (
    <FeedbackSplashScreen
      iconImage={require('./pictures/completed-icon.svg')}
      customIconStyle={{ width: width * 0.75 }}
      headingText={translate('onboardingquestionnaire', 'feedback_title').replace('\n', ' ')}
      descriptionText={translate('onboardingquestionnaire', 'feedback_subtitle').replace('\n', ' ')}
      primaryBtnText={translate('onboardingquestionnaire', 'done_button')}
      onPressPrimary={goHome}
    />
  );
}
