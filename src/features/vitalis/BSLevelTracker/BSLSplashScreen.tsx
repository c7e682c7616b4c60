import type { StaticScreenProps } from '@react-navigation/native';
import { useLocalization } from '../../../state/LocalizationProvider';
import { open } from '../../../state/navigation';
import { dailyConsent } from '../Assessments/dailyConsent';
import { FirstVisit } from '../Assessments/FirstVisit';

type Props = StaticScreenProps<{ prevRoute?: string; tabName?: string } | undefined>;

export default function BSLSplashScreen({ route }: Props) {
  const { translate } = useLocalization();
  return (
    <FirstVisit
      {...dailyConsent(translate)}
      category="Blood Sugar Level Tracker"
      headerTitle={translate('bloodsugarlevel', 'page_title').trim()}
      description={translate('bloodsugarlevel', 'splash_content')}
      splashImage={require('./pictures/splashBackground.svg')}
      onVisited={() => open('BSLSelectProfile', route.params)}
    />
  );
}
