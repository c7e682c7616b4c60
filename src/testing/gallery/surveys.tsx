import { StyleSheet, View } from 'react-native';
import { emit } from '@/base/events';
import { TnpsModalView } from '@/features/engagement/TnpsView/TnpsModalView';
import { BmiCalculatorUrl, BmiCalculatorWaveId } from '@/services/surveyLinks';
import { useTnpsPopup } from '@/state/TnpsPopupProvider';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';

export default function Surveys() {
  const { setTnpsPopup } = useTnpsPopup();
  const survey = { uri: BmiCalculatorUrl, title: 'Rate BMI Calculator', waveId: BmiCalculatorWaveId, showOpinat: true };
  return (
    <View style={styles.page}>
      <OrvantaButton text="Survey" isFullWidth onPress={() => emit('refreshOpinatScreen', survey)} />
      <OrvantaButton text="Rating" isFullWidth onPress={() => setTnpsPopup('BASIC_INFO')} />
      <TnpsModalView />
    </View>
  );
}

const styles = StyleSheet.create({ page: { padding: 16, gap: 12 } });
