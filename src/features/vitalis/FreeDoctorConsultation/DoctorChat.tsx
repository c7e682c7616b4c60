/*
 * Runs a text consultation with a doctor from connecting to leaving. `openChat` creates one
 * session per mounted screen; the session's store holds the booking and the connected, closed and
 * busy flags, while this component keeps only which question is open and where to go next.
 * Attachments go through `useAttachments`, which works on the same session. Ways out differ: a
 * chat that is still open must first be closed with the partner, a closed one only needs a
 * confirmation, and the busy sheet leaves without a rating.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useStore } from 'zustand';
import { externalUrl } from '@/base/partnerPages';
import { downloadFile } from '@/features/shared/Documents/DownloadAndShare';
import { useNotDownloaded } from '@/features/shared/Documents/useNotDownloaded';
import type { Place } from '@/features/shared/EntryRules/places';
import { HIDE_PARTNER_HEADER } from '@/features/vitalis/HealthMart/hidePartnerHeader';
import { useAuth } from '@/state/AuthProvider';
import { useKeyboard } from '@/state/hooks/useKeyboard';
import { useOneAtATime } from '@/state/hooks/useOneAtATime';
import { useLocalization } from '@/state/LocalizationProvider';
import { OrvantaToast, showErrorToast } from '@/ui/feedback/OrvantaToast/OrvantaToast';
import { ToastPopup } from '@/ui/feedback/ToastPopup';
import { HeaderAnimatedTolV2 } from '@/ui/headers/HeaderAnimatedTolV2/HeaderAnimatedTolV2';
import { KeyboardRoom } from '@/ui/pages/KeyboardRoom';
import { useInsets } from '@/ui/pages/useInsets';
import { ImageAndDocumentPicker } from '@/ui/photos/ImageAndDocumentPicker';
import { ExitModal } from '@/ui/sheets/ExitModal';
import { ModalWithWebview } from '@/ui/sheets/ModalWithWebview/ModalWithWebview';
import { useWebPage } from '@/ui/sheets/ModalWithWebview/useWebPage';
import { MarkedParagraph } from '@/ui/text/Paragraph/Paragraph';
import { fileAt } from './attachments';
import { ConfirmationExitModal } from './ConfirmationExitModal';
import { type ChatMessage, getDefaultMessages, isOver, openChat } from './chat';
import { ChatEnd } from './components/ChatEnd';
import { Composer } from './components/Composer';
import { Conversation } from './components/Conversation';
import { PreviewImage } from './components/PreviewImage';
import FreeDoctorConsultation from './FreeDoctorConsultation';
import { type ConsultationJourneyParams, leaveFor, placeAfterConsultation } from './journey';
import { rateConsultation } from './rateConsultation';
import { useAttachments } from './useAttachments';

type Props = StaticScreenProps<ConsultationJourneyParams | undefined>;

/** Without parameters (a deep link, for example) no doctor was requested, so it shows the mode picker. */
export default function DoctorChat({ route: { params } }: Props) {
  // `Chat` is a separate component so that its hooks run only when there are parameters. Merging
  // the two would open a session even when the mode picker is shown.
  return params ? <Chat params={params} /> : <FreeDoctorConsultation route={{ params }} />;
}

