import { useLocalization } from '../../../state/LocalizationProvider';
import { open } from '../../../state/navigation';
import { FirstVisit } from '../Assessments/FirstVisit';
import { disclaimerData } from '../BMICalculator/disclaimerData';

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
