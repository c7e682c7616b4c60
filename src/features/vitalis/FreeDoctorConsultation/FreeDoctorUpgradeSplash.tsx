/*
 * Fills the shared upgrade page with the texts and icons of the free consultation and decides what
 * its three controls do. Upgrading depends on the member's current tier, going home may first ask
 * for a refresh of a list, and closing just goes back one screen.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import { emit } from '@/base/events';
import { dashboardIcons } from '@/features/shared/Shortcuts/dashboardIcons';
import { useAuth } from '@/state/AuthProvider';
import { useOpener } from '@/state/hooks/useOpener';
import { useLocalization } from '@/state/LocalizationProvider';
import { goBack, open, returnTo } from '@/state/navigation';
import { UpgradeMembershipSplashScreen } from '@/ui/pages/UpgradeMembershipSplashScreen';
import { CONSTANTS } from './constants';
import type { ConsultationJourneyParams } from './journey';

type Props = StaticScreenProps<ConsultationJourneyParams | undefined>;

/** Offers an upgrade to members whose tier has no free consultation. */
export default function FreeDoctorUpgradeSplash({ route }: Props) {
  const { translate } = useLocalization();
  const { profile } = useAuth();
  // Passed to the upgrade page as `source`, so that page learns where the visit came from.
  const source = useOpener('FreeDoctorUpgradeSplash');
  const title = translate('freedoctorconsultation', 'free_doctor_consultation');

  function upgrade() {
    // Both sides are lowercased, so a profile with 'BASIC' matches a tier named 'Basic'. A missing
    // profile or membership type becomes an empty string, which keeps the comparison from failing.
    // Only the two listed tiers open the upgrade page.
    const { BASIC, STANDARD } = CONSTANTS(translate).MEMBERSHIPS;
    const tier = profile?.membershipType?.toLowerCase() ?? '';
    if ([BASIC, STANDARD].some((name) => name.toLowerCase() === tier)) open('GetMore', { source });
  }
  function goHome() {
    // The event goes out before the navigation and only for visits that came from an assessment;
    // other visits leave the list as it is.
    if (route.params?.isAssessment) emit('refreshMyHealthList');
    returnTo('dashboard');
  }
  return (
    <UpgradeMembershipSplashScreen
      title={title}
      titleStyle={{ maxWidth: '100%' }}
      subtitle={translate('freedoctorconsultation', 'label_premium')}
      description={translate('freedoctorconsultation', 'splash_content')}
      splashImage={require('./pictures/freeDoctorSplash.svg')}
      iconData={[
        { icon: dashboardIcons.FreeVideoInverted, iconTitle: translate('freedoctorconsultation', 'label_video_calls') },
        { icon: dashboardIcons.FreeAudioInverted, iconTitle: translate('freedoctorconsultation', 'label_audio_calls') },
        { icon: dashboardIcons.FreeChatInverted, iconTitle: translate('freedoctorconsultation', 'label_msgs') },
      ]}
      primaryBtnText={translate('freedoctorconsultation', 'upgrade_button')}
      onPressPrimaryBtn={upgrade}
      secondaryBtnText={translate('freedoctorconsultation', 'home_button')}
      onPressSecondaryBtn={goHome}
      onPressClose={goBack}
    />
  );
}
