/*
 * Shows the legal links, the version, and the buttons that open the login or the registration
 * wizard over the page. One `wizard` state decides which of the two is visible, and every change
 * goes through `show`, which also tells the parent whether the login is open. Both wizards share
 * the same closing handlers.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { fontFamily, fontStyles } from '@/base/theme/theme';
import { ActionButtonComponent } from '@/ui/buttons/ActionButtonComponent';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { useInsets } from '@/ui/pages/useInsets';
import { FontedText } from '@/ui/text/FontedText';
import { Login } from './Login';
import { Registration } from './Registration';
import { version } from './version';

type Props = {
  onTermsConditons: () => void;
  /**
   * The parent decides where both legal links lead.
   */
  onPrivacy: () => void;
  /** The user is already signed in while the login's last page still covers this screen. */
  onLoginToggle?: (isOpen: boolean) => void;
};

/** The profile of someone who is not signed in. */
export default function ProfilePreLogin({ onTermsConditons, onPrivacy, onLoginToggle }: Props) {
  // The bottom inset is added to the page's own 20, so an inset of 34 gives a padding of 54.
  const { bottom } = useInsets();
  // One value instead of two flags, so that both wizards cannot be visible together; undefined
  // means neither is.
  const [wizard, setWizard] = useState<'login' | 'registration'>();

  function show(next?: 'login' | 'registration') {
    setWizard(next);
    // Registration counts as not open here: `show('registration')` reports false, just as closing
    // does.
    onLoginToggle?.(next === 'login');
  }
  const close = () => show(undefined);
  // A finished login calls `onChildClose` and then `onLoginSuccessful`, and both are `close`. The
  // parent therefore hears false twice in a row and must put up with the repeat.
  const ways = { onPressClose: close, onPressBackdrop: close, onChildClose: close };

  return (
    <>
      <ScrollView contentContainerStyle={[styles.page, { paddingBottom: bottom + 20 }]}>
        <View>
          <FontedText role="heading" text="Disclaimer Notice" style={styles.heading} />
          <ActionButtonComponent divider title="Terms & Condition" textStyle={styles.row} onPress={onTermsConditons} />
          <ActionButtonComponent title="Privacy Statment" textStyle={styles.row} onPress={onPrivacy} />
        </View>
        <View>
          <View style={styles.buttons}>
            <OrvantaButton
              variant="secondary"
              text="Register"
              onPress={() => show('registration')}
              style={styles.button}
            />
            <OrvantaButton text="Login" onPress={() => show('login')} style={styles.button} />
          </View>
          <FontedText text={version} style={styles.version} />
        </View>
      </ScrollView>
      <Login isVisible={wizard === 'login'} {...ways} onLoginSuccessful={close} />
      <Registration isVisible={wizard === 'registration'} {...ways} />
    </>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'space-between' },
  heading: { ...fontStyles.h3, fontSize: 19, marginHorizontal: 16, marginTop: 24, marginBottom: 16 },
  row: { ...fontStyles.body, color: COLORS.darkestgray },
  buttons: { flexDirection: 'row', gap: 12, marginHorizontal: 16, marginTop: 24 },
  button: { flex: 1 },
  version: {
    marginTop: 20,
    fontFamily: fontFamily.NotoSans.Regular,
    fontSize: 12,
    lineHeight: 18,
    textAlign: 'center',
    color: COLORS.darkgray,
  },
});
