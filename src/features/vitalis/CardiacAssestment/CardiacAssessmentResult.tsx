import type { StaticScreenProps } from '@react-navigation/native';
import ThumbsDown from 'lucide-react-native/icons/thumbs-down';
import ThumbsUp from 'lucide-react-native/icons/thumbs-up';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { capitalised } from '@/base/capitalised';
import { emit } from '@/base/events';
import { determineEffectiveMembershipType, visited } from '@/base/profile';
import { COLORS } from '@/base/theme/palette';
import { fontStyles } from '@/base/theme/theme';
import { noteGoodResult } from '@/features/vitalis/Assessments/noteGoodResult';
import { PoweredbyZH } from '@/features/vitalis/Assessments/PoweredbyZH';
import { Recomendations } from '@/features/vitalis/Assessments/Recomendations';
import { ResultHeading } from '@/features/vitalis/Assessments/ResultHeading';
import { useResultParams } from '@/features/vitalis/Assessments/useResultParams';
import { DisclaimerModal } from '@/features/vitalis/FreeDoctorConsultation/DisclaimerModal';
import { device } from '@/platform/device';
import { eventBasedPushNotifi } from '@/services/requests/notifications';
import { CardiacAssesmentUrl, CardiacAssesmentWaveId } from '@/services/surveyLinks';
import { useAuth } from '@/state/AuthProvider';
import { useOwnTexts } from '@/state/hooks/useOwnTexts';
import { useLocalization } from '@/state/LocalizationProvider';
import { open, openByName } from '@/state/navigation';
import { HeaderAnimatedTolV2 } from '@/ui/headers/HeaderAnimatedTolV2/HeaderAnimatedTolV2';
import { FontedText } from '@/ui/text/FontedText';
import { CardiacResultsFooterButtons } from './CardiacResultsFooterButtons';
import { getResultPageData } from './cardiacRisk';
import { CONSTANTS } from './constants';
import { DoctorConsultation } from './DoctorConsultation';
import type { ConsultationOption } from './getConsultationOptions';
import type { CardiacResultParams } from './journey';

type Props = StaticScreenProps<CardiacResultParams | undefined>;

const riskNames = {
  en: { Low: 'Low', Moderate: 'Moderate', High: 'High' },
  bd: { Low: 'কম', Moderate: 'মাঝারি', High: 'উচ্চ' },
};

/** The risk band, recommendations and consultation options. */
export default function CardiacAssessmentResult({ route }: Props): React.JSX.Element {
  const { translate } = useLocalization();
  const risks = useOwnTexts(riskNames);
  const { profile } = useAuth();
  const result = useResultParams('CardiacAssessmentResult', route.params);
  const { myself = false, risk_calculation, prevRoute } = result;
  const [mode, setMode] = useState<ConsultationOption['key']>();
  usePushMessage(route.params && profile?.uuid);

  const risk = risk_calculation?.risk;
  const band = risk && getResultPageData(risk, translate);
  const tier = capitalised(determineEffectiveMembershipType(profile)) || CONSTANTS.BASIC;
  const isLow = risk === CONSTANTS.LOW_RISK;
  const noteIfGood = () => isLow && noteGoodResult();

  function leave(goOn: () => void) {
    noteIfGood();
    emit('refreshMyHealthList');
    emit('refreshOpinatScreen', {
      uri: CardiacAssesmentUrl,
      title: 'Rate Cardiac Assessment',
      showOpinat: true,
      waveId: CardiacAssesmentWaveId,
    });
    goOn();
  }

  const { firstName, lastName, relationship, id } = result;
  const person = { firstName, lastName, relationship, id, prevRoute, risk_calculation, myself };
  const hide = () => setMode(undefined);
  function consult({ key }: ConsultationOption) {
    if (visited(profile, 'Free Doctor Consultation')) setMode(key);
    else open('FreeDoctorSplash', { nextRoute: key, ...person });
  }

  return (
    <View style={styles.page}>
      <HeaderAnimatedTolV2
        title={translate('cardiacassessment', 'result_page_title').trim()}
        headerType="no-stepper"
        showCloseBtn
        onPressClose={() =>
          leave(() => (prevRoute?.name ? openByName(prevRoute.name, { screen: prevRoute.tab }) : open('dashboard')))
        }
        childrenContainerStyles={styles.content}
      >
        <ResultHeading color={band?.color} caption={translate('cardiacassessment', 'result_page_line_first')}>
          {risk && (
            <FontedText
              role="heading"
              text={risks[risk]}
              color={risk === CONSTANTS.HIGH_RISK ? band?.color : COLORS.black}
              style={fontStyles.h2}
            />
          )}
        </ResultHeading>
        {band && (
          <>
            <FontedText text={band.subTitle(myself).replace(/\s*\n/, ' ')} style={styles.description} />
            <Recomendations
              icon={<ThumbsUp size={24} color={COLORS.teal} />}
              heading={translate('cardiacassessment', 'label_dos')}
              data={band.do}
            />
            <Recomendations
              icon={<ThumbsDown size={24} color={COLORS.berry} />}
              heading={translate('cardiacassessment', 'label_donts')}
              data={band.donts}
            />
          </>
        )}
        <PoweredbyZH />
        {!isLow && <DoctorConsultation membershipType={tier} onPressIcon={consult} />}
        <CardiacResultsFooterButtons
          riskType={risk}
          membershipType={tier}
          onGoToHome={() => leave(() => open('Home'))}
          suggestionModal={noteIfGood}
        />
      </HeaderAnimatedTolV2>
      <DisclaimerModal
        isVisible={!!mode}
        onPressClose={hide}
        onPressBackdrop={hide}
        onPressContinue={() => {
          hide();
          open('SymptomsList', { title: mode, isCardiacJourney: true, ...person });
        }}
      />
    </View>
  );
}

/** Lets the server follow the result up with a push notification. */
function usePushMessage(uuid: string | undefined) {
  const ask = useEffectEvent(() => {
    if (uuid) eventBasedPushNotifi(uuid, device.os, 'Cardiac').catch(() => {});
  });
  useEffect(() => ask(), []);
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { gap: 24, paddingHorizontal: 16 },
  description: { ...fontStyles.body, lineHeight: 24 },
});
