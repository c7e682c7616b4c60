/*
 * Collects a mobile number and password, checks both, and sends them through `login`; the
 * credentials then go to the parent, which needs them for the code page. Typed and biometric
 * logins share `logIn` and the gate `mayLogIn`, but only a refused typed login raises the count
 * that closes the gate. One `sheet` state picks the notice, help or recovery sheet to show, while
 * the lock notice has a state of its own. The remembered user name is read from storage on mount
 * and written or removed after a successful typed login.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { log, logs } from '@/base/log';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { NeedHelp } from '@/features/account/TolLogin/NeedHelp';
import { SensorButton } from '@/features/account/TolLogin/SensorButton';
import { useRequest } from '@/features/account/TolLogin/wizard/useRequest';
import { keyValueStore } from '@/platform/keyValueStore';
import { responseOf } from '@/services/failure';
import { useAuth } from '@/state/AuthProvider';
import type { Credentials } from '@/state/BiometricsProvider';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { TextLink } from '@/ui/buttons/TextLink';
import { Checkbox } from '@/ui/choices/Checkbox';
import { CustomLoader } from '@/ui/feedback/CustomLoader';
import { Input } from '@/ui/fields/Input/Input';
import { useField } from '@/ui/fields/useField';
import { StepPage } from '@/ui/pages/StepPage';
import { NoticeSheet } from '@/ui/sheets/NoticeSheet';
import { ServerErrorModal } from '@/ui/sheets/ServerErrorModal/ServerErrorModal';
import { FontedText } from '@/ui/text/FontedText';
import { MOBILE_FORM, WRONG_MOBILE } from './components/EnterMobileNumber';
import { ForgotPassword } from './ForgotPassword';
import { callSupport } from './support';
import { CALL, REQUIRED } from './texts';
import { version } from './version';

/**
 * The fourth refused login locks the form. With `refusals` at 3, the next refusal makes 4, and any
 * later press is stopped before a request is sent.
 */
const REFUSALS = 4;
/**
 * The match is on this exact text, including its case. A refusal worded otherwise is treated as a
 * server error and does not count towards the lock.
 */
const REFUSED = 'Invalid username or invalid password or your account have been locked';
/**
 * The key holds the user name alone; the password is not stored under it.
 */
const REMEMBERED = '@RememberMe';

/**
 * The texts that `NeedHelp` shows; its forgotten password link switches to the recovery sheet.
 */
const HELP = {
  title: 'Help',
  forgotten: 'Forgot Username or Password?',
  ways: 'We can help! Here are 2 ways you can retrieve your username or change password.',
  retrieve: 'Call Orvanta to retrieve your Username',
  forgotPassword: 'Forgot password',
  face: 'How to Sign in with Face ID?',
  step1:
    '1. Launch Settings, tap Face ID and Passcode and enter your passcode to access the settings for other functions.',
  step2: '2. Turn on the switch for the Orvanta app to enable Face ID login.',
  support: 'Contact Customer Support',
};

type Props = {
  /**
   * Receives the credentials as typed or as handed over by the sensor, once the server has
   * accepted them.
   */
  onVerifyLoginSuccess: (user: Credentials) => void;
  /** Closes the wizard without logging in. */
  onChildClose: () => void;
};

