/*
 * Asks for confirmation before a logout and leaves the consequences to the parent: visibility
 * comes in as a prop and presses go out through callbacks. The issuer decides the body. PING gets
 * one button that proceeds, VITALIS gets a two-part warning with account creation offered ahead of
 * logging out, and another value leaves only the title. While auth is loading, a loader takes the
 * place of the whole sheet.
 */
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { fontStyles } from '@/base/theme/theme';
import { useAuth } from '@/state/AuthProvider';
import { useIssuer } from '@/state/hooks/useIssuer';
import { useLocalization } from '@/state/LocalizationProvider';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { Loader } from '@/ui/feedback/PreLoader/Loader';
import { Modal } from '@/ui/sheets/Modal';
import { FontedText } from '@/ui/text/FontedText';

type Props = {
  isVisible?: boolean;
  onPressClose?: () => void;
  onPressBackdrop?: () => void;
  /**
   * Serves both the PING proceed button and the VITALIS log out button, so it must suit either
   * issuer.
   */
  onPressLogout?: () => void;
  onPressCreateAccount?: () => void;
};

/** Confirms a logout. A user without an account is offered one, because logging out loses their data. */
export function LogoutModal({
  isVisible = false,
  onPressClose,
  onPressBackdrop,
  onPressLogout,
  onPressCreateAccount,
}: Props) {
  const { translate } = useLocalization();
  const { isLoading } = useAuth();
  // Compared below with exact, upper-case names. A value that matches neither puts no button in
  // the body, which leaves the close and backdrop callbacks as the ways out.
  const issuer = useIssuer();

  // Stays below the three hooks, because React needs them called in the same order on every
  // render.
  if (isLoading) return <Loader />;
  return (
    <Modal isVisible={isVisible} height="auto" onPressClose={onPressClose} onPressBackdrop={onPressBackdrop}>
      <View style={styles.content}>
        <FontedText role="heading" text={translate('login', 'logout_modal_title')} style={styles.title} />
        {issuer === 'PING' && (
          <OrvantaButton isFullWidth text={translate('login', 'proceed_button')} onPress={onPressLogout} />
        )}
        {issuer === 'VITALIS' && (
          <>
            <FontedText text={translate('login', 'logout_modal_description1')} style={styles.text} />
            <FontedText text={translate('login', 'logout_modal_description2')} style={[styles.text, styles.advice]} />
            <OrvantaButton isFullWidth text={translate('login', 'btn_create_account')} onPress={onPressCreateAccount} />
            <OrvantaButton
              isFullWidth
              variant="secondary"
              text={translate('login', 'btn_logout')}
              onPress={onPressLogout}
              style={styles.logout}
            />
          </>
        )}
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 16, paddingTop: 20, paddingBottom: 24 },
  title: { ...fontStyles.h3, marginBottom: 20 },
  text: { ...fontStyles.body, lineHeight: 23, color: COLORS.darkestgray },
  advice: { marginVertical: 20 },
  logout: { marginTop: 12 },
});
