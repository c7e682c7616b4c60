/*
 * Introduces the calculator with a picture, a description and the disclaimer, and then leads to
 * the choice of person.
 */
import { FirstVisit } from '@/features/vitalis/Assessments/FirstVisit';
import { useLocalization } from '@/state/LocalizationProvider';
import { open } from '@/state/navigation';
import { disclaimerData } from './disclaimerData';

export default function OneTimeScreen() {
  // The pattern below has no `g` flag, so only the first break becomes a space: "a \nb\nc" turns
  // into "a b\nc".
  const { translate } = useLocalization();
  return (
    <FirstVisit
      category="BMI Calculator"
      headerTitle={translate('bmicalculator', 'bmi_title')}
      description={translate('bmicalculator', 'splash_content').replace(/\s*\n/, ' ')}
      disclaimerModalContent={disclaimerData(translate)}
      splashImage={require('./pictures/illustrationBackground.svg')}
      onVisited={() => open('SelectProfile')}
    />
  );
}
