/*
 * A bottom sheet that puts the consent text above one full-width button. It keeps no state:
 * `isVisible` comes in as a prop, and closing, tapping the backdrop and continuing are passed to
 * three separate callbacks, so the caller can tell consent from dismissal.
 */
import { StyleSheet, View } from 'react-native';
import { dailyConsent } from '@/features/vitalis/Assessments/dailyConsent';
import { useLocalization } from '@/state/LocalizationProvider';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { Consent } from '@/ui/pages/Splash/Consent';
import { Modal } from '@/ui/sheets/Modal';

type Props = {
  isVisible: boolean;
  onPressClose: () => void;
  /** Also called for the hardware back button. */
  onPressBackdrop: () => void;
  onPressContinue: () => void;
};

/** Shown before partner services. "Continue" gives consent; the caller hides the sheet. */
export function DisclaimerModal({ isVisible, onPressClose, onPressBackdrop, onPressContinue }: Props) {
  const { translate } = useLocalization();
  // The disclaimer title and button text stand after the `dailyConsent` spread, so they win if the
  // spread carries the same props. They are read from the `bmicalculator` texts, not from this
  // feature's own group.
  return (
    <Modal isVisible={isVisible} onPressClose={onPressClose} onPressBackdrop={onPressBackdrop}>
      <View style={styles.body}>
        <Consent
          {...dailyConsent(translate)}
          disclaimerModalTitle={translate('bmicalculator', 'label_disclaimer')}
          disclaimerModalButtonText={translate('bmicalculator', 'label_close')}
        />
        <OrvantaButton
          isFullWidth
          text={translate('freedoctorconsultation', 'continue_button')}
          onPress={onPressContinue}
        />
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({ body: { paddingHorizontal: 16, paddingTop: 20, paddingBottom: 24, gap: 20 } });
