/*
 * Shows the outcome that suggests seeing a doctor, with actions that depend on the tier. With
 * `isBasic` the panel lists the benefits of an upgrade and offers one button for it. Otherwise it
 * offers video, audio and chat, and a choice leads either to the intro or, through a disclaimer,
 * to the selection of the person who needs the doctor. The displayed texts travel along as
 * parameters, so this screen can be shown again afterwards.
 */
import type { LucideIcon } from 'lucide-react-native';
import MessageCircleMore from 'lucide-react-native/icons/message-circle-more';
import Phone from 'lucide-react-native/icons/phone';
import Video from 'lucide-react-native/icons/video';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { emit } from '@/base/events';
import { visited } from '@/base/profile';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { DisclaimerModal } from '@/features/vitalis/FreeDoctorConsultation/DisclaimerModal';
import { useAuth } from '@/state/AuthProvider';
import { useLocalization } from '@/state/LocalizationProvider';
import { open } from '@/state/navigation';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { FontedText } from '@/ui/text/FontedText';
import { OutcomePanel } from './components/OutcomePanel';

/**
 * All props are optional because the component is used in two ways: `DailyAssessment` renders it
 * with texts, and navigation supplies a `route`. A given `title` or `description` wins; the
 * route's text fills in for an undefined one, and an empty string is the last resort.
 */
type Props = {
  title?: string;
  description?: string;
  /** The tier has no free consultation: an upgrade is offered instead. */
  isBasic?: boolean;
  /** A consultation started here passes the displayed texts back when it ends. */
  route?: { params: { feedbackTitle?: string; feedbackDescription?: string; isBasic?: boolean } | undefined };
};
/**
 * These values double as the `nextRoute` of the intro and the `title` of the member selection, so
 * renaming one affects both screens.
 */
type Mode = 'video' | 'audio' | 'chat';

/** The outcome for a user who feels restless or unwell: it suggests a doctor. */
export default function RestlessFeedback({
  route,
  title = route?.params?.feedbackTitle ?? '',
  description = route?.params?.feedbackDescription ?? '',
  isBasic = false,
}: Props) {
  return (
    <OutcomePanel
      picture={require('./pictures/Callend.svg')}
      title={title}
      description={description}
      buttons={isBasic ? <Upgrade /> : <Consultation {...{ title, description, isBasic }} />}
    >
      {isBasic && <Benefits />}
    </OutcomePanel>
  );
}

/** The benefits of an upgrade. */
function Benefits() {
  const { translate } = useLocalization();
  // Pairs of icon and text, drawn from left to right.
  const benefits: [LucideIcon, string][] = [
    [Video, translate('dailyhealthassessment', 'dailyhealthassessment_standard_tier_video_call_text')],
    [Phone, translate('dailyhealthassessment', 'dailyhealthassessment_standard_tier_audio_call_text')],
    [MessageCircleMore, translate('dailyhealthassessment', 'dailyhealthassessment_standard_tier_message_text')],
  ];
  // The text serves as the key, so the three texts must differ. Tiles after the first get a left
  // border, which gives two dividers for three tiles.
  return (
    <View style={styles.tiles}>
      {benefits.map(([Icon, text], index) => (
        <View key={text} style={[styles.tile, index > 0 && styles.line]}>
          <Icon size={28} color={COLORS.white} />
          <FontedText text={text} color={COLORS.white} style={styles.label} />
        </View>
      ))}
    </View>
  );
}

/**
 * Calls a hook inside its JSX, so it has to be rendered as `<Upgrade />` and not called as a plain
 * function.
 */
const Upgrade = () => (
  <OrvantaButton
    isFullWidth
    variant="primary-reverse"
    text={useLocalization().translate('dailyhealthassessment', 'dailyhealthassessment_standard_tier_button_1')}
    onPress={() => {
      // Sent before leaving, so that listeners can refresh the daily assessment icons while the
      // upgrade screen opens.
      emit('refreshDailyAssessmentIcons');
      open('GetMore');
    }}
  />
);

/** The first consultation starts with the intro screen, later ones with the disclaimer. */
function Consultation({ title, description, isBasic }: Required<Pick<Props, 'title' | 'description' | 'isBasic'>>) {
  const { translate } = useLocalization();
  const { profile } = useAuth();
  // Holds the chosen mode while the disclaimer is open; undefined means that it is hidden.
  const [mode, setMode] = useState<Mode>();
  const hide = () => setMode(undefined);

  // Returns a press handler, so `choose('video')` in the JSX does nothing until the button is
  // tapped. A returning user then sees the disclaimer for "video", and a new one gets the intro
  // with "video" as the next route.
  const choose = (chosen: Mode) => () => {
    if (visited(profile, 'Free Doctor Consultation')) setMode(chosen);
    else open('FreeDoctorSplash', { nextRoute: chosen });
  };
  // `hide` clears the mode only for the next render. This call still sees the chosen value, so
  // `title: mode` below passes "audio" after a tap on audio.
  function proceed() {
    hide();
    // `title` carries the consultation mode here; the texts shown on this screen go under the
    // `feedback` names, which the component reads back from its route.
    open('DoctorSelectMember', {
      title: mode,
      isDailyAssessmentJourney: true,
      feedbackTitle: title,
      feedbackDescription: description,
      isBasic,
    });
  }
  return (
    <>
      <View style={styles.calls}>
        <OrvantaButton
          variant="primary-reverse"
          icon={Video}
          text={translate('dailyhealthassessment', 'dailyhealthassessment_premium_tier_video_call_text')}
          onPress={choose('video')}
          style={styles.call}
        />
        <OrvantaButton
          variant="primary-reverse"
          icon={Phone}
          text={translate('dailyhealthassessment', 'dailyhealthassessment_premium_tier_audio_call_text')}
          onPress={choose('audio')}
          style={styles.call}
        />
      </View>
      <OrvantaButton
        isFullWidth
        variant="primary-reverse"
        icon={MessageCircleMore}
        text={translate('dailyhealthassessment', 'dailyhealthassessment_premium_tier_chat_text').trim()}
        onPress={choose('chat')}
      />
      <DisclaimerModal isVisible={!!mode} onPressClose={hide} onPressBackdrop={hide} onPressContinue={proceed} />
    </>
  );
}

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', alignSelf: 'stretch', marginTop: 12 },
  tile: { flex: 1, alignItems: 'center', gap: 8, paddingHorizontal: 4 },
  line: { borderLeftWidth: 1, borderColor: COLORS.blue5 },
  label: { ...textStyles.regular, textAlign: 'center' },
  calls: { flexDirection: 'row', gap: 12 },
  call: { flex: 1 },
});
