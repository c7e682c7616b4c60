import { FirstVisit } from '@/features/vitalis/Assessments/FirstVisit';
import { disclaimerData } from '@/features/vitalis/BMICalculator/disclaimerData';
import { useLocalization } from '@/state/LocalizationProvider';
import { open } from '@/state/navigation';

export default function CalorieOneTimeScreen() {
  const { translate } = useLocalization();
  return (
    <FirstVisit
      category="Calorie Calculator"
      headerTitle={translate('caloriecalculator', 'splash_page_title')}
      description="Calorie calculator can help you in determining how many calories should you eat a day"
      disclaimerModalContent={disclaimerData(translate)}
      disclaimerModalButtonText={translate('caloriecalculator', 'label_close')}
      splashImage={require('./pictures/BmiBg.svg')}
      onVisited={() => open('CalorieSelectMember')}
    />
  );
}
