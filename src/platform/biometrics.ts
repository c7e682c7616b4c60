import {
  AuthenticationType,
  authenticateAsync,
  hasHardwareAsync,
  isEnrolledAsync,
  supportedAuthenticationTypesAsync,
} from 'expo-local-authentication';
import type { PromptAnswer, Sensor } from './biometricTypes';

/** The type of biometrics that the user has enrolled, if any. */
export async function biometricSensor(): Promise<Sensor | null> {
  if (!(await hasHardwareAsync()) || !(await isEnrolledAsync())) return null;
  const kinds = await supportedAuthenticationTypesAsync();
  const onlyFace = kinds.includes(AuthenticationType.FACIAL_RECOGNITION) && kinds.length === 1;
  return onlyFace ? 'FaceID' : 'Fingerprint';
}

const userAnswers = ['user_cancel', 'app_cancel', 'system_cancel', 'user_fallback', 'timeout', 'authentication_failed'];

/** Rejects when the phone shows no prompt, with "Too many attempts" during a lockout. */
export async function askBiometrics(promptMessage: string): Promise<PromptAnswer> {
  const answer = await authenticateAsync({ promptMessage, disableDeviceFallback: true, fallbackLabel: '' });
  if (answer.success || userAnswers.includes(answer.error)) return answer;
  throw new Error(answer.error === 'lockout' ? 'Too many attempts' : answer.error);
}
