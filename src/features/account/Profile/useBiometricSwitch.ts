import { useEffect, useEffectEvent, useState } from 'react';
import { useBiometrics } from '@/state/BiometricsProvider';
import { useNotSaved } from '@/ui/feedback/OrvantaToast/useNotSaved';

/** Biometric login belongs to one user per phone. `userName` is the signed-in user. */
export function useBiometricSwitch(userName: string | undefined) {
  const {
    isBiometricsEnabled,
    isBiometricsLoading,
    getBiometricsCredentials,
    getCredentials,
    promptBiometrics,
    enableBiometrics,
    disableBiometrics,
  } = useBiometrics();
  const notSaved = useNotSaved();
  const [isOn, setIsOn] = useState(false);
  const [isAsking, setIsAsking] = useState(false);

  const read = useEffectEvent(async () => setIsOn(!!userName && (await getBiometricsCredentials()) === userName));
  // The flag changes with the stored name.
  useEffect(() => void read().catch(() => {}), [isBiometricsEnabled, userName]);

  async function enable() {
    setIsAsking(false);
    const credentials = await getCredentials();
    if (!credentials || !(await promptBiometrics()).success) return;
    await enableBiometrics(credentials.username);
    setIsOn(true);
  }
  async function toggle() {
    if (isOn) {
      await disableBiometrics();
      return setIsOn(false);
    }
    const linked = await getBiometricsCredentials();
    if (linked && linked !== (await getCredentials())?.username) setIsAsking(true);
    else await enable();
  }
  /** A biometrics or storage error leaves the switch unchanged. */
  const reported = (work: () => Promise<void>) => () => void work().catch(notSaved);

  return {
    isOn,
    isLoading: isBiometricsLoading,
    toggle: reported(toggle),
    /** Biometric login belongs to another user; `enable` takes it over. */
    isAsking,
    enable: reported(enable),
    cancel: () => setIsAsking(false),
  };
}
