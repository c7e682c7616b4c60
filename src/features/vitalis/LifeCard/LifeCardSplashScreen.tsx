import { keyValueStore } from '../../../platform/keyValueStore';
import { useAnalytics } from '../../../state/AnalyticsProvider';
import { useLocalization } from '../../../state/LocalizationProvider';
import { goBack, open } from '../../../state/navigation';
import { FirstTimeBasicSplash } from '../../../ui/FirstTimeBasicSplash/FirstTimeBasicSplash';

/** Introduces the life card once on each phone. */
export default function LifeCardSplashScreen() {
  const { translate } = useLocalization();
  const { linkClick } = useAnalytics();

  async function browse() {
    await keyValueStore.set('LifeCard@Intro', 'true');
    void linkClick('Browse Hospital', 'tolmar:lifecard:home:browse hospitals', 'other');
    open('SelectHospital');
  }
  return (
    <FirstTimeBasicSplash
      headerTitle={translate('lifecarddiscount', 'life_card')}
      description={translate('lifecarddiscount', 'splash_description')}
      splashImage={require('./pictures/SplashBackground.svg')}
      isDisclaimerVisible={false}
      onClose={goBack}
      buttonTitle={translate('lifecarddiscount', 'browse_hospital_button')}
      onContinue={() => void browse().catch(() => console.log('The introduction was not noted.'))}
    />
  );
}
