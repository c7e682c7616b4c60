/*
 * Lists what a deletion entails and, unless it serves as a mere explanation, offers two buttons
 * below the list. It holds no state: the parent controls the visibility, and each way out is
 * reported through its own callback. Nothing is deleted here, as going on with the deletion is
 * left to onPressProcess.
 */
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontStyles } from '@/base/theme/theme';
import { useLocalization } from '@/state/LocalizationProvider';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { Modal } from '@/ui/sheets/Modal';
import { FontedText } from '@/ui/text/FontedText';

type Props = {
  isVisible?: boolean;
  /**
   * Separate from the backdrop's callback, so a parent can treat the two ways of dismissing
   * differently.
   */
  onPressClose: () => void;
  /** The backdrop or the hardware back button. */
  onPressBackdrop: () => void;
  /**
   * Called by the secondary button. The primary button cancels, so keep the pairing when changing
   * texts or variants.
   */
  onPressProcess?: () => void;
  /**
   * Like onPressProcess, it has no effect with bottomSheet, which leaves out both buttons.
   */
  onPressCancel?: () => void;
  /** Shows only the explanation. */
  bottomSheet?: boolean;
};

/**
 * Each text also serves as the React key of its line, so no two may be equal.
 */
const consequences = [
  'Your account will be permanently deleted and unrecoverable.',
  'All your account data will be permanently deleted and unrecoverable.',
  'Your subscriptions and benefits (if applicable) will become null and void.',
  'Your insurance policies (if applicable) remain unaffected',
];

/** Explains the consequences before an account deletion starts. */
export function AccountDeletionConfirmModal({
  isVisible = false,
  onPressClose,
  onPressBackdrop,
  onPressProcess,
  onPressCancel,
  bottomSheet = false,
}: Props) {
  const { translate } = useLocalization();
  return (
    <Modal isVisible={isVisible} onPressClose={onPressClose} onPressBackdrop={onPressBackdrop}>
      <View style={styles.texts}>
        <FontedText role="heading" text="What does Delete My Account mean?" style={fontStyles.h3} />
        {consequences.map((text) => (
          <View key={text} style={styles.line}>
            <View style={styles.dot} />
            <FontedText text={text} style={styles.text} />
          </View>
        ))}
      </View>
      {!bottomSheet && (
        <View style={styles.buttons}>
          <OrvantaButton
            variant="secondary"
            text={translate('profile', 'deletion_modal_secondary_btn_text')}
            onPress={onPressProcess}
            style={styles.button}
          />
          <OrvantaButton
            text={translate('profile', 'deletion_modal_primary_btn_text')}
            onPress={onPressCancel}
            style={styles.button}
          />
        </View>
      )}
    </Modal>
  );
}

/**
 * The dot's centre lies 9 + 3 = 12 below the top of its line, so it stays beside the first line of
 * a text that wraps. Two buttons of 48% leave a gap of 4% between them.
 */
const styles = StyleSheet.create({
  texts: { padding: 16, paddingBottom: 24, gap: 12 },
  line: { flexDirection: 'row', gap: 12 },
  dot: { width: 6, height: 6, marginTop: 9, borderRadius: 3, backgroundColor: COLORS.darkestgray },
  text: { flex: 1, ...textStyles.large },
  buttons: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginHorizontal: 16,
    paddingVertical: 20,
    borderTopWidth: 1,
    borderColor: COLORS.gray,
  },
  button: { width: '48%' },
});