/** Asks for the mobile number and the password, with limited attempts. */
export function LoginToYourAccount({ onVerifyLoginSuccess, onChildClose }: Props) {
  const { login } = useAuth();
  const { isLoading, request } = useRequest();
  // Stays undefined until storage answers, so the field first renders without a stored name.
  const [remembered, setRemembered] = useState<string>();
  const [isRemembering, setIsRemembering] = useState(false);
  // The form is tested first, so an empty field falls through to the last case. '9123456789'
  // passes, '0912345678' gives WRONG_MOBILE, and '' gives REQUIRED.
  const userName = useField((typed) => (MOBILE_FORM.test(typed) ? undefined : typed ? WRONG_MOBILE : REQUIRED), {
    initial: remembered,
  });
  const password = useField((typed) => (typed ? undefined : REQUIRED));
  // Counts refusals of typed logins since this component was mounted; a service failure leaves it
  // as it is.
  const [refusals, setRefusals] = useState(0);
  const [isLocked, setIsLocked] = useState(false);
  // A single value, so that opening one of these sheets closes the one before it, as when help
  // leads to recovery.
  const [sheet, setSheet] = useState<'refused' | 'sensor' | 'server' | 'help' | 'recovery'>();
  const close = () => setSheet(undefined);

  // Runs once on mount. A failed read is logged, and the form stays usable with an empty name.
  useEffect(() => {
    keyValueStore.get(REMEMBERED).then((name) => {
      // Without a stored name, the checkbox stays unticked and the field keeps what it has.
      if (!name) return;
      setRemembered(name);
      setIsRemembering(true);
    }, logs('The user name was not read.'));
  }, []);

  // A name is stored; false or an empty name removes the entry. Failures are logged, so they
  // cannot hold up a login.
  function remember(name: string | false) {
    const work = name ? keyValueStore.set(REMEMBERED, name) : keyValueStore.remove(REMEMBERED);
    work.catch(logs('The user name was not kept or removed.'));
  }

  // Has a side effect besides its answer: at the limit it opens the lock notice again, so a user
  // who closed it learns why nothing happens. The sensor button gets the same function.
  function mayLogIn() {
    if (refusals >= REFUSALS) setIsLocked(true);
    return refusals < REFUSALS;
  }

  // Each caller decides what a failure means: the form passes `refuse`, which sorts and counts,
  // and the sensor opens the server sheet. `needs` names the field the response must hold.
  const logIn = (user: Credentials, onFailure: (failure: unknown) => void, onSuccess?: () => void) =>
    request(() => login(user.username, user.password), {
      needs: 'transactionId',
      onAnswer() {
        // The parent is told first, with the very credentials that were sent, not with what the
        // fields hold by now.
        onVerifyLoginSuccess(user);
        onSuccess?.();
      },
      onFailure,
    });

  // Tells wrong credentials from all other failures, since the two lead to different sheets and
  // only the former count towards the lock.
  function refuse(failure: unknown) {
    const answer = responseOf<{ errDesc?: unknown }>(failure);
    // `String` makes this work for a missing or non-text description: undefined becomes
    // 'undefined', which does not match and so leads to the server sheet.
    if (!String(answer?.data?.errDesc).includes(REFUSED)) {
      log('The login failed:', answer?.status);
      return setSheet('server');
    }
    setRefusals(refusals + 1);
    setSheet('refused');
    // Uses `refusals + 1` again because the state set above does not change `refusals` until the
    // next render.
    setIsLocked(refusals + 1 >= REFUSALS);
  }

  // Serves the login button, the keyboard's go key and the primary button of the server error
  // sheet.
  function submit() {
    // `filter` runs `check` on both fields, so both can show their errors at once; `every` would
    // stop at the first bad one.
    const isComplete = [userName, password].filter((field) => !field.check()).length === 0;
    if (!isComplete) return;
    // Takes away the sheet of the previous attempt, which matters when the retry comes from the
    // server error sheet.
    close();
    if (!mayLogIn()) return;
    const user = { username: userName.value, password: password.value };
    // Remembering waits for success, so a refused name is not stored. With the box unticked the
    // argument is false, which removes any stored name.
    void logIn(user, refuse, () => remember(isRemembering && user.username));
  }

  // Unticking removes the stored name at once, whereas ticking waits for the next successful login
  // to store one.
  function toggleRemembering(isWanted: boolean) {
    setIsRemembering(isWanted);
    if (!isWanted) remember(false);
  }

  return (
    <>
      <StepPage
        title="Log in to Your Account"
        foot={
          <View style={styles.foot}>
            <TextLink isCentred text="Explore without login" onPress={onChildClose} />
            <FontedText text={`Version ${version}`} style={styles.version} />
          </View>
        }
      >
        <View style={styles.fields}>
          <Input
            {...userName.field}
            label="Username (Mobile No.)"
            keyboardType="number-pad"
            maxLength={10}
            autoComplete="username"
          />
          <Input
            {...password.field}
            label="Password"
            secureTextEntry
            autoComplete="current-password"
            returnKeyType="go"
            onSubmitEditing={submit}
          />
        </View>
        <View style={styles.aside}>
          <TextLink text="Forgot password" onPress={() => setSheet('recovery')} />
          <TextLink text="Need help?" onPress={() => setSheet('help')} />
        </View>
        <Checkbox isChecked={isRemembering} onCheck={toggleRemembering}>
          Remember Me
        </Checkbox>
        <View style={styles.buttons}>
          <OrvantaButton text="Login" onPress={submit} style={styles.login} />
          <SensorButton
            mayLogIn={mayLogIn}
            onLogin={(user) => logIn(user, () => setSheet('server'))}
            onFailure={setSheet}
          />
        </View>
      </StepPage>
      {isLoading && <CustomLoader />}

      <NoticeSheet
        isVisible={sheet === 'refused'}
        title="Login error."
        text="You may have entered the wrong username or password or your account might be locked. Please contact our customer support to resolve the issue."
        button={CALL}
        onPress={callSupport}
        onClose={close}
      />
      <NoticeSheet
        isVisible={isLocked}
        title="Account locked due to too many failed attempts."
        text="You have attempted to log in with the wrong username or password more than 3 times. For security reasons, your account is temporarily locked. Please contact our customer support team to reactive your account."
        button={CALL}
        onPress={callSupport}
        onClose={() => setIsLocked(false)}
      />
      <NoticeSheet
        isVisible={sheet === 'sensor'}
        title="Authentication failed."
        text="You have attempted to login in with the wrong biometric login more than 3 times. Please login using username and password."
        button="Enter Password"
        onClose={close}
      />
      <ServerErrorModal
        isVisible={sheet === 'server'}
        onPressPrimaryButton={submit}
        onPressSecondaryButton={callSupport}
        onPressClose={close}
        onPressBackdrop={close}
      />
      <NeedHelp
        texts={HELP}
        callSupport={callSupport}
        isVisible={sheet === 'help'}
        onPressClose={close}
        onPressBackdrop={close}
        onPressForgotPassword={() => setSheet('recovery')}
      />
      <ForgotPassword
        isVisible={sheet === 'recovery'}
        onPressClose={close}
        onPressBackdrop={close}
        onPressBack={close}
        onChildClose={() => {
          // Resets `sheet` before the parent closes the wizard, so that recovery is not still
          // marked as open here.
          close();
          onChildClose();
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  fields: { gap: 15 },
  aside: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 16, marginTop: 8 },
  buttons: { flexDirection: 'row', gap: 15, marginTop: 16 },
  login: { flex: 1 },
  foot: { alignItems: 'center', gap: 12 },
  version: { ...textStyles.caption, color: COLORS.darkgray },
});
