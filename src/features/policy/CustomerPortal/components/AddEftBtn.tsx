/*
 * Invites the user to enrol in automatic debit and opens the enrolment page within the app. The
 * button passes the configured link to useInsurerPage, whose sheet properties then drive the web
 * view rendered below the button.
 */
import { StyleSheet, View } from 'react-native';
import { textStyles } from '@/base/theme/textStyles';
import { fontStyles } from '@/base/theme/theme';
import { config } from '@/config';
import { useLocalization } from '@/state/LocalizationProvider';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { ModalWithWebview } from '@/ui/sheets/ModalWithWebview/ModalWithWebview';
import { FontedText } from '@/ui/text/FontedText';
import { useInsurerPage } from '../useInsurerPage';

/** The button to set up automatic debit, for a policy without one. */
export function AddEftBtn() {
  const { translate } = useLocalization();
  // Holds the state of the web page: show() takes the address, and sheet is spread into the modal.
  // The modal has to stay rendered for show() to have a visible effect.
  const enrolment = useInsurerPage();
  return (
    <View style={styles.prompt}>
      <FontedText text={translate('customerportal', 'eft_not_enrolled')} style={fontStyles.h4} />
      <FontedText text={translate('customerportal', 'enroll_your_eft')} style={styles.text} />
      <OrvantaButton
        isFullWidth
        text={translate('customerportal', 'payment_info_add_eft_now')}
        onPress={() => enrolment.show(config.EFT_ENROLMENT_LINK)}
        style={styles.button}
      />
      <ModalWithWebview {...enrolment.sheet} />
    </View>
  );
}

const styles = StyleSheet.create({
  prompt: { gap: 4, paddingVertical: 16 },
  text: textStyles.regular,
  button: { marginTop: 12 },
});
