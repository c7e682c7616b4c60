import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { fontStyles } from '@/base/theme/theme';
import { keyValueStore } from '@/platform/keyValueStore';
import { useLocalization } from '@/state/LocalizationProvider';
import { open } from '@/state/navigation';
import { useTimeout } from '@/state/TimeoutProvider';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { Modal } from '@/ui/sheets/Modal';
import { FontedText } from '@/ui/text/FontedText';

/** Tells the user that the session has ended, or is about to. */
export default function SessionTimeoutPop() {
  const { translate } = useLocalization();
  const { sessionTimeout, setIsSessionTimeout, issuer, remindToReg, setIsRemindToReg } = useTimeout();

  const closeTimeout = () => setIsSessionTimeout(false);
  function closeReminder() {
    void keyValueStore.remove('@NONREGLOGIN');
    setIsRemindToReg(false);
  }
  const createAccountAfter = (close: () => void) => (
    <OrvantaButton
      isFullWidth
      text={translate('login', 'btn_create_account')}
      onPress={() => {
        close();
        open('registrationPolicyCheck');
      }}
    />
  );

  return (
    <>
      <Notice
        isVisible={sessionTimeout && issuer === 'PING'}
        title={translate('login', 'logged_out_inactivity')}
        text={translate('login', 'log_in_again')}
        onClose={closeTimeout}
      >
        <OrvantaButton isFullWidth text={translate('login', 'ok_button')} onPress={closeTimeout} />
      </Notice>
      <Notice
        isVisible={sessionTimeout && issuer === 'VITALIS'}
        title={translate('login', 'logged_out_inactivity')}
        text={translate('login', 'session_expired_no_username_content')}
        onClose={closeTimeout}
      >
        {createAccountAfter(closeTimeout)}
        <OrvantaButton
          isFullWidth
          variant="secondary"
          text={translate('login', 'not_now_button')}
          onPress={() => {
            void keyValueStore.remove('@NORMALLOGIN');
            closeTimeout();
          }}
        />
      </Notice>
      <Notice
        isVisible={remindToReg}
        title={translate('login', 'session_expired_going_to_title')}
        text={translate('login', 'session_expired_going_to_content')}
        onClose={closeReminder}
      >
        {createAccountAfter(closeReminder)}
      </Notice>
    </>
  );
}

type NoticeProps = { isVisible: boolean; title: string; text: string; onClose: () => void; children: ReactNode };

const Notice = ({ isVisible, title, text, onClose, children }: NoticeProps) => (
  <Modal isVisible={isVisible} height="auto" onPressClose={onClose}>
    <View style={styles.page}>
      <FontedText text={title} role="heading" style={fontStyles.h3} />
      <FontedText text={text} style={styles.text} color={COLORS.darkestgray} />
      <View style={styles.buttons}>{children}</View>
    </View>
  </Modal>
);

const styles = StyleSheet.create({
  page: { paddingHorizontal: 16, paddingTop: 20, paddingBottom: 24, gap: 12 },
  text: { ...fontStyles.body, lineHeight: 23 },
  buttons: { gap: 10, marginTop: 16 },
});
