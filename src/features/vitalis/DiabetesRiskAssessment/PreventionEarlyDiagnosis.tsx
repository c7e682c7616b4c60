import { View } from 'react-native';
import { fontStyles } from '@/base/theme/theme';
import { useLocalization } from '@/state/LocalizationProvider';
import { goBack } from '@/state/navigation';
import { HeaderInnerPage } from '@/ui/headers/HeaderInnerPage';
import { FontedText } from '@/ui/text/FontedText';

/** A placeholder for a screen that is not built yet. */
export default function PreventionEarlyDiagnosis() {
  const { translate } = useLocalization();
  return (
    <View>
      <HeaderInnerPage
        title={translate('diabetesriskassessment', 'prevention_n_early_diagnosis')}
        showBackButton={false}
        onPressClose={goBack}
      />
      <FontedText text="Coming soon..." style={[fontStyles.body, { padding: 24, textAlign: 'center' }]} />
    </View>
  );
}
