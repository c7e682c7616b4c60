import { useEffect } from 'react';
import { useAnalytics } from '@/state/AnalyticsProvider';
import { useLocalization } from '@/state/LocalizationProvider';
import { FirstTimeBasicSplash } from '@/ui/pages/FirstTimeBasicSplash';

type Props = { onContinue: () => void; onSkip: () => void; onBack: () => void; onClose: () => void };

/** Shown between the required questions and the optional ones. */
export function CareToShare(props: Props) {
  const { translate } = useLocalization();
  const { pageView } = useAnalytics();
  useEffect(() => void pageView('HealthOnboard', 'OnboardQuest'), []);
  return (
    <FirstTimeBasicSplash
      {...props}
      isBack
      heading={translate('onboardingquestionnaire', 'heading')}
      splashImage={require('../pictures/BmiBg.svg')}
      headerTitle={translate('onboardingquestionnaire', 'care_to_share_title')}
      description={translate('onboardingquestionnaire', 'care_to_share_description').replace('\n', ' ')}
      isDisclaimerVisible={false}
      buttonTitle={translate('onboardingquestionnaire', 'continue_button')}
      showSkip
      skipBtnTitle={translate('onboardingquestionnaire', 'skip_now_button')}
    />
  );
}
