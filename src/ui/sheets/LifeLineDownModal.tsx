/*
 * Shows a maintenance notice with a heading, a paragraph and a single button on the standard
 * sheet, without the header's divider. It keeps no state, so the caller shows and hides it.
 */
import { StyleSheet, View } from 'react-native';
import { fontStyles } from '@/base/theme/theme';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { FontedText } from '@/ui/text/FontedText';
import { Modal } from './Modal';

type Props = {
  isVisible?: boolean;
  /**
   * Replaces only the paragraph; the heading is fixed.
   */
  txtValue?: string;
  cancelButtonText?: string;
  /**
   * The button, the close icon and the backdrop have separate handlers. A caller that wants all
   * three to dismiss the sheet must pass a handler to each.
   */
  onPressCancel?: () => void;
  onPressClose?: () => void;
  /** Called by the backdrop or the hardware back button. */
  onPressBackdrop?: () => void;
};

/** The policy system is down for planned work. */
export const LifeLineDownModal = ({
  isVisible = false,
  txtValue = 'App is under maintenance. Thank you for your patience! Please check back soon for an improved experience.',
  cancelButtonText = 'Cancel',
  onPressCancel,
  onPressClose,
  onPressBackdrop,
}: Props) => (
  <Modal isVisible={isVisible} divider={false} onPressClose={onPressClose} onPressBackdrop={onPressBackdrop}>
    <View style={styles.content}>
      <FontedText role="heading" text="App is under maintenance." style={fontStyles.h2} />
      <FontedText text={txtValue} style={styles.text} />
      <OrvantaButton text={cancelButtonText} isFullWidth onPress={onPressCancel} />
    </View>
  </Modal>
);

const styles = StyleSheet.create({
  content: { padding: 16 },
  text: { marginTop: 10, marginBottom: 24, fontFamily: 'OrvantaCircular-Normal', fontSize: 16, lineHeight: 23 },
});
