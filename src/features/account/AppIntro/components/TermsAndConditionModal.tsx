/*
 * Shows the privacy notice in a tall sheet with a button to accept below it. The button stands
 * outside the notice's scroll view, so it stays in reach at any scroll position. A link in the
 * notice goes to `page.show`, and the web page appears in a second sheet beside this one, driven
 * by `page.sheet`.
 */
import { StyleSheet, View } from 'react-native';
import { useLocalization } from '@/state/LocalizationProvider';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { Modal } from '@/ui/sheets/Modal';
import { ModalWithWebview } from '@/ui/sheets/ModalWithWebview/ModalWithWebview';
import { useWebPage } from '@/ui/sheets/ModalWithWebview/useWebPage';
import { PrivacyNotice } from '../PrivacyNotice';

type Props = {
  /**
   * Controlled by the parent: none of the callbacks hides the sheet here, so each has to do that
   * itself, including `acceptAndContinue`.
   */
  isVisible?: boolean;
  onPressClose: () => void;
  onPressBackdrop: () => void;
  acceptAndContinue: () => void;
};

/** The declaration and the privacy notice. The user can accept without scrolling to the end. */
export function TermsAndConditionModal({ isVisible = false, onPressClose, onPressBackdrop, acceptAndContinue }: Props) {
  const { translate } = useLocalization();
  // One hook serves both sides: `show` receives the pressed address, `sheet` holds the props of
  // the web view.
  const page = useWebPage();
  return (
    <>
      <Modal
        isVisible={isVisible}
        title={translate('appintro', 'declaration_n_disclamer_button')}
        height="94%"
        onPressClose={onPressClose}
        onPressBackdrop={onPressBackdrop}
      >
        <PrivacyNotice
          namespace="appintro"
          introduction={translate('appintro', 'disclamer_para')}
          onPressLink={page.show}
        />
        <View style={styles.foot}>
          <OrvantaButton
            isFullWidth
            text={translate('appintro', 'accept_n_continue_button')}
            onPress={acceptAndContinue}
          />
        </View>
      </Modal>
      <ModalWithWebview {...page.sheet} />
    </>
  );
}

const styles = StyleSheet.create({ foot: { paddingVertical: 12, paddingHorizontal: 16 } });
