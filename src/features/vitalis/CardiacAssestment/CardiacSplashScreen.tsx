import { FirstVisit } from '@/features/vitalis/Assessments/FirstVisit';
import { useLocalization } from '@/state/LocalizationProvider';
import { open } from '@/state/navigation';
import { CARDIAC_ASSESSMENT } from './constants';

export default function CardiacSplashScreen() {
  const { translate } = useLocalization();
  return (
    <FirstVisit
      category={CARDIAC_ASSESSMENT}
      headerTitle={translate('cardiacassessment', 'splash_page_title')}
      description={translate('cardiacassessment', 'splash_content')}
      splashImage={require('./pictures/cardiacSplash.svg')}
      onVisited={() => open('CardiacAssesment')}
    />
  );
}
