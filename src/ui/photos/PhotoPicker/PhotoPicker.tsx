/*
 * Runs the whole dialog around picking a photo: a sheet of sources, the system's picker, and a
 * follow-up sheet when no photo comes back. A press or a new `resumeAction` leads to `pick`, which
 * hides the sheets, waits for the answer and then branches. A cancel or a refusal closes the
 * source sheet through the parent and may raise a question; a photo goes to `onPicked`.
 */
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { fontFamily } from '@/base/theme/theme';
import { openAppSettings } from '@/platform/app';
import type { PickedImage } from '@/platform/formFileTypes';
import { pickPhoto } from '@/platform/photoPicker';
import type { PhotoSettings, PhotoSource } from '@/platform/photoPickerTypes';
import { useLocalization } from '@/state/LocalizationProvider';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { Modal } from '@/ui/sheets/Modal';
import { FontedText } from '@/ui/text/FontedText';
import { BackDropModal } from '../ImageCropper/BackDropModal';
import { AccessParagraph } from './AccessParagraph';
import { photoSheetStyles } from './photoSheetStyles';

type AccessSheet = { title?: string; body?: ReactNode };

export type PhotoPickerProps = {
  isVisible: boolean;
  /** Called when the source sheet must close: the user cancelled or denied the permission. */
  closeModal: () => void;
  settings: PhotoSettings;
  /**
   * The source sheet reappears after the pick unless the caller sets `isVisible` to false.
   */
  onPicked: (image: PickedImage, source: PhotoSource) => void;
  access?: Partial<Record<PhotoSource, AccessSheet>>;
  /** Asks after a cancel whether to go on. */
  asksBeforeLeaving?: boolean;
  /** "Proceed" in that question opens the source again. */
  canResume?: boolean;
  /** A new value opens that source at once. */
  resumeAction?: string | null;
  /** Shown beside the two photo sources. */
  moreSource?: { text: string; pick: () => Promise<void> };
};

const noAccess = { camera: 'label_noaccess_camera', gallery: 'label_noaccess_photo_lib' } as const;

/** The sheets behind `ImageCropper` and `ImageAndDocumentPicker`. */
export function PhotoPicker({
  isVisible,
  closeModal,
  settings,
  onPicked,
  access = {},
  asksBeforeLeaving = true,
  canResume = false,
  resumeAction,
  moreSource,
}: PhotoPickerProps) {
  const { translate } = useLocalization();
  const { width } = useWindowDimensions();
  // Names the follow-up sheet that is open: the question after a cancel, or the access sheet for a
  // source. A single value keeps the two from showing together.
  const [question, setQuestion] = useState<'leave' | PhotoSource>();
  // Kept apart from `question`, so the access sheet still has its texts once `hide` has cleared
  // that.
  const [refused, setRefused] = useState<PhotoSource>('camera');
  const [isPicking, setIsPicking] = useState(false);
  // A ref changes at once, so it stops a second tap that comes before the next render. The state
  // beside it just hides the sheets.
  const isBusy = useRef(false);
  // Set before the leave question can appear, so "Proceed" knows which source to reopen.
  const lastCancelled = useRef<PhotoSource>(null);

  /** iOS presents its pickers below our sheets, so the sheets hide meanwhile. */
  async function withoutSheets<Answer>(work: () => Promise<Answer>) {
    if (isBusy.current) return undefined;
    isBusy.current = true;
    setIsPicking(true);
    // A rejected pick turns into undefined. The flags below are then still reset, and `pick` does
    // nothing further.
    const answer = await work().catch(() => undefined);
    isBusy.current = false;
    setIsPicking(false);
    return answer;
  }

  async function pick(source: PhotoSource) {
    const answer = await withoutSheets(() => pickPhoto(source, settings));
    if (answer === 'cancelled') {
      lastCancelled.current = source;
      closeModal();
      if (asksBeforeLeaving) setQuestion('leave');
    } else if (answer === 'refused') {
      closeModal();
      setRefused(source);
      setQuestion(source);
    } else if (answer) {
      // "Proceed" leaves the question set while the picker is open; without this line it would
      // come back after a successful photo.
      setQuestion(undefined);
      onPicked(answer, source);
    }
  }

  // Any value but "camera" opens the library. As an effect event it uses the latest callbacks
  // without making the effect run again when they change.
  const resume = useEffectEvent((source: string) => void pick(source === 'camera' ? 'camera' : 'gallery'));
  // Runs on mount too if a value is present. To open the same source twice, the caller must change
  // the value in between.
  useEffect(() => {
    if (resumeAction) resume(resumeAction);
  }, [resumeAction]);

  const hide = () => setQuestion(undefined);
  // The texts are React keys, so the extra source needs one of its own. It runs under the same
  // lock as the photo sources.
  const rows = [
    { text: translate('imagecropper', 'label_take_photo'), onPress: () => pick('camera') },
    { text: translate('imagecropper', 'label_upload_photo'), onPress: () => pick('gallery') },
    ...(moreSource ? [{ text: moreSource.text, onPress: () => withoutSheets(moreSource.pick) }] : []),
  ];
  return (
    <>
      <Modal isVisible={isVisible && !isPicking} onPressClose={closeModal}>
        <View style={styles.rows}>
          {rows.map(({ text, onPress }) => (
            <Pressable
              key={text}
              role="button"
              onPress={onPress}
              style={({ pressed }) => [styles.row, pressed && styles.pressed]}
            >
              <FontedText text={text} style={styles.rowText} />
            </Pressable>
          ))}
        </View>
      </Modal>
      <Modal isVisible={question === 'camera' || question === 'gallery'} onPressClose={hide}>
        <View style={[photoSheetStyles.body, { paddingBottom: width * 0.04 }]}>
          <FontedText
            role="heading"
            text={access[refused]?.title ?? translate('imagecropper', noAccess[refused])}
            style={photoSheetStyles.title}
          />
          {access[refused]?.body || <AccessParagraph />}
          <OrvantaButton
            isFullWidth
            text={translate('imagecropper', 'label_go_to_settings')}
            onPress={() => {
              // Closed here, so that the sheet is gone when the user returns from the settings.
              hide();
              openAppSettings();
            }}
          />
        </View>
      </Modal>
      <BackDropModal
        isVisible={question === 'leave' && !isPicking}
        onPressClose={hide}
        onPressBackdrop={hide}
        onPressProceed={() => (canResume ? pick(lastCancelled.current ?? 'gallery') : hide())}
      />
    </>
  );
}

const styles = StyleSheet.create({
  rows: { paddingHorizontal: 16, paddingBottom: 16 },
  row: {
    minHeight: 56,
    justifyContent: 'center',
    marginHorizontal: 16,
    borderBottomWidth: 1,
    borderColor: COLORS.gray,
  },
  pressed: { backgroundColor: COLORS.selected },
  rowText: { fontFamily: fontFamily.NotoSans.Regular, fontSize: 17, lineHeight: 24 },
});
