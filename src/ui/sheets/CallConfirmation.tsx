/*
 * Puts a bare sheet with two buttons over the screen: one opens a `tel:` address for the given
 * number, the other only dismisses. Visibility stays with the caller, so cancel and the backdrop
 * report through the same callback and nothing here hides the sheet itself.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { fontFamily, primaryBlueColor } from '@/base/theme/theme';
import { openAddress } from '@/platform/app';
import { useInsets } from '@/ui/pages/useInsets';
import { FontedText } from '@/ui/text/FontedText';
import { Sheet } from './Sheet/Sheet';

type Props = {
  phoneNumber: string;
  isModalVisible: boolean;
  /** The caller hides the sheet. */
  onCloseModal: () => void;
};

/** Asks before a number is dialled. */
export function CallConfirmation({ phoneNumber, isModalVisible, onCloseModal }: Props) {
  // The bottom inset is added to 12 points of padding, so an inset of 34 lifts the buttons by 46.
  const { bottom } = useInsets();
  // The empty catch keeps a refused address from becoming an unhandled rejection. Dialling does
  // not call `onCloseModal`, so the sheet stays up until the caller hides it.
  const call = () => void openAddress(`tel:${phoneNumber}`).catch(() => {}); // a tablet cannot call
  const button = (text: string, color: string, onPress: () => void) => (
    <Pressable role="button" onPress={onPress} style={({ pressed }) => [styles.button, pressed && { opacity: 0.7 }]}>
      <FontedText text={text} color={color} style={styles.text} />
    </Pressable>
  );
  return (
    <Sheet isVisible={isModalVisible} isBare backdropOpacity={0.4} onPressBackdrop={onCloseModal}>
      <View pointerEvents="box-none" style={[styles.buttons, { paddingBottom: 12 + bottom }]}>
        {button(`Call ${phoneNumber}`, COLORS.red, call)}
        {button('Cancel', primaryBlueColor, onCloseModal)}
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  buttons: { alignItems: 'center', gap: 8 },
  button: {
    width: '95%',
    minHeight: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
    backgroundColor: '#ffffffe6',
  },
  text: { fontFamily: fontFamily.NotoSans.SemiBold, fontSize: 18, lineHeight: 24 },
});
