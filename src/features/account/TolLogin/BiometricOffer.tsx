/*
 * Shows the page that offers biometric login after a password login, with the sheets for failing,
 * skipping and taking over from another user. Enabling first looks up who is enrolled: a different
 * user has to be confirmed in the reset sheet, otherwise enrolment starts at once. `enrol` then
 * asks for the biometric prompt, stores the user name and then the credentials, and calls
 * `onFinish` only when all of that worked. The skip path reaches `onFinish` through its own sheet.
 */
import Fingerprint from 'lucide-react-native/icons/fingerprint-pattern';
import ScanFace from 'lucide-react-native/icons/scan-face';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { textStyles } from '@/base/theme/textStyles';
import { fontFamily } from '@/base/theme/theme';
import { openBiometricSettings } from '@/platform/app';
import { type Credentials, useBiometrics } from '@/state/BiometricsProvider';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { StepPage } from '@/ui/pages/StepPage';
import { BiometricsResetModal } from '@/ui/sheets/BiometricsResetModal';
import { NoticeSheet } from '@/ui/sheets/NoticeSheet';
import { FontedText } from '@/ui/text/FontedText';
import { Paragraph } from '@/ui/text/Paragraph/Paragraph';
import { RoundPicture } from './components/RoundPicture';

type Text =
  'title' | 'subtitle' | 'skip' | 'enable' | 'failureTitle' | 'failureButton' | 'skipTitle' | 'skipText' | 'skipButton';

type Props = {
  texts: Record<Text, string>;
  /** Why it failed; the middle part is the path in the phone's settings. */
  explanation: [before: string, way: string, after: string];
  /** The credentials of the user who has just logged in. */
  credentials: Partial<Credentials>;
  /** Called after enabling or skipping. */
  onFinish: () => void;
  /**
   * Reports the press itself, before its outcome is known; "skip" is reported even if the user
   * then closes the sheet and stays.
   */
  onPress?: (button: 'skip' | 'enable' | 'settings') => void;
  header?: string;
  onLeave?: () => void;
};

/** Offers biometric login, which only one user per phone can have. */
export function BiometricOffer({
  texts,
  explanation: [before, way, after],
  credentials: { username, password },
  onFinish,
  onPress,
  header,
  onLeave,
}: Props) {
  const biometrics = useBiometrics();
  // One value for the three sheets, so that no two of them can be open together.
  const [sheet, setSheet] = useState<'failure' | 'skip' | 'reset'>();
  const close = () => setSheet(undefined);

  function finish() {
    close();
    onFinish();
  }

  // `previous` is the user enrolled until now, or null. It is needed to undo the first of the two
  // writes if the second fails.
  async function enrol(previous: string | null) {
    if (!username || !password) return;
    close();
    try {
      // The prompt comes before any write, so a refusal leaves the earlier enrolment as it was.
      if (!(await biometrics.promptBiometrics()).success) return setSheet('failure');
      await biometrics.enableBiometrics(username);
      // The name is already stored at this point. If saving the credentials fails, the name goes
      // back to the previous user, or biometric login is turned off when there was none.
      await biometrics.saveCredentials(username, password).catch(async (failure) => {
        // Biometric login must not sign in as someone else.
        await (previous ? biometrics.enableBiometrics(previous) : biometrics.disableBiometrics());
        // Passes the failure on to the outer `catch`, which opens the failure sheet; without this,
        // `finish` would run as if enrolment had worked.
        throw failure;
      });
    } catch {
      return setSheet('failure');
    }
    finish();
  }

  // A failed read gives null, the same as when nobody is enrolled.
  const enrolled = () => biometrics.getBiometricsCredentials().catch(() => null);

  async function enable() {
    onPress?.('enable');
    if (!username || biometrics.isBiometricsLoading) return;
    const owner = await enrolled();
    // A user who is already enrolled goes straight to the prompt; the question is only for
    // replacing someone else.
    if (owner && owner !== username) setSheet('reset');
    else await enrol(owner);
  }

  return (
    <>
      <StepPage
        header={header}
        onBack={onLeave}
        onClose={onLeave}
        picture={<RoundPicture icon={biometrics.biometricsType === 'FaceID' ? ScanFace : Fingerprint} />}
        title={texts.title}
        subtitle={texts.subtitle}
        foot={
          <View style={styles.buttons}>
            <OrvantaButton
              variant="secondary"
              text={texts.skip}
              onPress={() => {
                // Skipping takes two steps: this opens the sheet, and the sheet's button finishes.
                onPress?.('skip');
                setSheet('skip');
              }}
              style={styles.button}
            />
            <OrvantaButton text={texts.enable} onPress={() => void enable()} style={styles.button} />
          </View>
        }
      />
      <NoticeSheet
        isVisible={sheet === 'failure'}
        title={texts.failureTitle}
        text={
          <Paragraph>
            <FontedText text={before} style={styles.text} />
            <FontedText text={way} style={[styles.text, styles.bold]} />
            <FontedText text={after} style={styles.text} />
          </Paragraph>
        }
        button={texts.failureButton}
        onPress={() => {
          close();
          // Opening the settings is not awaited, and an error there is ignored, as the sheet has
          // already closed.
          openBiometricSettings().catch(() => {});
          onPress?.('settings');
        }}
        onClose={close}
      />
      <NoticeSheet
        isVisible={sheet === 'skip'}
        title={texts.skipTitle}
        text={texts.skipText}
        button={texts.skipButton}
        onPress={finish}
        onClose={close}
      />
      <BiometricsResetModal
        isVisible={sheet === 'reset'}
        onPressClose={close}
        onPressBackdrop={close}
        onPressCancel={close}
        onPressContinue={() => void enrolled().then(enrol)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1, alignSelf: 'stretch', paddingHorizontal: 8 },
  text: textStyles.large,
  bold: { fontFamily: fontFamily.NotoSans.Bold },
});
