import type { StaticScreenProps } from '@react-navigation/native';
import ThumbsUp from 'lucide-react-native/icons/thumbs-up';
import { StyleSheet, View } from 'react-native';
import { emit } from '@/base/events';
import { colors } from '@/base/risk';
import { COLORS } from '@/base/theme/palette';
import { fontFamily, fontStyles } from '@/base/theme/theme';
import { PoweredbyZH } from '@/features/vitalis/Assessments/PoweredbyZH';
import { Recomendations } from '@/features/vitalis/Assessments/Recomendations';
import { ResultHeading } from '@/features/vitalis/Assessments/ResultHeading';
import { useResultParams } from '@/features/vitalis/Assessments/useResultParams';
import { useLocalization } from '@/state/LocalizationProvider';
import { open, openByName } from '@/state/navigation';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { HeaderAnimatedTolV2 } from '@/ui/headers/HeaderAnimatedTolV2/HeaderAnimatedTolV2';
import { FontedText } from '@/ui/text/FontedText';
import { Paragraph } from '@/ui/text/Paragraph/Paragraph';
import CalorieSelectMember from './CalorieSelectMember';

export type CalorieResultParams = {
  /** The server's response; its `data` is the daily need in kilocalories. */
  data: { data?: number };
  /** Where to return to. */
  prevRoute?: { name?: string; tab?: string };
};
type Props = StaticScreenProps<CalorieResultParams | undefined>;

const dos = [
  'Exercise for 30 minutes every day',
  'Eat a healthy diet',
  'Get sufficient and regular sleep',
  'Health check-up every 6 months',
  'Maintain weight according to BMI',
];

/** Shows the member picker if there is no result. */
export default function CalorieAssessmentResult({ route }: Props): React.JSX.Element {
  const { translate } = useLocalization();
  const { data, prevRoute } = useResultParams('CalorieAssessmentResult', route.params);
  const need = data?.data;
  if (need === undefined) return <CalorieSelectMember route={{ params: undefined }} />;

  function leave(goOn: () => void) {
    emit('refreshMyHealthList');
    goOn();
  }
  return (
    <HeaderAnimatedTolV2
      title={translate('cardiacassessment', 'result_page_title').trim()}
      headerType="no-stepper"
      showCloseBtn
      onPressClose={() => leave(() => openByName(prevRoute?.name ?? 'dashboard', { screen: prevRoute?.tab }))}
      childrenContainerStyles={styles.content}
    >
      <ResultHeading color={colors.BLUE} caption="Your estimated daily calorie needs">
        <Paragraph>
          <FontedText role="heading" text={need} color={colors.BLUE} style={fontStyles.h1} />
          <FontedText text=" Kcal/day" color={colors.BLUE} style={styles.unit} />
        </Paragraph>
      </ResultHeading>
      <FontedText
        text="This is the calories you body needs, including your activity throughout the day."
        style={styles.description}
      />
      <Recomendations
        icon={<ThumbsUp size={24} color={COLORS.teal} />}
        heading={translate('caloriecalculator', 'label_dos')}
        data={dos}
      />
      <PoweredbyZH />
      <View style={styles.buttons}>
        <OrvantaButton isFullWidth text="Try other Assessments" onPress={() => leave(() => open('MyHealth'))} />
        <OrvantaButton
          isFullWidth
          variant="secondary"
          text={translate('diabetesriskassessment', 'home_button')}
          onPress={() => leave(() => open('Home'))}
        />
      </View>
    </HeaderAnimatedTolV2>
  );
}

const styles = StyleSheet.create({
  content: { gap: 24, paddingHorizontal: 16 },
  unit: { fontFamily: fontFamily.OrvantaCircular.Bold, fontSize: 16 },
  description: { ...fontStyles.body, lineHeight: 24 },
  buttons: { gap: 12, marginBottom: 24 },
});
