import type { StaticScreenProps } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { emit } from '@/base/events';
import { fontStyles } from '@/base/theme/theme';
import { CreateAccountLink } from '@/features/vitalis/Assessments/CreateAccountLink';
import { NextStep } from '@/features/vitalis/Assessments/NextStep';
import { noteGoodResult } from '@/features/vitalis/Assessments/noteGoodResult';
import { PoweredbyZH } from '@/features/vitalis/Assessments/PoweredbyZH';
import { useResultParams } from '@/features/vitalis/Assessments/useResultParams';
import { DiabeticAssessmentUrl, DiabeticAssessmentWaveId } from '@/services/surveyLinks';
import { useLocalization } from '@/state/LocalizationProvider';
import { open } from '@/state/navigation';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { HeaderAnimatedTolV2 } from '@/ui/headers/HeaderAnimatedTolV2/HeaderAnimatedTolV2';
import { QuitQuestion } from '@/ui/sheets/QuitQuestion';
import { FontedText } from '@/ui/text/FontedText';
import { ScoreBar } from './components/ScoreBar';
import { riskOf } from './score';

type Person = { firstName?: string | null; lastName?: string | null; relationship?: string; id?: number };
export type DiabetesResultParams = Person & {
  score: number;
  myself: boolean;
  /** Where the member picker returns to. */
  prevRoute?: string;
  tabName?: string;
};
type Props = StaticScreenProps<DiabetesResultParams | undefined>;

/** The score on the risk scale, what it means, and the next step. */
export default function AssesmentResult({ route }: Props): React.JSX.Element {
  const { translate } = useLocalization();
  const result = useResultParams('AssesmentResult', route.params);
  const { score, myself = false, prevRoute, tabName } = result;
  const [isQuitting, setIsQuitting] = useState(false);
  const stay = () => setIsQuitting(false);
  const risk = score === undefined ? undefined : riskOf(score);
  const { firstName, lastName, relationship, id } = result;
  const noteIfGood = () => risk === 'LOW' && noteGoodResult();

  function goHome() {
    noteIfGood();
    emit('refreshMyHealthList');
    askForSurvey();
    open('Home');
  }
  function quit() {
    noteIfGood();
    askForSurvey();
    open('SelectMember', { prevRoute, tabName, resultPage: myself });
  }
  return (
    <View style={styles.page}>
      <HeaderAnimatedTolV2
        title={translate('diabetesriskassessment', 'result_page_title')}
        headerType="no-stepper"
        showCloseBtn
        onPressClose={() => setIsQuitting(true)}
        childrenContainerStyles={styles.content}
      >
        <FontedText
          role="heading"
          text={translate('diabetesriskassessment', 'result_page_subtitle')}
          style={styles.title}
        />
        <ScoreBar score={score} isMyself={myself} />
        <PoweredbyZH />
        <View style={styles.buttons}>
          <NextStep
            isGood={risk === 'LOW'}
            texts={{
              MyHealth: translate('diabetesriskassessment', 'try_other_assessment_button'),
              FreeDoctorUpgradeSplash: translate('diabetesriskassessment', 'upgrade_free_doctor_consultation_button'),
              FreeDoctorConsultation: translate('diabetesriskassessment', 'consult_doctor_button'),
            }}
            person={{ firstName, lastName, relationship, id }}
            onLeave={noteIfGood}
          />
          <OrvantaButton
            isFullWidth
            variant="secondary"
            text={translate('diabetesriskassessment', 'home_button')}
            onPress={goHome}
          />
          <CreateAccountLink prevRoute="AssesmentResult" />
        </View>
      </HeaderAnimatedTolV2>
      <QuitQuestion
        isVisible={isQuitting}
        modalHeight="auto"
        title={translate('diabetesriskassessment', 'quit_modal_header')}
        description={translate('diabetesriskassessment', 'quit_modal_description')}
        button={translate('diabetesriskassessment', 'quit_modal_button')}
        onQuit={quit}
        onClose={stay}
      />
    </View>
  );
}

const askForSurvey = () =>
  emit('refreshOpinatScreen', {
    uri: DiabeticAssessmentUrl,
    title: 'Rate Diabetic Risk Assessment',
    showOpinat: true,
    waveId: DiabeticAssessmentWaveId,
  });

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { gap: 24, paddingHorizontal: 16 },
  title: { ...fontStyles.h3, marginTop: 24 },
  buttons: { gap: 12, marginBottom: 24 },
});