function Chat({ params }: { params: ConsultationJourneyParams }) {
  const { translate } = useLocalization();
  const uuid = useAuth().profile?.uuid;
  // The bottom inset pads the page only while the keyboard is hidden. With the keyboard up the
  // padding is 0, which leaves no empty strip between the composer and the keys.
  const { bottom } = useInsets();
  const { isKeyboardVisible } = useKeyboard();
  const oneAtATime = useOneAtATime();
  const shop = useWebPage();
  const tellNotDownloaded = useNotDownloaded();

  // The initializer function runs on the first render only, so the session survives re-renders.
  // The visitor, the welcome messages and the language are therefore those of that moment; a later
  // change of `params`, `uuid` or `translate` does not reach the session.
  const [chat] = useState(() =>
    openChat({
      visitor: { ...params, uuid },
      welcome: getDefaultMessages(translate),
      onFail: () => showErrorToast(translate('freedoctorconsultation', 'chat_error')),
    }),
  );
  // Connecting waits for the mount and `leave` is the cleanup, so every way of unmounting the
  // screen ends in `leave`, including one that skips the questions below. `leave` is handed over
  // as a bare function and must work without `this`.
  useEffect(() => {
    chat.start();
    return chat.leave;
  }, [chat]);
  // Each value has its own selector, so the page re-renders when one of these four results changes
  // and not on every change in the store, such as a new message.
  const booking = useStore(chat.store, (state) => state.booking);
  // The composer needs both conditions: it is absent before the first connection and goes away
  // again once `isOver` holds.
  const isWritable = useStore(chat.store, (state) => state.hasConnected && !isOver(state));
  const isClosed = useStore(chat.store, (state) => state.isClosed);
  // Busy alone does not show the sorry sheet. It also needs a missing booking and no open
  // question, so the sheet never competes with the quit or warning sheet.
  const isBusy = useStore(chat.store, (state) => state.isBusy);

  const { attach, photo, drop, sendPhoto, picker } = useAttachments(chat);
  // One value drives both confirmation sheets, so at most one of them is visible; undefined means
  // neither.
  const [question, setQuestion] = useState<'quit' | 'warning'>();
  const [isGoingHome, setIsGoingHome] = useState(false);

  // A chat that is already closed goes to the warning, whose button leaves at once. Otherwise the
  // quit question comes first, because its button has to close the chat with the partner.
  const close = () => setQuestion(isClosed ? 'warning' : 'quit');

  // Shared end of the quit and warning paths: it clears the question, triggers the rating for a
  // chat and then navigates. The busy sheet calls `leaveFor` directly, because no consultation
  // took place that could be rated.
  function leave(place: Place) {
    setQuestion(undefined);
    rateConsultation('chat');
    leaveFor(place);
  }

  /** The screen stays open until the partner has closed the chat; otherwise the doctor would keep waiting. */
  const quit = () =>
    oneAtATime(async (isStillOpen) => {
      // A rejected request becomes false, so a thrown error and a negative answer take the same
      // path: a toast, and the question stays open for another attempt.
      const hasClosed = await chat.close().catch(() => false);
      if (!hasClosed) return showErrorToast('Something went wrong while closing the chat');
      // The user may have left the screen while the request was running. Going on would then
      // navigate away from wherever they are now.
      if (!isStillOpen()) return;
      OrvantaToast.onPress(); // dismisses the toast of an earlier attempt
      leave(placeAfterConsultation(params, false));
    });

  // Home and shop, offered at the end of the conversation, both lead to the warning. `isGoingHome`
  // decides where its button goes: the dashboard if it is set or if `endConsultationRoute` is
  // given, otherwise the mode picker.
  function warn(isForHome: boolean) {
    if (isForHome) setIsGoingHome(true);
    setQuestion('warning');
  }

  // The message text is what identifies the file. If `fileAt` finds none in it, or the text is
  // missing and defaults to an empty string, the user gets the same notice as for a failed
  // download.
  function download({ text = '' }: ChatMessage) {
    const file = fileAt(text);
    if (file) void downloadFile({ ...file, onFail: tellNotDownloaded });
    else tellNotDownloaded();
  }

  // The two texts are joined without a space, so any gap between them has to come from the
  // translation. The asterisks mark the second part for `MarkedParagraph`.
  const accessText = (purpose: 'camera_permission' | 'library_permission') => (
    <MarkedParagraph
      text={`${translate('freedoctorconsultation', purpose)}**${translate('freedoctorconsultation', 'permission_part_2')}**`}
    />
  );

  // This return must stay below all hooks, since React needs the same hooks on each render. The
  // preview replaces the whole page, but `Chat` itself stays mounted, so the cleanup above does
  // not run and the session goes on while the user decides about the photo.
  if (photo) return <PreviewImage imageSrc={photo.path} onProceed={sendPhoto} onCancel={drop} />;
  return (
    <KeyboardRoom style={styles.page}>
      <HeaderAnimatedTolV2
        headerType="small"
        title={booking?.doctorName || translate('freedoctorconsultation', 'chat_started')}
        showCloseBtn
        onPressClose={close}
        childrenContainerStyles={{ paddingBottom: isKeyboardVisible ? 0 : bottom }}
      >
        <Conversation
          chat={chat}
          patient={[params.selectedFirstName, params.selectedLastName].filter(Boolean).join(' ')}
          onDownload={download}
          end={
            <ChatEnd
              onHome={() => warn(true)}
              onShop={() => {
                // One tap sets the question and opens the shop page, so the warning is still
                // pending when the user closes that page and comes back to the chat.
                warn(false);
                shop.show(externalUrl.medEasy);
              }}
            />
          }
        />
        {isWritable && <Composer chat={chat} onAttach={attach} />}
      </HeaderAnimatedTolV2>
      <ToastPopup />
      <ImageAndDocumentPicker
        {...picker}
        showCameraExitModal={false}
        cameraPermissionText={translate('freedoctorconsultation', 'no_access_photo_camera')}
        customGalleryPickerText={translate('freedoctorconsultation', 'no_access_photo_library')}
        customGetCameraErrorAccessText={() => accessText('camera_permission')}
        customGetGalleryErrorAccessText={() => accessText('library_permission')}
      />
      <ConfirmationExitModal
        flag={false}
        isVisible={question === 'quit'}
        quitText={translate('freedoctorconsultation', 'chat_quit_modal_text')}
        warningText={translate('freedoctorconsultation', 'chat_quit_modal_description')}
        primaryButtonText={translate('freedoctorconsultation', 'proceed_button')}
        onPressProceed={quit}
        onPressClose={() => setQuestion(undefined)}
      />
      <ConfirmationExitModal
        flag={false}
        isVisible={question === 'warning'}
        quitText={translate('freedoctorconsultation', 'chat_warning_modal_text')}
        warningText={translate('freedoctorconsultation', 'chat_warning_modal_description')}
        primaryButtonText={translate('freedoctorconsultation', 'proceed_button')}
        onPressProceed={() =>
          leave([isGoingHome || params.endConsultationRoute ? 'dashboard' : 'FreeDoctorConsultation'])
        }
        onPressClose={() => setQuestion(undefined)}
      />
      <ExitModal
        isVisible={isBusy && !booking && !question}
        titleText={translate('freedoctorconsultation', 'label_chat_sorry')}
        descriptionText={translate('freedoctorconsultation', 'label_try_again')}
        primaryButtonText={translate('freedoctorconsultation', 'home_button')}
        secondaryButtonText={translate('freedoctorconsultation', 'retry_button')}
        onPressPrimaryButton={() => leaveFor(['dashboard'])}
        onPressSecondaryButton={() => leaveFor(['FreeDoctorConsultation'])}
        onPressClose={chat.dismissBusy}
      />
      <ModalWithWebview {...shop.sheet} customScript={HIDE_PARTNER_HEADER} />
    </KeyboardRoom>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
