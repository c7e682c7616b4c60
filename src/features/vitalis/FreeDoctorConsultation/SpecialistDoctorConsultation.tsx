/*
 * Shows a full-page upgrade offer made of translated texts and bundled pictures. The screen keeps
 * no state and loads nothing itself; it hands three ways out to the splash layout. The primary
 * button opens GetMore, the secondary one returns to the dashboard, and closing goes one step
 * back.
 */
import { useLocalization } from '@/state/LocalizationProvider';
import { goBack, open, returnTo } from '@/state/navigation';
import { UpgradeMembershipSplashScreen } from '@/ui/pages/UpgradeMembershipSplashScreen';

/** Offers an upgrade to members whose tier has no specialist consultation. */
export default function SpecialistDoctorConsultation() {
  const { translate } = useLocalization();
  // Both button handlers are wrapped because they need a fixed target. goBack needs none, so it is
  // passed as it is and receives whatever arguments onPressClose is called with.
  return (
    <UpgradeMembershipSplashScreen
      title={translate('freedoctorconsultation', 'specialist_doctor_consultation')}
      titleStyle={{ maxWidth: '80%' }}
      subtitle={translate('freedoctorconsultation', 'splash_subtitle')}
      description={translate('freedoctorconsultation', 'specialist_splash_content')}
      splashImage={require('./pictures/specialistSplash.svg')}
      iconData={[
        {
          icon: require('./pictures/calender.svg'),
          iconTitle: translate('freedoctorconsultation', 'schedule_appointments'),
        },
        {
          icon: require('./pictures/preferred.svg'),
          iconTitle: translate('freedoctorconsultation', 'preferred_doctors'),
        },
      ]}
      primaryBtnText={translate('freedoctorconsultation', 'upgrade_specialist_consultation')}
      onPressPrimaryBtn={() => open('GetMore')}
      secondaryBtnText={translate('freedoctorconsultation', 'home_button')}
      onPressSecondaryBtn={() => returnTo('dashboard')}
      onPressClose={goBack}
    />
  );
}
