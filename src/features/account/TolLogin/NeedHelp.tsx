/*
 * Shows a help sheet with two topics: a forgotten account or password, and signing in by face. The
 * sheet holds no state of its own; the parent controls visibility and supplies the handlers, while
 * requests for support go to the hotline unless another handler is given. The wording comes either
 * wholly from the caller or wholly from the translations, and the layout reads it from one object
 * without knowing which.
 */
import { StyleSheet, View } from 'react-native';
import { textStyles } from '@/base/theme/textStyles';
import { fontStyles } from '@/base/theme/theme';
import { callHotline } from '@/platform/callHotline';
import { useLocalization } from '@/state/LocalizationProvider';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { TextLink } from '@/ui/buttons/TextLink';
import { Modal } from '@/ui/sheets/Modal';
import { FontedText } from '@/ui/text/FontedText';

/**
 * Names every piece of wording on the sheet. A name added here must also be supplied by the
 * translated defaults and by callers that pass their own texts, or the types no longer match.
 */
type Text = 'title' | 'forgotten' | 'ways' | 'retrieve' | 'forgotPassword' | 'face' | 'step1' | 'step2' | 'support';

type Props = {
  texts?: Record<Text, string>;
  /**
   * Runs for both the account retrieval link and the support button at the foot, so by default
   * retrieving an account means a phone call.
   */
  callSupport?: () => void;
  isVisible: boolean;
  onPressClose: () => void;
  /** The backdrop or the hardware back button. */
  onPressBackdrop: () => void;
  onPressForgotPassword: () => void;
};

/** For someone who cannot log in. */
export function NeedHelp({
  texts: given,
  callSupport = callHotline,
  isVisible,
  onPressClose,
  onPressBackdrop,
  onPressForgotPassword,
}: Props) {
  const { translate } = useLocalization();
  // Given texts replace the defaults as a whole, not key by key: a caller who wants only another
  // title must still pass all nine. The translations are looked up only when nothing was given.
  const texts = given ?? {
    title: translate('login', 'help'),
    forgotten: translate('login', 'forgot_account_password_title'),
    ways: translate('login', 'forgot_account_password_content'),
    retrieve: translate('login', 'retrieve_your_account'),
    forgotPassword: translate('login', 'forgot_password_button'),
    face: translate('login', 'sign_in_face_id_title'),
    step1: translate('login', 'sign_in_face_id_content_1'),
    step2: translate('login', 'sign_in_face_id_content_2'),
    support: translate('login', 'call_for_support'),
  };
  return (
    <Modal isVisible={isVisible} title={texts.title} onPressClose={onPressClose} onPressBackdrop={onPressBackdrop}>
      <View style={styles.content}>
        <FontedText role="heading" text={texts.forgotten} style={styles.title} />
        <FontedText text={texts.ways} style={styles.text} />
        <TextLink text={texts.retrieve} onPress={callSupport} />
        <TextLink text={texts.forgotPassword} onPress={onPressForgotPassword} />
        <FontedText role="heading" text={texts.face} style={[styles.title, styles.second]} />
        <FontedText text={texts.step1} style={styles.text} />
        <FontedText text={texts.step2} style={styles.text} />
        <OrvantaButton
          isFullWidth
          variant="secondary"
          text={texts.support}
          onPress={callSupport}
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
  text: { ...textStyles.large, marginBottom: 8 },
  button: { marginTop: 16 },
});
