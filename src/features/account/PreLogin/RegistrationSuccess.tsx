/*
 * Reports the finished registration with its journey time, then offers to log in or go home. The
 * login opens over this screen; leaving it without logging in closes just the wizard, while
 * success also opens Home.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { open } from '@/state/navigation';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { FeedbackSplashScreen } from '@/ui/pages/FeedbackSplashScreen/FeedbackSplashScreen';
import { Login } from './Login';
import { endTime } from './tracker';
import { useReport } from './useReport';

export default function RegistrationSuccess() {
  const [isLoggingIn, setIsLoggingIn] = useState(false);
  const close = () => setIsLoggingIn(false);
  const report = useReport();
  // An effect event sees the current `report` without being a dependency, so the effect below runs
  // on mount and not again when `report` changes. The timer is read at that moment.
  const arrive = useEffectEvent(() => report('registrationComplete', `${endTime().totalJouneyTime}`));
  useEffect(() => arrive(), []);

  return (
    <>
      <FeedbackSplashScreen
        iconImage={require('@/features/account/TolRegistration/pictures/success.svg')}
        headingText="Your account is has been successfully registered."
        primaryBtnText="Login"
        onPressPrimary={() => setIsLoggingIn(true)}
      >
        <OrvantaButton isFullWidth variant="secondary-reverse" text="Back To Home" onPress={() => open('Home')} />
      </FeedbackSplashScreen>
      <Login
        isVisible={isLoggingIn}
        onPressClose={close}
        onPressBackdrop={close}
        onChildClose={close}
        onLoginSuccessful={() => open('Home')}
      />
    </>
  );
}
