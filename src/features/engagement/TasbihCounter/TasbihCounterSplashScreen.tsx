import { useLocalization } from '@/state/LocalizationProvider';
import { goBack, open } from '@/state/navigation';
import { BasicSplashScreen } from '@/ui/pages/BasicSplashScreen';

/** Shown before the counters on every visit. */
export default function TasbihCounterSplashScreen() {
  const { translate } = useLocalization();
  return (
    <BasicSplashScreen
      headerTitle={translate('ramadan', 'tasbih_counter')}
      onClose={goBack}
      splashImage={require('./pictures/tasbihSplash1.svg')}
      heading={translate('ramadan', 'tasbih_counter')}
      description={translate('ramadan', 'tasbih_spalsh_content')}
      showDisclaimer={false}
      continueBtnVariant="primary-reverse"
      primaryBtnTitle={translate('ramadan', 'continue_button')}
      onContinue={() => open('TasbihCounterListView')}
    />
  );
}
