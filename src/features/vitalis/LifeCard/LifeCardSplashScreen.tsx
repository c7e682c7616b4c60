/*
 * Introduces the life card and leads on to the hospital picker. The button runs browse, which
 * stores the intro flag, tracks the press and then navigates; the close control just goes back and
 * stores nothing.
 */
import { keyValueStore } from '@/platform/keyValueStore';
import { useAnalytics } from '@/state/AnalyticsProvider';
import { useIsStillOpen } from '@/state/hooks/useIsStillOpen';
import { useLocalization } from '@/state/LocalizationProvider';
import { goBack, open } from '@/state/navigation';
import { useNotSaved } from '@/ui/feedback/OrvantaToast/useNotSaved';
import { ToastPopup } from '@/ui/feedback/ToastPopup';
import { FirstTimeBasicSplash } from '@/ui/pages/FirstTimeBasicSplash';

/** The life card's intro screen, shown once per device. */
export default function LifeCardSplashScreen() {
  const { translate } = useLocalization();
  const { linkClick } = useAnalytics();
  const isStillOpen = useIsStillOpen();
  const tellNotSaved = useNotSaved();

  async function browse() {
    // Awaited first: if storing fails, the rejection skips tracking and navigation and ends in
    // tellNotSaved, and the button can be pressed again.
    await keyValueStore.set('LifeCard@Intro', 'true');
    void linkClick('Browse Hospital', 'tolmar:lifecard:home:browse hospitals', 'other');
    // The screen may have been closed while the flag was being written.
    if (isStillOpen()) open('SelectHospital');
  }
  return (
    <>
      <FirstTimeBasicSplash
        headerTitle={translate('lifecarddiscount', 'life_card')}
        description={translate('lifecarddiscount', 'splash_description')}
        splashImage={require('./pictures/SplashBackground.svg')}
        isDisclaimerVisible={false}
        onClose={goBack}
        buttonTitle={translate('lifecarddiscount', 'browse_hospital_button')}
        onContinue={() => void browse().catch(tellNotSaved)}
      />
      <ToastPopup />
    </>
  );
}
