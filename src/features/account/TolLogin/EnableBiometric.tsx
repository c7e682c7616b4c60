import type { StaticScreenProps } from '@react-navigation/native';
import Fingerprint from 'lucide-react-native/icons/fingerprint-pattern';
import ScanFace from 'lucide-react-native/icons/scan-face';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { keptProfile } from '../../../base/profile';
import { fontFamily } from '../../../base/theme';
import { openBiometricSettings } from '../../../platform/app';
import { device } from '../../../platform/device';
import { getProfileDetails } from '../../../services/requests/profile';
import { useAuth } from '../../../state/AuthProvider';
import { useBiometrics } from '../../../state/BiometricsProvider';
import { useLoader } from '../../../state/LoaderProvider';
import { useLocalization } from '../../../state/LocalizationProvider';
import { signedInUuid } from '../../../state/session';
import { BiometricsResetModal } from '../../../ui/BiometricsResetModal/BiometricsResetModal';
import { FontedText } from '../../../ui/FontedText/FontedText';
import { OrvantaButton } from '../../../ui/OrvantaButton/OrvantaButton';
import { Paragraph } from '../../../ui/Paragraph/Paragraph';
import { NoticeSheet } from './components/NoticeSheet';
import { RoundPicture } from './components/RoundPicture';
import { StepPage } from './components/StepPage';
import { useLogin } from './LoginProvider';
import type { BiometricPromptParams } from './pingFlow';

/** The way to the place where a finger or a face is enrolled. */
const WAYS = {
  ios: ['biometric_modal_error_content_face_id', 'face_id_n_passcode', 'face_id_2'],
  android: ['biometric_modal_error_content_fingerprint', 'security_n_fingerprint', 'fingerprint_2'],
} as const;

type Props = StaticScreenProps<BiometricPromptParams | undefined>;

/** After a login with a password: the next one could be with the phone's sensor. */
export default function EnableBiometric({ route: { params } }: Props) {
  const { translate } = useLocalization();
  const { setLoading } = useLoader();
  const { setProfile } = useAuth();
  const { navigateToPostLoginPage } = useLogin();
  const biometrics = useBiometrics();
  const [sheet, setSheet] = useState<'error' | 'skip' | 'reset'>();
  const { access_token, refresh_token, response: { username = '', password = '' } = {} } = params ?? {};
  const close = () => setSheet(undefined);

  async function goOn() {
    close();
    setLoading(true);
    try {
      const { data } = await getProfileDetails(await signedInUuid());
      if (data && Object.keys(data).length) setProfile(keptProfile(data));
    } catch {
      console.log('The profile was not loaded.'); // the home tab loads it again
    }
    void navigateToPostLoginPage({ access_token, refresh_token });
  }

  async function enrol(previous: string | null) {
    close();
    try {
      if (!(await biometrics.promptBiometrics()).success) return setSheet('error');
      await biometrics.enableBiometrics(username);
      await biometrics.saveCredentials(username, password).catch(async (failure) => {
        // The sensor must not log in as someone else.
        await (previous ? biometrics.enableBiometrics(previous) : biometrics.disableBiometrics());
        throw failure;
      });
    } catch {
      return setSheet('error');
    }
    void goOn();
  }

  async function enable() {
    if (!username || !password || biometrics.isBiometricsLoading) return;
    const enrolled = await biometrics.getBiometricsCredentials().catch(() => null);
    if (enrolled && enrolled !== username) setSheet('reset');
    else await enrol(enrolled);
  }

  async function takeOver() {
    await enrol(await biometrics.getBiometricsCredentials().catch(() => null));
  }

  const [explanation, place, end] = WAYS[device.os];
  return (
    <>
      <StepPage
        header={translate('login', 'login')}
        onBack={() => void navigateToPostLoginPage()}
        onClose={() => void navigateToPostLoginPage()}
        picture={<RoundPicture icon={biometrics.biometricsType === 'FaceID' ? ScanFace : Fingerprint} />}
        title={translate('login', 'enable_biometric_title')}
        subtitle={translate('login', 'enable_biometric_content')}
        foot={
          <View style={styles.buttons}>
            <OrvantaButton
              variant="secondary"
              text={translate('login', 'skip_now_button')}
              onPress={() => setSheet('skip')}
              style={styles.button}
            />
            <OrvantaButton
              text={translate('login', 'enable_biometric_button')}
              onPress={() => void enable()}
              style={styles.button}
            />
          </View>
        }
      />
      <NoticeSheet
        isVisible={sheet === 'error'}
        title={translate('login', 'biometric_modal_error_title')}
        text={
          <Paragraph>
            <FontedText text={translate('login', explanation)} style={styles.text} />
            <FontedText
              text={`${translate('login', 'settings')} > ${translate('login', place)}`}
              style={[styles.text, styles.bold]}
            />
            <FontedText text={translate('login', end)} style={styles.text} />
          </Paragraph>
        }
        button={translate('login', 'label_go_to_settings')}
        onPress={() => {
          close();
          openBiometricSettings().catch(() => {});
        }}
        onClose={close}
      />
      <NoticeSheet
        isVisible={sheet === 'skip'}
        title={translate('login', 'skip_biometric_title')}
        text={translate('login', 'skip_biometric_subtitle')}
        button={translate('login', 'skip_biometric_button')}
        onPress={() => void goOn()}
        onClose={close}
      />
      <BiometricsResetModal
        isVisible={sheet === 'reset'}
        onPressClose={close}
        onPressBackdrop={close}
        onPressCancel={close}
        onPressContinue={() => void takeOver()}
      />
    </>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1, alignSelf: 'stretch', paddingHorizontal: 8 },
  text: { fontFamily: fontFamily.NotoSans.Regular, fontSize: 16, lineHeight: 23 },
  bold: { fontFamily: fontFamily.NotoSans.Bold },
});
