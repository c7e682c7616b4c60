import { StyleSheet, View } from 'react-native';
import { fontFamily } from '@/base/theme/theme';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { Picture } from '@/ui/photos/Picture';
import { Modal } from '@/ui/sheets/Modal';
import { FontedText } from '@/ui/text/FontedText';

type Props = { isVisible: boolean; message: string; onClose: () => void };

/** Thanks the user for the rating. */
export const ConfirmationModal = ({ isVisible, message, onClose }: Props) => (
  <Modal isVisible={isVisible} divider={false} onPressClose={onClose}>
    <View style={styles.content}>
      <Picture source={require('./pictures/tick.svg')} contentFit="contain" style={styles.tick} />
      <FontedText text={message} role="status" style={styles.message} />
      <OrvantaButton text="Done" isFullWidth onPress={onClose} />
    </View>
  </Modal>
);

const styles = StyleSheet.create({
  content: { padding: 16, gap: 20, alignItems: 'center' },
  tick: { width: 102, height: 70 },
  message: { fontFamily: fontFamily.NotoSans.Bold, fontSize: 16, lineHeight: 23, textAlign: 'center' },
});
