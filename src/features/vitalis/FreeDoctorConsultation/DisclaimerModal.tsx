import { StyleSheet, View } from 'react-native';
import { useLocalization } from '../../../state/LocalizationProvider';
import { Modal } from '../../../ui/Modal/Modal';
import { OrvantaButton } from '../../../ui/OrvantaButton/OrvantaButton';
import { PopupTandC } from '../../../ui/PopupTandC/PopupTandC';
import { disclaimerData } from './disclaimerData';

type Props = {
  isVisible: boolean;
  onPressClose: () => void;
  /** The backdrop or the hardware back key. */
  onPressBackdrop: () => void;
  onPressContinue: () => void;
};

/** Stands before services of partners. "Continue" is the consent; the caller hides the sheet. */
export function DisclaimerModal({ isVisible, onPressClose, onPressBackdrop, onPressContinue }: Props) {
  const { translate } = useLocalization();
  return (
    <Modal isVisible={isVisible} onPressClose={onPressClose} onPressBackdrop={onPressBackdrop}>
      <View style={styles.body}>
        <PopupTandC
          contentFirst={translate('dailyhealthassessment', 'dailyhealthassessment_disclaimer_text_1')}
          contentSecond={translate('dailyhealthassessment', 'dailyhealthassessment_disclaimer_text_2')}
          contentThird={translate('dailyhealthassessment', 'dailyhealthassessment_disclaimer_text_3')}
          modalTitle={translate('bmicalculator', 'label_disclaimer')}
          modalButtonText={translate('bmicalculator', 'label_close')}
          disclaimerModalContent={disclaimerData(translate)}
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
