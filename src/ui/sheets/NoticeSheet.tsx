import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { textStyles } from '@/base/theme/textStyles';
import { fontStyles } from '@/base/theme/theme';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { FontedText } from '@/ui/text/FontedText';
import { Modal } from './Modal';

type Props = {
  isVisible: boolean;
  title?: string;
  /** A text, or several pieces. */
  text?: ReactNode;
  button: string;
  /** Called by the close icon, backdrop, hardware back button, and a button without its own action. Without it the sheet stays. */
  onClose?: () => void;
  onPress?: () => void;
  /** The label of a second button, which closes the sheet. */
  closeButton?: string;
};

/** A notice with one main action. */
export const NoticeSheet = ({ isVisible, title, text, button, onClose, onPress = onClose, closeButton }: Props) => (
  <Modal isVisible={isVisible} showCloseButton={!!onClose} onPressClose={onClose} onPressBackdrop={onClose}>
    <View style={styles.content}>
      <FontedText role="heading" text={title} style={fontStyles.h3} />
      {typeof text === 'string' ? <FontedText text={text} style={styles.text} /> : text}
      <OrvantaButton isFullWidth text={button} onPress={onPress} style={styles.button} />
      {closeButton && <OrvantaButton isFullWidth variant="secondary" text={closeButton} onPress={onClose} />}
    </View>
  </Modal>
);

const styles = StyleSheet.create({
  content: { paddingHorizontal: 16, paddingTop: 20, paddingBottom: 24, gap: 12 },
  text: textStyles.large,
  button: { marginTop: 16 },
});
