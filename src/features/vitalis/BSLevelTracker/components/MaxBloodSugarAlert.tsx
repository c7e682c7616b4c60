/*
 * Shows a modal with a warning badge, a message and two stacked buttons. It holds no state: the
 * caller controls visibility and handles both presses, and membership changes nothing but the
 * wording of the first button.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { fontStyles } from '@/base/theme/theme';
import { useLocalization } from '@/state/LocalizationProvider';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { Modal } from '@/ui/sheets/Modal';
import { FontedText } from '@/ui/text/FontedText';

/**
 * The modal's own props pass through, except the two set here: `showAlert` takes the place of
 * `isVisible`, and the content is fixed.
 */
type Props = Omit<ComponentProps<typeof Modal>, 'isVisible' | 'children'> & {
  showAlert?: boolean;
  isPremiumUser?: boolean;
  /**
   * Neither press hides the alert by itself. It stays up until the caller sets `showAlert` to
   * false or leaves the screen.
   */
  onPrimaryBtnPress: () => void;
  onSecondaryBtnPress: () => void;
};

/** Sends a user with a dangerous level to a doctor. Only its buttons dismiss it. */
export function MaxBloodSugarAlert({
  showAlert = false,
  isPremiumUser = false,
  onPrimaryBtnPress,
  onSecondaryBtnPress,
  ...sheet
}: Props) {
  const { translate } = useLocalization();
  // Picks a translation key, not a text. Both keys must exist under `bloodsugarlevel`.
  const consult = isPremiumUser ? 'free_doctor_consultation_button_premium' : 'free_doctor_consultation_button';
  return (
    <Modal {...sheet} isVisible={showAlert}>
      <View style={styles.body}>
        <LinearGradient aria-hidden colors={[COLORS.dangerTop, COLORS.dangerFoot]} style={styles.badge}>
          <FontedText text="!" style={styles.mark} />
        </LinearGradient>
        <FontedText
          role="alert"
          text={translate('bloodsugarlevel', 'max_blood_sugar_alert_content')}
          style={styles.text}
        />
        <OrvantaButton isFullWidth text={translate('bloodsugarlevel', consult)} onPress={onPrimaryBtnPress} />
        <OrvantaButton
          isFullWidth
          variant="secondary"
          text={translate('bloodsugarlevel', 'label_go_to_home')}
          onPress={onSecondaryBtnPress}
        />
      </View>
    </Modal>
  );
}

/**
 * The badge's radius is half its side of 64, which makes it a circle.
 */
const styles = StyleSheet.create({
  body: { alignItems: 'center', gap: 16, padding: 16 },
  badge: { width: 64, height: 64, borderRadius: 32, alignItems: 'center', justifyContent: 'center' },
  mark: { ...fontStyles.h1, lineHeight: 36, color: COLORS.white },
  text: { ...fontStyles.h4, lineHeight: 24, textAlign: 'center', marginBottom: 16 },
});
