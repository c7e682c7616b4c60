import type { StaticScreenProps } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { emit } from '../../../base/events';
import { determineEffectiveMembershipType, visited } from '../../../base/profile';
import { fontStyles } from '../../../base/theme';
import { DiabeticAssessmentUrl, DiabeticAssessmentWaveId } from '../../../services/surveyLinks';
import { useAuth } from '../../../state/AuthProvider';
import { useLocalization } from '../../../state/LocalizationProvider';
import { open } from '../../../state/navigation';
import { ExitAlert } from '../../../ui/ExitAlert/ExitAlert';
import { FontedText } from '../../../ui/FontedText/FontedText';
import { HeaderAnimatedTolV2 } from '../../../ui/HeaderAnimatedTolV2/HeaderAnimatedTolV2';
import { OrvantaButton } from '../../../ui/OrvantaButton/OrvantaButton';
import { CreateAccountLink } from '../Assessments/CreateAccountLink';
import { noteGoodResult } from '../Assessments/noteGoodResult';
import { PoweredbyZH } from '../Assessments/PoweredbyZH';
import { useResultParams } from '../Assessments/useResultParams';
import { DisclaimerModal } from '../FreeDoctorConsultation/DisclaimerModal';
import { ScoreBar } from './components/ScoreBar';
import { riskOf } from './score';

type Person = { firstName?: string | null; lastName?: string | null; relationship?: string; id?: number };
export type DiabetesResultParams = Person & {
  score: number;
  myself: boolean;
  /** Where the choice of a person returns to. */
  prevRoute?: string;
  tabName?: string;
};
type Props = StaticScreenProps<DiabetesResultParams | undefined>;

/** The score among the risk bands, what it means, and the next step. */
export default function AssesmentResult({ route }: Props): React.JSX.Element {
  const { translate } = useLocalization();
  const { score, myself = false, prevRoute, tabName } = useResultParams('AssesmentResult', route.params);
  const [sheet, setSheet] = useState<'quit' | 'disclaimer'>();
  const hide = () => setSheet(undefined);
  const risk = score === undefined ? undefined : riskOf(score);
  const { firstName, lastName, relationship, id } = route.params ?? {};
  const person = { firstName, lastName, relationship, id };
  const next = useNextStep(risk === 'LOW');
  const noteIfGood = () => risk === 'LOW' && noteGoodResult();

  function goOn() {
    noteIfGood();
    emit('refreshMyHealthList');
    if (next.route === 'FreeDoctorConsultation') setSheet('disclaimer');
    else open(next.route, { isAssessment: true, ...person });
  }
  function goHome() {
    noteIfGood();
    emit('refreshMyHealthList');
    askForSurvey();
    open('Home');
  }
  function quit() {
    hide();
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
        onPressClose={() => setSheet('quit')}
        childrenContainerStyles={styles.content}
      >
        <FontedText
          role="heading"
          text={translate('diabetesriskassessment', 'result_page_subtitle')}
          style={fontStyles.h3}
        />
        <ScoreBar score={score} isMyself={myself} />
        <PoweredbyZH />
        <View style={styles.buttons}>
          <OrvantaButton isFullWidth text={translate('diabetesriskassessment', next.text)} onPress={goOn} />
          <OrvantaButton
            isFullWidth
            variant="secondary"
            text={translate('diabetesriskassessment', 'home_button')}
            onPress={goHome}
          />
          <CreateAccountLink prevRoute="AssesmentResult" />
        </View>
      </HeaderAnimatedTolV2>
      <ExitAlert
        isVisible={sheet === 'quit'}
        modalHeight="auto"
        titleText={translate('diabetesriskassessment', 'quit_modal_header')}
        descriptionText={translate('diabetesriskassessment', 'quit_modal_description')}
        showSecondaryBtn={false}
        primaryButtonText={translate('diabetesriskassessment', 'quit_modal_button')}
        onPressPrimaryButton={quit}
        onPressClose={hide}
        onPressBackdrop={hide}
      />
      <DisclaimerModal
        isVisible={sheet === 'disclaimer'}
        onPressClose={hide}
        onPressBackdrop={hide}
        onPressContinue={() => {
          hide();
          open('FreeDoctorConsultation', person);
        }}
      />
    </View>
  );
}

/** Other assessments after a low risk, else a doctor or, where the tier has none, the upgrade. */
function useNextStep(isLow: boolean) {
  const { profile } = useAuth();
  if (isLow) return { text: 'try_other_assessment_button', route: 'MyHealth' } as const;
  if (determineEffectiveMembershipType(profile)?.toLowerCase() !== 'premium')
    return { text: 'upgrade_free_doctor_consultation_button', route: 'FreeDoctorUpgradeSplash' } as const;
  const route = visited(profile, 'Free Doctor Consultation') ? 'FreeDoctorConsultation' : 'FreeDoctorSplash';
  return { text: 'consult_doctor_button', route } as const;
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
  content: { gap: 24, paddingTop: 24, paddingHorizontal: 16, paddingBottom: 24 },
  buttons: { gap: 12 },
});
