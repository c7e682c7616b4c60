/*
 * Draws a sheet with a title, a text and one button to proceed. It keeps no state: the parent
 * shows it and decides what each press does. In `PhotoPicker`, proceeding either opens the last
 * source again or just hides the sheet.
 */
import { View } from 'react-native';
import { useLocalization } from '@/state/LocalizationProvider';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { Modal } from '@/ui/sheets/Modal';
import { FontedText } from '@/ui/text/FontedText';
import { photoSheetStyles } from '../PhotoPicker/photoSheetStyles';

type Props = {
  isVisible?: boolean;
  onPressClose?: () => void;
  onPressBackdrop?: () => void;
  /**
   * The sheet does not hide itself after this press, so the handler has to see to `isVisible`.
   */
  onPressProceed?: () => void;
};

/** Comes up when the user leaves the camera or the library without a photo. */
export function BackDropModal({ isVisible = false, onPressClose, onPressBackdrop, onPressProceed }: Props) {
  const { translate } = useLocalization();
  return (
    <Modal isVisible={isVisible} onPressClose={onPressClose} onPressBackdrop={onPressBackdrop}>
      <View style={photoSheetStyles.body}>
        <FontedText
          role="heading"
          text={translate('imagecropper', 'camera_quit_popup_title')}
          style={photoSheetStyles.title}
        />
        <FontedText text={translate('imagecropper', 'camera_quit_popup_details')} style={photoSheetStyles.text} />
        <OrvantaButton isFullWidth text={translate('imagecropper', 'label_proceed')} onPress={onPressProceed} />
      </View>
    </Modal>
  );
}
