/*
 * Checks an e-mail address or policy number and, if it is welcome, opens the password screen with
 * it. The verdict of that check drives the rest: it can open a sheet, put a refusal under the
 * field, or show the general try-later message. Biometric login takes its own path from the sensor
 * button straight into the biometric flow, without the check. Registration, help and recovery
 * leave from here too. One sheet value is shared by the notices, while the promo and the update
 * sheet follow the login news.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { logs } from '@/base/log';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontStyles } from '@/base/theme/theme';
import { callHotline } from '@/platform/callHotline';
import { device } from '@/platform/device';
import { useAnalytics } from '@/state/AnalyticsProvider';
import { useIsStillInFront } from '@/state/hooks/useIsStillInFront';
import { useOneAtATime } from '@/state/hooks/useOneAtATime';
import { useLocalization } from '@/state/LocalizationProvider';
import { open } from '@/state/navigation';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { TextLink } from '@/ui/buttons/TextLink';
import { Checkbox } from '@/ui/choices/Checkbox';
import { OrvantaToast } from '@/ui/feedback/OrvantaToast/OrvantaToast';
import { ToastPopup } from '@/ui/feedback/ToastPopup';
import { Input } from '@/ui/fields/Input/Input';
import { KeyboardRoom } from '@/ui/pages/KeyboardRoom';
import { useInsets } from '@/ui/pages/useInsets';
import { LifeLineDownModal } from '@/ui/sheets/LifeLineDownModal';
import { NoticeSheet } from '@/ui/sheets/NoticeSheet';
import { ServerErrorModal } from '@/ui/sheets/ServerErrorModal/ServerErrorModal';
import { FontedText } from '@/ui/text/FontedText';
import { LoginHeader } from './components/LoginHeader';
import { LoginPromo } from './components/LoginPromo';
import { DeletionPendingSheet } from './DeletionPendingSheet';
import { LOGIN_EVENT, REFUSAL_EVENT } from './events';
import { identifierCheck, REFUSALS, type Verdict } from './identifierCheck';
import { useLogin } from './LoginProvider';
import { NeedHelp } from './NeedHelp';
import { forgetName, rememberedName, rememberName } from './rememberedName';
import { SensorButton } from './SensorButton';
import { tryLater } from './tryLater';
import { UpdateSheet } from './UpdateSheet';
import { useLoginNews } from './useLoginNews';

const LOCKED =
  'It seems like the email or policy number entered has been incorrect for more than 6 attempts. Please try again after 10 minutes';

type Props = StaticScreenProps<{ showLoggedOutNotification?: boolean } | undefined>;

export default function LoginToYourAccount({ route }: Props) {
  const { translate } = useLocalization();
  const { linkClick, errorLinkClick } = useAnalytics();
  const { biometricFlow } = useLogin();
  const { bottom } = useInsets();
  const news = useLoginNews();
  const run = useOneAtATime();
  const isInFront = useIsStillInFront();
  // React calls identifierCheck once, as the initializer, and keeps the function it returns.
  // Creating the checker in the render body would lose whatever it holds between attempts.
  const [check] = useState(identifierCheck);
  const [userName, setUserName] = useState('');
  const [isRemembering, setIsRemembering] = useState(true);
  const [error, setError] = useState<string>();
  // Kept apart from the sheet value: closing a sheet leaves the verdict, so the title and text of
  // the 'other' notice do not vanish while it closes.
  const [verdict, setVerdict] = useState<Verdict>({});
  // A single value, so opening one of these sheets replaces the one before.
  const [sheet, setSheet] = useState<Verdict['sheet'] | 'help' | 'server' | 'sensor'>();
  const closeSheet = () => setSheet(undefined);

  useEffect(() => {
    rememberedName().then(
      (name = '') => setUserName((typed) => typed || name),
      () => {}, // then the field starts empty
    );
  }, []);

  const isLoggedOut = route.params?.showLoggedOutNotification === true;
  // An effect event reads the current translate without being a dependency, so a change of
  // language does not show the toast again.
  const tellLogout = useEffectEvent(() =>
    OrvantaToast.show({
      text1: translate('appintro', 'logged_out_toast_msg'),
      type: 'success',
      visibilityTime: 3000,
    }),
  );
  // Runs after the first render and when the flag changes, not on other renders.
  useEffect(() => {
    if (isLoggedOut) tellLogout();
  }, [isLoggedOut]);

  function refuse(refusal: Verdict['refusal']) {
    if (!refusal) return;
    // This text is shown as written, without translate, and returns before the analytics call
    // below. The other refusals are both shown and reported.
    if (refusal === 'LOCKED') return setError(LOCKED);
    const text = translate('login', REFUSALS[refusal]);
    setError(text);
    void errorLinkClick('Log In', '', 'other', REFUSAL_EVENT, text);
  }

  // Used by the button, the keyboard's go key and the retry in the server error sheet. It closes
  // any sheet first, so a retry starts from a clear page.
  async function logIn() {
    closeSheet();
    // One call does both jobs: it removes the error of the last attempt, or sets the
    // required-field error just before the return.
    setError(userName ? undefined : translate('login', 'required_field_error'));
    if (!userName) return;
    void linkClick('Log In', '', 'other', LOGIN_EVENT);
    await run(async () => {
      // userName is the value from the moment of the press. The name that is checked, remembered
      // and passed on is therefore the same, even if the field is edited meanwhile.
      const found = await check(userName);
      // The user may have left during the check. The verdict is then dropped, so no sheet opens
      // and no password screen appears over another page.
      if (!isInFront()) return;
      setVerdict(found);
      // A verdict without a sheet sets undefined, which also closes a help sheet opened while the
      // check was running.
      setSheet(found.sheet);
      refuse(found.refusal);
      if (found.isUnclear) tryLater();
      // Anything but a welcome ends here, so a refused name is neither remembered nor passed to
      // the password screen.
      if (!found.isWelcome) return;
      // Not awaited: slow or failing storage is logged at most and does not hold up the login.
      (isRemembering ? rememberName(userName) : forgetName()).catch(logs('The name was not kept.'));
      open('enterPassword', { username: userName });
    });
  }

  function toggleRemembering(isWanted: boolean) {
    // Unticking removes the stored name at once, without waiting for a login. Ticking stores
    // nothing yet; that happens after the next welcome verdict.
    setIsRemembering(isWanted);
    if (!isWanted) forgetName().catch(logs('The name was not removed.'));
  }

  // Shared by the register button and the 'other' notice. The sheet and the promo are put away
  // first, so neither remains open over this screen on return.
  function register() {
    closeSheet();
    news.hidePromo();
    open('registrationPolicyCheck');
  }

  // The inset is added to the padding so that the version line clears the bottom edge: an inset of
  // 34 gives 46. Taps are handled while the keyboard is up, so a button needs one press, not two.
  return (
    <KeyboardRoom style={styles.page}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.content, { paddingBottom: bottom + 12 }]}
      >
        <LoginHeader banner={news.banner} />
        <View style={styles.form}>
          <FontedText role="heading" text={translate('login', 'login_title')} style={styles.title} />
          <Input
            label={translate('login', 'email_policy_number_field')}
            value={userName}
            onChangeText={(typed) => {
              setUserName(typed);
              // An error belongs to the name that was checked, so the first edit removes it.
              setError(undefined);
            }}
            isError={!!error}
            errorMessage={error}
            maxLength={60}
            autoComplete="username"
            autoCorrect={false}
            returnKeyType="go"
            onSubmitEditing={() => void logIn()}
          />
          <View style={styles.aside}>
            <Checkbox isChecked={isRemembering} onCheck={toggleRemembering}>
              {translate('login', 'remember_me')}
            </Checkbox>
            <TextLink text={translate('login', 'need_help')} onPress={() => setSheet('help')} />
          </View>
          <View style={styles.buttons}>
            <OrvantaButton
              text={translate('login', 'log_in_button')}
              onPress={() => void logIn()}
              style={styles.logIn}
            />
            <SensorButton
              onLogin={(credentials) => {
                // Reported under the same event as the button, before the flow starts, so an
                // attempt counts whatever its outcome.
                void linkClick('Log In', '', 'other', LOGIN_EVENT);
                void biometricFlow(credentials);
              }}
              onFailure={setSheet}
            />
          </View>
          <FontedText text={translate('login', 'have_an_account')} style={styles.question} />
          <OrvantaButton
            isFullWidth
            variant="secondary"
            text={translate('login', 'register_button')}
            onPress={() => {
              // Logged here and not in register, so the route through the 'other' notice does not
              // count as a press of this button.
              void linkClick('Register');
              register();
            }}
          />
        </View>
        <FontedText text={`Version v${device.version}b${device.buildNumber}`} style={styles.version} />
      </ScrollView>
      <ToastPopup />

      <LifeLineDownModal
        isVisible={sheet === 'maintenance'}
        txtValue="Thank you for your patience! Please check back soon for an improved experience."
        onPressCancel={closeSheet}
        onPressClose={closeSheet}
        onPressBackdrop={closeSheet}
      />
      <ServerErrorModal
        isVisible={sheet === 'server'}
        onPressPrimaryButton={() => void logIn()}
        onPressSecondaryButton={callHotline}
        onPressClose={closeSheet}
        onPressBackdrop={closeSheet}
      />
      <NeedHelp
        isVisible={sheet === 'help'}
        onPressClose={closeSheet}
        onPressBackdrop={closeSheet}
        onPressForgotPassword={() => {
          // Closed before navigating, otherwise the help sheet could still be open when the user
          // comes back.
          closeSheet();
          open('enterEmail');
        }}
      />
      <NoticeSheet
        isVisible={sheet === 'sensor'}
        title={translate('login', 'biometric_error_title')}
        text={translate('login', 'biometric_error_subtitle')}
        button={translate('login', 'enter_password_button')}
        onClose={closeSheet}
      />
      <DeletionPendingSheet isVisible={sheet === 'deletion'} onClose={closeSheet} />
      <NoticeSheet
        isVisible={sheet === 'other'}
        title={verdict.title}
        text={verdict.text}
        button="Register"
        onPress={register}
        onClose={closeSheet}
      />
      <LoginPromo news={news} />
      <UpdateSheet isVisible={news.isOutdated} />
    </KeyboardRoom>
  );
}

/**
 * Both content and form grow: on a tall screen the content fills the height and the form takes the
 * spare room, which pushes the version line to the bottom. The aside row wraps, so long
 * translations move the help link to a second line instead of squeezing it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
  content: { flexGrow: 1 },
  form: { flexGrow: 1, paddingHorizontal: 16, paddingTop: 20 },
  title: { ...fontStyles.h2, fontSize: 22, textAlign: 'center', marginBottom: 12 },
  aside: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 16,
  },
  buttons: { flexDirection: 'row', gap: 15, marginTop: 8 },
  logIn: { flex: 1 },
  question: {
    ...textStyles.large,
    textAlign: 'center',
    marginTop: 24,
    marginBottom: 8,
  },
  version: {
    ...textStyles.caption,
    color: COLORS.darkgray,
    textAlign: 'center',
    marginTop: 24,
  },
});
