import type { PromptAnswer } from './biometricTypes';
import { asked, simulated } from './phone';

export const biometricSensor = async () => simulated.sensor;

/** "fail" simulates a lockout after several failed attempts. */
export async function askBiometrics(promptMessage: string): Promise<PromptAnswer> {
  asked.push({ what: 'biometrics', promptMessage });
  if (simulated.answer === 'fail') throw new Error('Too many attempts');
  return simulated.answer === 'pass' ? { success: true } : { success: false, error: 'user_cancel' };
}
