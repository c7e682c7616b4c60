/*
 * Draws a face or fingerprint button and, on a press, turns a biometric prompt into stored
 * credentials for the parent to log in with. The order is fixed: the parent's own check, the
 * prompt, the credentials, then onLogin. Nothing is read from the store until the prompt has
 * succeeded. Whatever throws along the way ends in onFailure, which tells the parent which of two
 * sheets to show.
 */
import FingerprintPattern from 'lucide-react-native/icons/fingerprint-pattern';
import ScanFace from 'lucide-react-native/icons/scan-face';
import { Pressable, StyleSheet } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { type Credentials, useBiometrics } from '@/state/BiometricsProvider';
import { useOwnTexts } from '@/state/hooks/useOwnTexts';
import { messageOf } from './flow/report';

const words = {
  en: { face: 'Log in with Face ID', finger: 'Log in with your fingerprint' },
  bd: { face: 'ফেস আইডি দিয়ে লগ ইন করুন', finger: 'আঙুলের ছাপ দিয়ে লগ ইন করুন' },
};

type Props = {
  /** Checked before the biometric prompt. */
  mayLogIn?: () => boolean;
  /** Called after a successful biometric prompt. */
  onLogin: (credentials: Credentials) => unknown;
  /**
   * Gets 'sensor' when the failure's message speaks of too many tries, and 'server' for other
   * failures, including a successful prompt that finds no stored credentials.
   */
  onFailure: (sheet: 'sensor' | 'server') => void;
};

/** Logs in with the password stored for biometric login; only on a phone where a user has set it up. */
export function SensorButton({ mayLogIn = () => true, onLogin, onFailure }: Props) {
  const labels = useOwnTexts(words);
  const { isBiometricsEnabled, isBiometricsLoading, biometricsType, promptBiometrics, getCredentials } =
    useBiometrics();
  // Stays below both hooks, whose order must not change when the user turns biometrics on or off.
  if (!isBiometricsEnabled) return null;

  async function logIn() {
    if (isBiometricsLoading || !mayLogIn()) return;
    try {
      // A prompt that resolves without success ends quietly, with neither a login nor a sheet.
      if (!(await promptBiometrics()).success) return;
      const credentials = await getCredentials();
      // Awaited inside the try so that a login that rejects also reaches onFailure; without the
      // await its rejection would go unhandled.
      if (credentials) await onLogin(credentials);
      else onFailure('server');
    } catch (failure) {
      // The two cases differ only in the message text, so this depends on its wording: 'Too many
      // attempts' gives 'sensor', 'Network Error' gives 'server'.
      const isLocked = /Application retry limit exceeded|Too many attempts/.test(messageOf(failure));
      onFailure(isLocked ? 'sensor' : 'server');
    }
  }

  const isFace = biometricsType === 'FaceID';
  const Icon = isFace ? ScanFace : FingerprintPattern;
  return (
    <Pressable
      role="button"
      aria-label={labels[isFace ? 'face' : 'finger']}
      onPress={() => void logIn()}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <Icon size={28} color={COLORS.blue2} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    width: 50,
    height: 50,
    borderRadius: 8,
    borderWidth: 2,
    borderColor: COLORS.blue2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  pressed: { backgroundColor: COLORS.selected },
});
