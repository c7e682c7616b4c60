import { StyleSheet, View } from 'react-native';
import { fontStyles } from '@/base/theme/theme';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { Modal } from '@/ui/sheets/Modal';
import { FontedText } from '@/ui/text/FontedText';

type Props = {
  isVisible?: boolean;
  modalTitle?: string;
  title?: string;
  description?: string;
  cancelButtonText?: string;
  onPressCancel?: () => void;
  onPressClose?: () => void;
  onPressBackdrop?: () => void;
};

/** Terms with one button below them. */
export const TermsAndConditionModal = ({
  isVisible = false,
  modalTitle = '',
  title = '',
  description = '',
  cancelButtonText = 'Close',
  onPressCancel,
  ...closing
}: Props) => (
  <Modal {...closing} isVisible={isVisible} title={modalTitle} divider={false}>
    <View style={styles.content}>
      <FontedText role="heading" text={title} style={fontStyles.h3} />
      <FontedText text={description} style={styles.text} />
      <OrvantaButton isFullWidth text={cancelButtonText} onPress={onPressCancel} />
    </View>
  </Modal>
);

const styles = StyleSheet.create({
  content: { gap: 16, paddingHorizontal: 16, paddingBottom: 16 },
  text: { ...fontStyles.body, lineHeight: 23 },
});
