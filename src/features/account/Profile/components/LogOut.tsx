/*
 * Shows the logout button and the app's version, and asks before logging out. A caller with its
 * own confirmation passes customToggleLogoutModal, which replaces the button's action; the sheet
 * here then stays closed and the caller has to start the logout.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { logs } from '@/base/log';
import { COLORS } from '@/base/theme/palette';
import { fontFamily } from '@/base/theme/theme';
import { device } from '@/platform/device';
import { useAuth } from '@/state/AuthProvider';
import { useLocalization } from '@/state/LocalizationProvider';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { FontedText } from '@/ui/text/FontedText';
import { LogoutModal } from './LogoutModal';

/** The settings list's footer. Without `customToggleLogoutModal` it shows its own confirmation. */
export function LogOut({ customToggleLogoutModal }: { customToggleLogoutModal?: () => void }) {
  const { translate } = useLocalization();
  const { logout } = useAuth();
  // Only the button's default action sets this to true.
  const [isAsking, setIsAsking] = useState(false);
  const close = () => setIsAsking(false);
  return (
    <View style={styles.foot}>
      <OrvantaButton
        isFullWidth
        variant="secondary"
        text={translate('profile', 'label_log_out')}
        onPress={customToggleLogoutModal ?? (() => setIsAsking(true))}
      />
      <FontedText text={`Version v${device.version}b${device.buildNumber}`} style={styles.version} />
      <LogoutModal
        isVisible={isAsking}
        onPressClose={close}
        onPressBackdrop={close}
        onPressCancel={close}
        onPressLogout={() => {
          // LogoutModal shows a loader instead of the sheet while the auth state is loading. If
          // the sheet were still open, it would come back after a failed logout.
          close();
          logout().catch(logs('The logout failed.'));
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  foot: { padding: 16, paddingTop: 24 },
  version: {
    marginTop: 16,
    fontFamily: fontFamily.NotoSans.Regular,
    fontSize: 12,
    lineHeight: 18,
    textAlign: 'center',
    color: COLORS.darkgray,
  },
});
