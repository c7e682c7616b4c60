/*
 * Draws a sheet that asks whether to remove the present photo or change it. Like `BackDropModal`
 * it keeps no state and passes each press to the parent, which does the work and hides the sheet
 * through `isVisible`.
 */
import { StyleSheet, View } from 'react-native';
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
   * Runs on the first press, with no further question in this sheet.
   */
  onPressRemove?: () => void;
  onPressChange?: () => void;
};

/** For a person who has a photo already. */
export function ConfirmationModalProfilePhotoUpload({
  isVisible = false,
  onPressClose,
  onPressBackdrop,
  onPressRemove,
  onPressChange,
}: Props) {
  const { translate } = useLocalization();
  return (
    <Modal isVisible={isVisible} onPressClose={onPressClose} onPressBackdrop={onPressBackdrop}>
      <View style={photoSheetStyles.body}>
        <FontedText
          role="heading"
          text={translate('imagecropper', 'update_photo_modal_text')}
          style={photoSheetStyles.title}
        />
        <View style={styles.buttons}>
          <OrvantaButton
            variant="secondary"
            style={styles.button}
            text={translate('imagecropper', 'label_remove')}
            onPress={onPressRemove}
          />
          <OrvantaButton
            style={styles.button}
            text={translate('imagecropper', 'label_change')}
            onPress={onPressChange}
          />
        </View>
      </View>
    </Modal>
  );
}

/**
 * Two buttons of 48% leave a gap of 4% between them: in a row 300 points wide, each takes 144 and
 * 12 remain.
 */
const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', justifyContent: 'space-between' },
  button: { width: '48%' },
});
