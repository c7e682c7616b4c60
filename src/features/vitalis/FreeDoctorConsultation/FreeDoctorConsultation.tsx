/*
 * Offers video, audio and chat as cards and opens the symptoms list with the chosen one. The chat
 * and video screens also render this component directly when they have no parameters, which is why
 * `params` falls back to an empty object. Both ways of going back, the header and the back key,
 * share one handler.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { dashboardIcons } from '@/features/shared/Shortcuts/dashboardIcons';
import { useAnalytics } from '@/state/AnalyticsProvider';
import { useBackKey } from '@/state/hooks/useBackKey';
import { useLocalization } from '@/state/LocalizationProvider';
import { open } from '@/state/navigation';
import { EntryCard } from '@/ui/cards/EntryCard/EntryCard';
import { HeaderInnerPage } from '@/ui/headers/HeaderInnerPage';
import { BottomInset } from '@/ui/pages/BottomInset';
import {
  type ConsultationJourneyParams,
  type ConsultationMode,
  leaveFor,
  patientOf,
  placeAfterQuitting,
} from './journey';

type Props = StaticScreenProps<ConsultationJourneyParams | undefined>;

/**
 * Each row holds the mode, the translation keys for title and description, and the icon; the order
 * is the order on screen. `as const` keeps the strings as literal types, so the mode fits
 * `ConsultationMode` and a plain `string` never reaches `choose`.
 */
const modes = [
  ['video', 'video_call_title', 'video_call_description', dashboardIcons.FreeVideoConsultation],
  ['audio', 'audio_call_title', 'audio_call_description', dashboardIcons.FreeAudioConsultation],
  ['chat', 'start_chat_title', 'chat_description', dashboardIcons.FreeChatConsultation],
] as const;

/** The mode picker. A finished consultation may be below it in the stack, so going back exits the flow. */
export default function FreeDoctorConsultation({ route: { params = {} } }: Props) {
  const { translate } = useLocalization();
  const { linkClick } = useAnalytics();
  // A cardiac journey returns to a place worked out from its parameters; any other visit goes to
  // the dashboard.
  const back = () => leaveFor(params.isCardiacJourney ? placeAfterQuitting(params, true) : ['dashboard']);
  useBackKey(back);

  // The choice is reported to analytics before the navigation. Of the current parameters only what
  // `patientOf` picks goes along, so the rest of an earlier journey is not carried into the new
  // one.
  function choose(title: ConsultationMode) {
    linkClick(title);
    open('SymptomsList', { title, ...patientOf(params) });
  }
  return (
    <View style={styles.page}>
      <HeaderInnerPage
        title={translate('freedoctorconsultation', 'free_doctor_consultation')}
        onPressBack={back}
        showCloseButton={false}
      />
      <ScrollView contentContainerStyle={styles.cards}>
        {modes.map(([mode, title, description, icon]) => (
          <EntryCard
            key={mode}
            cardTitle={translate('freedoctorconsultation', title)}
            description={translate('freedoctorconsultation', description)}
            icon={icon}
            customContainerStyle={styles.card}
            onPress={() => choose(mode)}
          />
        ))}
        <BottomInset />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.whitegray },
  cards: { padding: 16, gap: 16 },
  card: { minHeight: 100 },
});
