import type { StaticScreenProps } from '@react-navigation/native';
import { dailyConsent } from '@/features/vitalis/Assessments/dailyConsent';
import { FirstVisit } from '@/features/vitalis/Assessments/FirstVisit';
import { useLocalization } from '@/state/LocalizationProvider';
import { open } from '@/state/navigation';

type Props = StaticScreenProps<{ prevRoute?: string; tabName?: string } | undefined>;

export default function DiabetesManagemenSplash({ route }: Props) {
  const { translate } = useLocalization();
  return (
    <FirstVisit
      {...dailyConsent(translate)}
      category="Diabetes Risk Assessment"
      headerTitle={translate('diabetesriskassessment', 'splash_title')}
      description={translate('diabetesriskassessment', 'splash_content')}
      splashImage={require('./pictures/diabeticSplash.svg')}
      onVisited={() => open('SelectMember', route.params)}
    />
  );
}
