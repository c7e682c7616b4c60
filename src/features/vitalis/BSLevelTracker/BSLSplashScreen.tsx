import type { StaticScreenProps } from '@react-navigation/native';
import { dailyConsent } from '@/features/vitalis/Assessments/dailyConsent';
import { FirstVisit } from '@/features/vitalis/Assessments/FirstVisit';
import { useAuth } from '@/state/AuthProvider';
import { useLocalization } from '@/state/LocalizationProvider';
import { open } from '@/state/navigation';

type Props = StaticScreenProps<{ prevRoute?: string; tabName?: string } | undefined>;

const CATEGORY = 'Blood Sugar Level Tracker';

export default function BSLSplashScreen({ route }: Props) {
  const { translate } = useLocalization();
  const { updateActivityStatus } = useAuth();

  function start() {
    updateActivityStatus(CATEGORY, 'Disclaimer'); // any successful response counts as a saved visit
    open('BSLSelectProfile', route.params);
  }
  return (
    <FirstVisit
      {...dailyConsent(translate)}
      category={CATEGORY}
      mustBeStored={false}
      headerTitle={translate('bloodsugarlevel', 'page_title').trim()}
      description={translate('bloodsugarlevel', 'splash_content')}
      splashImage={require('./pictures/splashBackground.svg')}
      onVisited={start}
    />
  );
}
