import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';
import { log } from '@/base/log';
import { whileBusy } from '@/base/whileBusy';
import { askBiometrics, biometricSensor } from '@/platform/biometrics';
import type { PromptAnswer } from '@/platform/biometricTypes';
import { keyValueStore } from '@/platform/keyValueStore';
import { secureStore } from '@/platform/secureStore';

export type Credentials = { username: string; password: string };

/** Storage key of the login name of the one user with biometric login on this phone. */
const enrolled = '@Biometrics';
/** Storage key of that user's name and password. */
const slot = '@BiometricCredentials';

const Context = createContext({
  isBiometricsAvailable: false,
  isBiometricsEnabled: false,
  isBiometricsLoading: true,
  /** "FaceID" or another kind. */
  biometricsType: null as string | null,
  enableBiometrics: async (_userName: string) => {},
  disableBiometrics: async () => {},
  /** Rejects when the OS will not show the prompt, for instance after too many attempts. */
  promptBiometrics: async (): Promise<PromptAnswer> => ({ success: false }),
  saveCredentials: async (_userName: string, _password: string) => {},
  getCredentials: async (): Promise<Credentials | null> => null,
  getBiometricsCredentials: async (): Promise<string | null> => null,
  removeCredentials: async () => {},
});

export const useBiometrics = () => useContext(Context);

export function BiometricsProvider({ children }: { children: ReactNode }) {
  const [biometricsType, setType] = useState<string | null>(null);
  const [isBiometricsEnabled, setEnabled] = useState(false);
  const [isBiometricsLoading, setLoading] = useState(true);

  // Reruns when the flag changes: on a phone with biometrics, the stored name decides.
  useEffect(() => {
    let isOutdated = false;
    Promise.all([biometricSensor(), keyValueStore.get(enrolled)])
      .catch(() => [null, null] as const)
      .then(([sensor, name]) => {
        if (isOutdated) return;
        if (sensor) {
          setType(sensor);
          setEnabled(Boolean(name));
        }
        setLoading(false);
      });
    return () => {
      isOutdated = true;
    };
  }, [isBiometricsEnabled]);

  const whileLoading = <Result,>(work: () => Promise<Result>) => whileBusy(setLoading, work);

  const enableBiometrics = (userName: string) =>
    whileLoading(async () => {
      await keyValueStore.set(enrolled, userName);
      setEnabled(true);
      log('Biometric authentication is now enabled.');
    });

  const disableBiometrics = () =>
    whileLoading(async () => {
      await keyValueStore.remove(enrolled);
      setEnabled(false);
      log('Biometric authentication is now disabled.');
    });

  const promptBiometrics = () => whileLoading(() => askBiometrics('Biometric Authentication'));

  const saveCredentials = (username: string, password: string) =>
    whileLoading(async () => {
      await secureStore.set(slot, JSON.stringify({ username, password }));
      setEnabled(true);
      log('Credentials saved!');
    });

  const getCredentials = () =>
    whileLoading(async () => {
      const stored = await secureStore.get(slot);
      return stored ? (JSON.parse(stored) as Credentials) : null;
    });

  const removeCredentials = () =>
    whileLoading(async () => {
      await secureStore.remove(slot);
      setEnabled(false);
      log('Credentials removed!');
    });

  return (
    <Context
      value={{
        isBiometricsAvailable: biometricsType !== null,
        isBiometricsEnabled,
        isBiometricsLoading,
        biometricsType,
        enableBiometrics,
        disableBiometrics,
        promptBiometrics,
        saveCredentials,
        getCredentials,
        getBiometricsCredentials: () => keyValueStore.get(enrolled),
        removeCredentials,
      }}
    >
      {children}
    </Context>
  );
}
