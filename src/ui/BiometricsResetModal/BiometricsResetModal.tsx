import { StyleSheet, View } from 'react-native';
import { fontStyles } from '../../base/theme';
import { FontedText } from '../FontedText/FontedText';
import { Modal } from '../Modal/Modal';
import { OrvantaButton } from '../OrvantaButton/OrvantaButton';

type Props = {
  isVisible?: boolean;
  onPressClose?: () => void;
  /** The backdrop or the hardware back key. */
  onPressBackdrop?: () => void;
  onPressCancel?: () => void;
  onPressContinue?: () => void;
};

/** Biometric login on this phone belongs to another user: shall it change hands? */
export const BiometricsResetModal = ({
  isVisible = false,
  onPressClose,
  onPressBackdrop,
  onPressCancel,
  onPressContinue,
}: Props) => (
  <Modal isVisible={isVisible} onPressClose={onPressClose} onPressBackdrop={onPressBackdrop}>
    <View style={styles.content}>
      <FontedText
        role="heading"
        text="Biometric login has previously been set for different user credential in this device."
        style={fontStyles.h3}
      />
      <FontedText
        text="If you enable the biometric login for the new user then you will no longer be able to use the biometric login for previously linked credential."
        style={styles.text}
      />
      <View style={styles.buttons}>
        <OrvantaButton variant="secondary" text="Cancel" onPress={onPressCancel} style={styles.button} />
        <OrvantaButton text="Continue" onPress={onPressContinue} style={styles.button} />
      </View>
    </View>
  </Modal>
);

const styles = StyleSheet.create({
  content: { margin: 16 },
  text: { marginTop: 10, marginBottom: 30, fontFamily: 'NotoSans-Regular', fontSize: 16, lineHeight: 23 },
  buttons: { flexDirection: 'row', justifyContent: 'space-between' },
  button: { width: '48%' },
});
