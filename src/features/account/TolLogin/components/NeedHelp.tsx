import { StyleSheet, View } from 'react-native';
import { fontFamily, fontStyles } from '../../../../base/theme';
import { callHotline } from '../../../../platform/callHotline';
import { useLocalization } from '../../../../state/LocalizationProvider';
import { FontedText } from '../../../../ui/FontedText/FontedText';
import { Modal } from '../../../../ui/Modal/Modal';
import { OrvantaButton } from '../../../../ui/OrvantaButton/OrvantaButton';
import { TextLink } from './TextLink';

type Props = {
  isVisible: boolean;
  onPressClose: () => void;
  /** The backdrop or the hardware back key. */
  onPressBackdrop: () => void;
  onPressForgotPassword: () => void;
};

/** For someone who cannot log in. */
export function NeedHelp({ isVisible, onPressClose, onPressBackdrop, onPressForgotPassword }: Props) {
  const { translate } = useLocalization();
  return (
    <Modal
      isVisible={isVisible}
      title={translate('login', 'help')}
      onPressClose={onPressClose}
      onPressBackdrop={onPressBackdrop}
    >
      <View style={styles.content}>
        <FontedText role="heading" text={translate('login', 'forgot_account_password_title')} style={styles.title} />
        <FontedText text={translate('login', 'forgot_account_password_content')} style={styles.text} />
        <TextLink text={translate('login', 'retrieve_your_account')} onPress={callHotline} />
        <TextLink text={translate('login', 'forgot_password_button')} onPress={onPressForgotPassword} />
        <FontedText
          role="heading"
          text={translate('login', 'sign_in_face_id_title')}
          style={[styles.title, styles.second]}
        />
        <FontedText text={translate('login', 'sign_in_face_id_content_1')} style={styles.text} />
        <FontedText text={translate('login', 'sign_in_face_id_content_2')} style={styles.text} />
        <OrvantaButton
          isFullWidth
          variant="secondary"
          text={translate('login', 'call_for_support')}
          onPress={callHotline}
          style={styles.button}
        />
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 16, paddingTop: 20, paddingBottom: 24 },
  title: { ...fontStyles.h3, marginBottom: 8 },
  second: { marginTop: 20 },
  text: { fontFamily: fontFamily.NotoSans.Regular, fontSize: 16, lineHeight: 23, marginBottom: 8 },
  button: { marginTop: 16 },
});
