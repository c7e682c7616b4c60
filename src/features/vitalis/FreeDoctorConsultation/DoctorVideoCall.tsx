/*
 * Runs a video consultation from the search for a doctor to the closing page. `openCall` creates
 * one call per mounted screen, and its store decides which of three views is shown: the calling
 * page until there is both a booking and a meeting, then the meeting, and the closing page once
 * the call has ended. Leaving from the closing page asks for a rating, while hanging up on the
 * calling page or leaving the busy sheet does not.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import PhoneOff from 'lucide-react-native/icons/phone-off';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useStore } from 'zustand';
import { externalUrl } from '@/base/partnerPages';
import type { Place } from '@/features/shared/EntryRules/places';
import { HIDE_PARTNER_HEADER } from '@/features/vitalis/HealthMart/hidePartnerHeader';
import { useAwakePhone } from '@/platform/keepAwake';
import { useAuth } from '@/state/AuthProvider';
import { useLocalization } from '@/state/LocalizationProvider';
import { useTimeout } from '@/state/TimeoutProvider';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { showErrorToast } from '@/ui/feedback/OrvantaToast/OrvantaToast';
import { ToastPopup } from '@/ui/feedback/ToastPopup';
import { TouchGuard } from '@/ui/pages/Appear/TouchGuard';
import { Picture } from '@/ui/photos/Picture';
import { ModalWithWebview } from '@/ui/sheets/ModalWithWebview/ModalWithWebview';
import { useWebPage } from '@/ui/sheets/ModalWithWebview/useWebPage';
import { ConfirmationExitModal } from './ConfirmationExitModal';
import { CallingAnimation } from './components/CallingAnimation';
import { CallPage } from './components/CallPage';
import { Meeting } from './components/Meeting';
import FreeDoctorConsultation from './FreeDoctorConsultation';
import { type ConsultationJourneyParams, leaveFor, placeAfterConsultation } from './journey';
import { JITSI_URL } from './meetingPage';
import { rateConsultation } from './rateConsultation';
import { openCall, roomOf } from './videoCall';

type Props = StaticScreenProps<ConsultationJourneyParams | undefined>;

/** Without parameters (a deep link, for example) no doctor was requested, so it shows the mode picker. */
export default function DoctorVideoCall({ route: { params } }: Props) {
  // The inner component keeps its hooks away from the case without parameters; otherwise a call
  // would start and the phone would be kept awake behind the mode picker.
  return params ? <Call params={params} /> : <FreeDoctorConsultation route={{ params }} />;
}

function Call({ params }: { params: ConsultationJourneyParams }) {
  const { translate } = useLocalization();
  const uuid = useAuth().profile?.uuid;
  useAwakePhone(); // a sleeping iPhone would miss the doctor's answer
  const { setIsCalling } = useTimeout();
  const shop = useWebPage();

  // Created once by the initializer function, so re-renders keep the same call. The visitor data
  // is a copy from the first render, and later changes to `params` or `uuid` are not picked up.
  const [call] = useState(() =>
    openCall({
      visitor: { ...params, uuid },
      onFail: () => showErrorToast('Something went wrong while initiating the video call'),
    }),
  );
  // The call starts after mounting, and `leave` runs on unmount however the screen is left, so no
  // exit handler below has to end the call itself.
  useEffect(() => {
    call.start();
    return call.leave;
  }, [call]);
  // No selector is given, so any change in the store re-renders the screen. `hasEnded` is tested
  // first in the markup: a booking that still exists after the call cannot bring the meeting back.
  const { booking, isBusy, isMeeting, hasEnded } = useStore(call.store);

  // Nobody touches the phone during a meeting, so the idle timeout is paused.
  useEffect(() => {
    // The cleanup runs when the meeting ends and also when the screen unmounts in the middle of
    // one, so the idle timeout cannot stay paused after this screen is gone.
    if (!isMeeting) return;
    setIsCalling(true);
    return () => setIsCalling(false);
  }, [isMeeting, setIsCalling]);

  // The second argument is true here and false in the chat. Both the hang-up button and the
  // closing page's close control lead to this place.
  const over = placeAfterConsultation(params, true);
  // Used while the user is still waiting for a doctor or for the meeting, so there is nothing to
  // rate yet.
  const leave = () => leaveFor(over);

  // For the closing page only, where a meeting has taken place. The rating is triggered before the
  // navigation, with either the usual place or the dashboard as target.
  function rateAndLeave(place: Place) {
    rateConsultation('video');
    leaveFor(place);
  }
  // Shared by the calling page and the busy sheet, so that both show the same icon and text for
  // ending the call. What a press does is added at each place of use.
  const endButton = { icon: PhoneOff, text: translate('freedoctorconsultation', 'end_call_button') };

  return (
    <>
      {hasEnded ? (
        <CallPage
          picture={<Picture source={require('./pictures/callEnd.svg')} contentFit="contain" style={styles.picture} />}
          title={translate('freedoctorconsultation', 'modal_ended_text')}
          text={translate('freedoctorconsultation', 'modal_thanks_text')}
          onClose={() => rateAndLeave(over)}
        >
          <OrvantaButton
            variant="primary-reverse"
            isFullWidth
            text={translate('freedoctorconsultation', 'health_mart_button')}
            onPress={() => shop.show(externalUrl.medEasy)}
          />
          <OrvantaButton
            variant="secondary-reverse"
            isFullWidth
            text={translate('freedoctorconsultation', 'home_button')}
            onPress={() => rateAndLeave(['dashboard'])}
          />
        </CallPage>
      ) : booking && isMeeting ? (
        <Meeting server={booking.videoUrl || JITSI_URL} room={roomOf(booking)} onEnd={call.end} />
      ) : (
        <CallPage
          picture={<CallingAnimation isSearching={!booking} imagePath={booking?.doctorImageUrl} />}
          title={booking ? booking.doctorName : translate('freedoctorconsultation', 'video_consultation_title')}
          text={translate('freedoctorconsultation', booking ? 'page_found_text' : 'video_consultation_description')}
        >
          <OrvantaButton {...endButton} variant="primary-reverse" isFullWidth onPress={leave} />
        </CallPage>
      )}
      {/* A double tap on hang-up must not hit a button on the next screen. */}
      {hasEnded && <TouchGuard />}
      <ToastPopup />
      <ConfirmationExitModal
        flag={false}
        isVisible={isBusy && !booking}
        quitText={translate('freedoctorconsultation', 'modal_busy_header')}
        warningText={translate('freedoctorconsultation', 'modal_busy_text')}
        primaryButtonIcon={endButton.icon}
        primaryButtonText={endButton.text}
        onPressProceed={() => leaveFor(['FreeDoctorConsultation'])}
        onPressClose={call.dismissBusy}
      />
      <ModalWithWebview {...shop.sheet} customScript={HIDE_PARTNER_HEADER} />
    </>
  );
}

const styles = StyleSheet.create({ picture: { width: 280, height: 193 } });
