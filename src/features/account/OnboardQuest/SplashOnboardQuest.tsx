import type { StaticScreenProps } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { logs } from '@/base/log';
import { keptProfile } from '@/base/profile';
import { getProfileDetails } from '@/services/requests/profile';
import { useAnalytics } from '@/state/AnalyticsProvider';
import { useAuth } from '@/state/AuthProvider';
import { useBackKey } from '@/state/hooks/useBackKey';
import { useLocalization } from '@/state/LocalizationProvider';
import { open } from '@/state/navigation';
import { signedInUuid } from '@/state/session';
import { ToastPopup } from '@/ui/feedback/ToastPopup';
import { FirstTimeBasicSplash } from '@/ui/pages/FirstTimeBasicSplash';
import { goHome } from './goHome';
import type { OnboardingRouteParams } from './questionnaireFrontEnd';

type Props = StaticScreenProps<OnboardingRouteParams | undefined>;

/** Welcomes to the questionnaire. After a first login nobody has loaded the profile yet. */
export default function SplashOnboardQuest({ route }: Props) {
  const { translate } = useLocalization();
  const { linkClick } = useAnalytics();
  const { setProfile } = useAuth();
  useBackKey(goHome);

  const loadProfile = useEffectEvent(async () => {
    const { data } = await getProfileDetails(await signedInUuid());
    if (Object.keys(data ?? {}).length) setProfile(keptProfile(data));
  });
  useEffect(() => void loadProfile().catch(logs('The profile was not loaded.')), []);

  return (
    <>
      <FirstTimeBasicSplash
        heading={translate('onboardingquestionnaire', 'heading')}
        isClose={false}
        splashImage={require('./pictures/SplashBG.svg')}
        headerTitle={translate('onboardingquestionnaire', 'splash_title')}
        description={translate('onboardingquestionnaire', 'splash_content').replaceAll('\n', ' ')}
        isDisclaimerVisible={false}
        buttonTitle={translate('onboardingquestionnaire', 'continue_button')}
        onContinue={() => {
          void linkClick('Continue');
          open('OnboardQuest', route.params);
        }}
      />
      <ToastPopup />
    </>
  );
}
